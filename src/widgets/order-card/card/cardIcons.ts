import {
  Icon16EyeOpenAsPng,
  Icon16PersonRoundedFilledAsPng,
  Icon24DraftAsPng,
  Icon24TrashAsPng,
  pictureIcon,
  TOKENS,
} from '@libs/uikit-rn';

const { g300, g400, g500 } = TOKENS.colors;
const big = { width: 24, height: 24 };
/** Lighter than the counts next to them, because icons are hard to see on a dark card. */
const small = { width: 16, height: 16, color: g300 };

export const IconTrash = pictureIcon(Icon24TrashAsPng, { ...big, color: g400 });
export const IconDraft = pictureIcon(Icon24DraftAsPng, { ...big, color: g500 });
export const IconEyeOpen = pictureIcon(Icon16EyeOpenAsPng, small);
export const IconPersonRoundedFilled = pictureIcon(Icon16PersonRoundedFilledAsPng, small);
