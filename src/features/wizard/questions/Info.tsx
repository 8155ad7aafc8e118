import { type ColorToken, DeprecatedTypography } from '@libs/uikit-rn';
import type { QuestionInfo } from '../model';
import { grid } from './questionWidget';

const colors: Readonly<Record<string, ColorToken>> = {
  black: 'g500',
  green: 'success500',
  gray: 'g450',
  none: 'g450',
};

/** A text between the questions. */
export const Info = ({ format, text, view }: Pick<QuestionInfo, 'format' | 'text' | 'view'>) =>
  format === 'Plain' && (
    <DeprecatedTypography
      size="l"
      color={colors[view?.color ?? 'none']}
      style={{ paddingHorizontal: grid.text, marginBottom: 24 }}
    >
      {text}
    </DeprecatedTypography>
  );
