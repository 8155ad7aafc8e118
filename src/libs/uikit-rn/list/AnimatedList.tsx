export { AnimatedLegendList as AnimatedList } from '@legendapp/list/reanimated';
