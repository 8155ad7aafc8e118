import { SCREENS, useVeltoNavigation } from '@libs/navigation';
import { createStyleSheet, Icon24Search, Input, type InputProps, useStyleSheet } from '@libs/uikit-rn';

type SearchFakeInputProps = InputProps & {
  /** Its position on the screen, for analytics. */
  fromSection: string;
};

/** Looks like a text field, but opens the search. */
export function SearchFakeInput({ fromSection, containerStyle, ...props }: SearchFakeInputProps) {
  const styles = useStyleSheet(sheet);
  const { navigate } = useVeltoNavigation();
  return (
    <Input
      placeholder="Специалист или услуга"
      trailing={<Icon24Search />}
      testID="search_input_on_main_screen"
      onPress={() => navigate(SCREENS.ROOT.TOLM_SCREEN, { fromSection, needWhiteModeSuggest: true })}
      {...props}
      fake
      containerStyle={[styles.field, containerStyle]}
    />
  );
}

const sheet = createStyleSheet(({ theme: { radii } }) => ({ field: { borderRadius: radii.m } }));
