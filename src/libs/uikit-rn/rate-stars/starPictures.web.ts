// Changing a picture's colour in a browser requires eight elements and a slow filter, so vectors are used instead.
export {
  Icon48AdditionalRateStarBottom as IconAdditionalRateStarBottom,
  Icon48AdditionalRateStarTop as IconAdditionalRateStarTop,
  Icon48RateStar as IconRateStar,
} from '../icons';
