// The kit chooses its sizes by the width of the screen. Each frame on this page represents a phone with its own
// screen.
Object.defineProperties(window.screen, {
  width: { get: () => window.innerWidth },
  height: { get: () => window.innerHeight },
});
