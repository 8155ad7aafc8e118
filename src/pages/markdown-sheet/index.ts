export { MarkdownScreen } from './MarkdownScreen';
