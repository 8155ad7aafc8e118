import { act, render, screen } from '@testing-library/react';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { expect, it } from 'vitest';
import { createAnimatedFunctionComponent } from '../animation/createAnimatedFunctionComponent';
import { useSlideAppearanceAnimation } from '../animation/useSlideAppearanceAnimation';
import { ThemeProvider } from '../theme';
import { Counter } from './Counter';

const AnimatedCounter = createAnimatedFunctionComponent(Counter);

it('slides in with its pill, from as far as was measured', async () => {
  let height!: SharedValue<number>;
  let enter!: () => void;
  function Sliding() {
    height = useSharedValue(0);
    const { animatedStyle, slide } = useSlideAppearanceAnimation({
      offset: height,
      enteringPoint: 'below',
      initialState: 'exited',
    });
    enter = () => slide({ reason: 'entering' });
    return <AnimatedCounter style={animatedStyle}>3</AnimatedCounter>;
  }
  render(<Sliding />, { wrapper: ThemeProvider });
  const pill = screen.getByTestId('uiCounterContainer');
  act(() => height.set(40));
  await expect.poll(() => pill.style.transform).toBe('translateY(40px)');
  act(enter);
  await expect.poll(() => pill.style.transform).toBe('translateY(0px)');
});
