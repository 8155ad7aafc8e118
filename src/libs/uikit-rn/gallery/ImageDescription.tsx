import { useState } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Typography } from '../text/Typography';
import { useTheme } from '../theme';
import { afterTap, type CollapsedState } from './collapse';
import { CollapsedText } from './CollapsedText';
import { useCollapsedDescriptions } from './useCollapsedDescriptions';

const tagSeparator = ' ∙ ';

type ImageDescriptionProps = {
  description?: string;
  tags?: string[];
  price?: string;
  collapsedState: CollapsedState;
  onChangeCollapsedState: (state: CollapsedState) => void;
  /** Called when the texts have been measured and can be shown. */
  onReady: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The texts about a picture. Tapping expands them, and tapping again collapses them. */
export function ImageDescription({
  description,
  tags,
  price,
  collapsedState,
  onChangeCollapsedState,
  onReady,
  style,
}: ImageDescriptionProps) {
  const { spaces } = useTheme();
  const [descriptionLines, setDescriptionLines] = useState(0);
  const [tagsLines, setTagsLines] = useState(0);
  const hasTags = Boolean(tags?.length);
  const { numberOfLinesTags } = useCollapsedDescriptions({
    descriptionLines,
    tagsLines,
    hasPrice: Boolean(price),
    hasDescription: Boolean(description),
    hasTags,
    onReady,
  });
  const collapsing = {
    collapsedState,
    onCollapsed: () => onChangeCollapsedState('collapsed'),
    onExtend: () => onChangeCollapsedState('extend'),
  };
  return (
    // Screen readers use the link in the shortened text instead.
    <Pressable
      accessible={false}
      style={style}
      onPress={() => onChangeCollapsedState(afterTap[collapsedState])}
    >
      {price && (
        <Typography
          font="BodyMSemiBold"
          color="g100"
          style={{ marginBottom: hasTags || description ? spaces[2] : 0 }}
        >
          {price}
        </Typography>
      )}
      {description && (
        <CollapsedText
          {...collapsing}
          totalNumberOfLines={descriptionLines}
          onTotalLayoutLines={setDescriptionLines}
        >
          {description}
        </CollapsedText>
      )}
      {hasTags && (collapsedState === 'extend' || numberOfLinesTags > -1) && (
        <CollapsedText
          {...collapsing}
          color="g100"
          style={{ marginTop: description ? spaces[2] : 0, marginBottom: spaces[4] }}
          totalNumberOfLines={tagsLines}
          onTotalLayoutLines={setTagsLines}
        >
          {tags!.join(tagSeparator)}
        </CollapsedText>
      )}
    </Pressable>
  );
}
