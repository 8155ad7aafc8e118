import { View } from 'react-native';
import { Chip, createStyleSheet, Icon16ThumbsUp, useStyleSheet, useTheme } from '@libs/uikit-rn';
import type { AnswerNumber } from '../../model';
import { isRangeChosen, type PriceRange, printCKat } from './numberAnswers';

type CKatsProps = {
  ckats: readonly (PriceRange & { currency: string | null })[];
  values: readonly AnswerNumber[];
  onSelect: (range: PriceRange) => void;
};

/** Typical prices. Pressing one enters it. */
export function CKats({ ckats, values, onSelect }: CKatsProps) {
  const styles = useStyleSheet(sheet);
  const { colors } = useTheme();
  return (
    <View style={styles.chips}>
      {ckats.map((range) => {
        const text = `${printCKat(range)} ${range.currency ?? ''}`.trim();
        const isSelected = isRangeChosen(values, range);
        return (
          <Chip
            key={text}
            size="s"
            chipMode="grayModeLighterOnSelect"
            isSelected={isSelected}
            disabledMode={isSelected ? 'Default' : undefined}
            leading={<Icon16ThumbsUp color={colors.g400} />}
            onPress={() => onSelect(range)}
          >
            {text}
          </Chip>
        );
      })}
    </View>
  );
}

const sheet = createStyleSheet(({ theme: { spaces } }) => ({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spaces[2], marginTop: spaces[3] },
}));
