export { HEADERS, HeadersProvider, useHeadersSelector } from './headers';
