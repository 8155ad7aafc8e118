// Replaces the module that runs the CSS animations in a view's style (see metro.config.cjs). The original prepares
// them for every animated view, but most have none.
import Animations from 'react-native-reanimated/src/css/native/managers/CSSManager';

const isAnimated = (style) => {
  for (const name in style) if (/^(animation|transition)/.test(name)) return true;
  return false;
};

export default class AnimationsOnDemand {
  constructor(...view) {
    this.view = view;
  }

  update(style) {
    if (!this.animations && !isAnimated(style)) return;
    this.animations ??= new Animations(...this.view);
    this.animations.update(style);
  }

  unmountCleanup() {
    this.animations?.unmountCleanup();
  }
}
