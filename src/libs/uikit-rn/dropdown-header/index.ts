export { DropdownOptions } from './DropdownOptions';
export { DropdownOverlay } from './DropdownOverlay';
export {
  HEADER_TOGGLE_TEST_ID,
  HEADER_WITH_DROPDOWN_TOGGLE_WIDTH,
  HeaderWithDropdown,
} from './HeaderWithDropdown';
export { TITLE_CONTAINER_PADDINGS, TitleContainer } from './TitleContainer';
export { useIsDropdownOpened } from './useIsDropdownOpened';
export { useToggleDropdownAnimation } from './useToggleDropdownAnimation';
