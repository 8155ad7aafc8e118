import { View } from 'react-native';
import { BubbleTitle } from '@entities/profile';
import { createStyleSheet, List, type ListProps, useStyleSheet } from '@libs/uikit-rn';

const Gap = () => <View style={{ width: 8 }} />;

/** A row of pictures with a title. */
export function Strip<Item>({ title, ...list }: ListProps<Item> & { title: string }) {
  const styles = useStyleSheet(sheet);
  return (
    <>
      <BubbleTitle title={title} style={styles.title} />
      <List
        horizontal
        recycleItems={false}
        showsHorizontalScrollIndicator={false}
        ItemSeparatorComponent={Gap}
        contentContainerStyle={styles.content}
        {...list}
      />
    </>
  );
}

const sheet = createStyleSheet(({ theme: { grids } }) => ({
  title: { paddingHorizontal: grids.containerHorizontalContent },
  content: { paddingHorizontal: grids.containerHorizontalContent },
}));
