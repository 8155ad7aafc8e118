// Replaces Reanimated's shared values (see metro.config.cjs). The original creates each one on both threads
// immediately, which costs as much as six views, although most wait for a touch that never comes. This one is a
// plain value until the UI thread needs it.
import { makeMutable as build, makeMutableUI } from 'react-native-reanimated/src/mutables';
import { serializableMappingCache as sentToUI } from 'react-native-worklets';

export { makeMutableUI };

class SharedValue {
  constructor(initial) {
    this.plain = initial;
  }

  /** Switches to the real shared value. */
  build() {
    if (!this.built) {
      this.built = build(this.plain);
      this.plain = undefined;
    }
    return this.built;
  }

  get value() {
    return this.built ? this.built.value : this.plain;
  }

  set value(next) {
    // Animations are functions.
    if (this.built || typeof next === 'function') this.build().value = next;
    else this.plain = next;
  }

  get() {
    return this.value;
  }

  set(next) {
    this.value = typeof next === 'function' && !next.__isAnimationDefinition ? next(this.value) : next;
  }

  modify(...change) {
    this.build().modify(...change);
  }
}

SharedValue.prototype._isReanimatedSharedValue = true;

export const makeMutable = (initial) => new SharedValue(initial);

// Everything that is sent to the UI thread is looked up here first.
const get = sentToUI.get.bind(sentToUI);
sentToUI.get = (value) => get(value) ?? (value instanceof SharedValue ? value.build() : undefined);
