// Stands in for React Native's search for a picture's file (see metro.config.cjs), which begins anew for every icon on
// the screen. The app's own pictures stay where they are, so each is found once.
import find from 'react-native/Libraries/Image/resolveAssetSource';

const known = new Map();

function findOnce(picture) {
  if (typeof picture !== 'number') return find(picture);
  if (!known.has(picture)) known.set(picture, find(picture));
  return known.get(picture);
}

/** Updates over the air bring pictures of their own. */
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
