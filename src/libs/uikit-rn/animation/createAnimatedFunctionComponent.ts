import Animated from 'react-native-reanimated';

/**
 * Lets a function component accept animated styles and props. In a browser, the component must pass its `ref` to
 * the view that receives its `style`, as the kit's own components do.
 */
export const createAnimatedFunctionComponent = Animated.createAnimatedComponent;
