// The kit picks its sizes by the screen's width, and each frame of this page stands for a phone with a screen of its own.
Object.defineProperties(window.screen, {
  width: { get: () => window.innerWidth },
  height: { get: () => window.innerHeight },
});
