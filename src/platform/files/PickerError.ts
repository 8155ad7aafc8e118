type Reason = 'E_PICKER_CANCELLED' | 'E_NO_CAMERA_PERMISSION' | 'E_NO_LIBRARY_PERMISSION';

/** Thrown when the customer picks nothing. Failures of the system's pickers have other codes, or none. */
export class PickerError extends Error {
  constructor(readonly code: Reason) {
    super(code);
  }
}
