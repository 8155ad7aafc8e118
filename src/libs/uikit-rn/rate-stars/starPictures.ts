import additionalRateStarBottom from '../pictures/icon48Png/additionalRateStarBottom.png';
import additionalRateStarTop from '../pictures/icon48Png/additionalRateStarTop.png';
import rateStar from '../pictures/icon48Png/rateStar.png';
import { pictureIcon } from '../pictures/pictureIcon';

export const IconRateStar = pictureIcon(rateStar);
export const IconAdditionalRateStarTop = pictureIcon(additionalRateStarTop);
export const IconAdditionalRateStarBottom = pictureIcon(additionalRateStarBottom);
