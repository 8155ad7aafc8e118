import { AnimatedLegendList, type AnimatedLegendListProps } from '@legendapp/list/reanimated';
import type { Ref } from 'react';
import { inBrowser } from './inBrowser';
import type { ListRef } from './List';

export const AnimatedList = <Item,>(props: AnimatedLegendListProps<Item> & { ref?: Ref<ListRef> }) => (
  <AnimatedLegendList {...inBrowser(props)} testID={props.testID} />
);
