export { ContextMenuPortalProvider as ChatContextMenuPortalProvider } from './menu/ContextMenuPortal';
