export { EditTitle } from './EditTitle';
export { useEditTitleConnectedWithAnalytics } from './useEditTitle';
