import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Answer, WizardListingFiltersBlockType, WizardListingFiltersContent } from '@features/wizard';
import { Icon16ChevronDown, Shake } from '@libs/uikit-rn';
import { markSensitive } from '@platform/monitoring';
import { changeOf, isAnswerChoice, type WizardFilterChange } from './filterChange';
import { formatLabel, groupItems } from './filterGroups';
import { Tag, TagList } from './Tag';
import { useListingWizardFiltersValidation } from './validation';

type LocationGroupedGeoTagsProps = {
  items: readonly WizardListingFiltersContent[];
  filterType: WizardListingFiltersBlockType;
  onFilterChange: (change: WizardFilterChange) => void;
  style?: StyleProp<ViewStyle>;
};

/** Places to choose from. */
export function LocationGroupedGeoTags({
  items,
  filterType,
  onFilterChange,
  style,
}: LocationGroupedGeoTagsProps) {
  const { showErrors, hideErrors } = useListingWizardFiltersValidation();
  const [isExpanded, setIsExpanded] = useState(false);
  const { shown, hiddenCount, addNew } = groupItems(items, isExpanded);
  const isInvalid = showErrors && !shown.some(({ answered }) => answered);

  const renderTag = (content: WizardListingFiltersContent) => {
    const { label, contentRole: role, canDelete, selected } = content;
    const answer = content.answerBoundWithEntity as Answer | null;
    const change = (action: WizardFilterChange['action']) => () =>
      onFilterChange(changeOf(content, action, filterType));
    return (
      <Tag
        key={label}
        ref={markSensitive}
        label={formatLabel({ role, label })}
        selected={selected}
        canDelete={canDelete}
        contentRole={role}
        invalid={isInvalid}
        icons={isAnswerChoice(answer) ? answer.icons : undefined}
        onPress={canDelete ? undefined : change('add')}
        onDelete={change('remove')}
      />
    );
  };
  return (
    <Shake needShake={isInvalid} shakeCompleteDelay={300} onShakeComplete={hideErrors} style={style}>
      <TagList>
        {shown.map(renderTag)}
        {hiddenCount > 0 && (
          <Tag
            label={`Еще ${hiddenCount}`}
            trailing={<Icon16ChevronDown width={16} height={16} />}
            onPress={() => setIsExpanded(true)}
          />
        )}
        {addNew && renderTag(addNew)}
      </TagList>
    </Shake>
  );
}
