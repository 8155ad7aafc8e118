import { memo } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { capitalize, prettyNumber } from '@core/russian';
import {
  createStyleSheet,
  DeprecatedHeading,
  DeprecatedTypography,
  Divider,
  Icon24Search,
  Input,
  IntersectionObserver,
  useStyleSheet,
} from '@libs/uikit-rn';
import { type RubricatorHeader, type RubricatorItem, selectRubricatorItem } from '../mainScreenList';
import { trackHomeRubricatorClicked, trackHomeRubricatorShown } from '../trackers';

type ServicesBlockHeaderProps = { block: RubricatorHeader; onInputClicked: () => void };

/** The heading of the catalogue, with a search button. */
export const ServicesBlockHeader = memo(function ServicesBlockHeader({
  block,
  onInputClicked,
}: ServicesBlockHeaderProps) {
  const styles = useStyleSheet(sheet);
  return (
    <IntersectionObserver onVisible={trackHomeRubricatorShown}>
      <View style={styles.heading}>
        <DeprecatedHeading size="s">{block.title}</DeprecatedHeading>
        <Input
          fake
          placeholder={block.suggestOptions?.defaultPlaceholder ?? ''}
          trailing={<Icon24Search />}
          onPress={onInputClicked}
          style={styles.search}
          containerStyle={styles.field}
        />
      </View>
    </IntersectionObserver>
  );
});

type ServicesBlockItemProps = {
  block: RubricatorItem;
  onRubricatorClicked?: (choice: { rubricatorName: string; projectId: string }) => void;
};

/** An entry in the catalogue. */
export const ServicesBlockItem = memo(function ServicesBlockItem({
  block,
  onRubricatorClicked,
}: ServicesBlockItemProps) {
  const styles = useStyleSheet(sheet);
  const choice = selectRubricatorItem(block);
  if (!choice) return null;
  const { text, count, projectId, pserviceId } = choice;
  const open = () => {
    trackHomeRubricatorClicked({ project_id: projectId, pservice_id: pserviceId });
    onRubricatorClicked?.({ rubricatorName: text, projectId });
  };
  return (
    <View style={styles.item}>
      <TouchableOpacity role="link" style={styles.row} onPress={open}>
        <DeprecatedHeading size="xs">{capitalize(text)}</DeprecatedHeading>
        {count !== 0 && (
          <DeprecatedTypography aria-label={`${prettyNumber(count)} велто`} semibold size="s" color="g400">
            {prettyNumber(count)}
          </DeprecatedTypography>
        )}
      </TouchableOpacity>
      <Divider />
    </View>
  );
});

const sheet = createStyleSheet(({ theme: { colors, radii, spaces } }) => ({
  heading: { paddingTop: 34, paddingHorizontal: spaces[6], backgroundColor: colors.g100 },
  search: { marginTop: spaces[5], marginBottom: 6 },
  field: { borderRadius: radii.m, backgroundColor: colors.g200 },
  item: { paddingHorizontal: spaces[6], backgroundColor: colors.g100 },
  row: { justifyContent: 'center', paddingVertical: spaces[5] },
}));
