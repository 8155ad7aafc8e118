import Animated from 'react-native-reanimated';

/**
 * Lets animated styles and props drive a function component. In a browser it must hand its `ref` on to the view that
 * wears its `style`, as all pieces of the kit do.
 */
export const createAnimatedFunctionComponent = Animated.createAnimatedComponent;
