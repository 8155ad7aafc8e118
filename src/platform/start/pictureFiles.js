// Replaces React Native's lookup of image files (see metro.config.cjs), which starts over for every icon on the
// screen. The app's own images don't move, so this looks up each one only once.
import find from 'react-native/Libraries/Image/resolveAssetSource';

const known = new Map();

function findOnce(picture) {
  if (typeof picture !== 'number') return find(picture);
  if (!known.has(picture)) known.set(picture, find(picture));
  return known.get(picture);
}

/** Over-the-air updates bring their own images. */
const forgetting =
  (change) =>
  (...given) => {
    known.clear();
    change(...given);
  };

export default Object.assign(findOnce, {
  pickScale: find.pickScale,
  setCustomSourceTransformer: forgetting(find.setCustomSourceTransformer),
  addCustomSourceTransformer: forgetting(find.addCustomSourceTransformer),
});
