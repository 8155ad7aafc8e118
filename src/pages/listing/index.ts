export { createListingPages } from './createListingPages';
export { ListingContextProvider } from './ListingContext';
