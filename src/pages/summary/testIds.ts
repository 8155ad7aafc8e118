export const SUMMARY_COMPONENTS_TEST_IDS = {
  SUMMARY_CONTAINER: 'summary-container',
  BLOCK_TITLE: 'block-title',
  SUMMARY_DEFAULT_ANSWER: 'summary-default-answer',
  DISABLED_CREATE_BUTTON: 'disabled-create-button',
  ACTIVE_CREATE_BUTTON: 'active-create-button',
  SUMMARY_TITLE: 'summary_title',
  SUMMARY_EDIT_TITLE_ACTION: 'summary_edit_title_action',
  SUMMARY_GO_TO_PROFILE_ACTION: 'summary-go-to-profile-action',
  SUMMARY_STATUS_TEXT: 'summary-status-text',
  TOGGLE_BLOCK: 'summary-toggle-block',
  CREATE_BUTTON_TEXT: 'summary-create-button-text',
  CREATE_BUTTON_SUBTITLE_TEXT: 'summary-create-button-subtitle-text',
};

export const EDIT_TITLE_TEST_IDS = {
  CONTAINER: 'summary-edit-title-container',
  ARROW_BACK_TO_SUMMARY: 'summary-edit-title-arrow-back',
  INPUT: 'summary-edit-title-input',
  EMPTY_SPACE: 'summary-edit-title-empty_space',
  READY_BUTTON: 'summary-edit-title-ready-button',
  INFO: 'summary-edit-title-info',
};

export const EDIT_TITLE_TEST_DYNAMIC_IDS = {
  getSuggestionTestId: (text: string) => `summary-edit-title-suggestion-${text}`,
};
