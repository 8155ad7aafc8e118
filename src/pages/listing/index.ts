export { ListingContextProvider } from './ListingContext';
