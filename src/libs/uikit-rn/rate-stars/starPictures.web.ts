// In a browser a picture in another colour takes eight elements and a filter, which is painted slowly.
export {
  Icon48AdditionalRateStarBottom as IconAdditionalRateStarBottom,
  Icon48AdditionalRateStarTop as IconAdditionalRateStarTop,
  Icon48RateStar as IconRateStar,
} from '../icons';
