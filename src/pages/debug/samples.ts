// Sample IDs for opening screens. If the server knows them, the screens have content.
import { webSite } from '@core/endpoints';

export const orderId = '60000001';
export const profileId = 'SampleSpecialist';
export const clientId = '70000001';
export const siteAddress = webSite.replace(/^https?:\/\//, '');

const accessHash = '0123456789abcdef0123456789abcdef';
export const reviewLink = `/profile/${profileId}/reviews/add/?o=${orderId}&hsh=${accessHash}`;
