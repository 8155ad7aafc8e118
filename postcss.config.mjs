/** Leaflet's pictures belong to controls that our maps don't have. Metro would warn about each of them. */
const withoutPictures = (css) =>
  css.walkDecls('background-image', (picture) => {
    picture.remove();
  });

export default { plugins: [withoutPictures] };
