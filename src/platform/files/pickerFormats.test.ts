import { expect, it } from 'vitest';
import { mimeTypesToPickerFormats } from './pickerFormats';

it.each([
  ['android', ['image/png', 'application/x-own'], ['image/png', 'application/x-own']],
  ['ios', ['image/png', 'image/jpeg'], ['image/*']],
  ['ios', ['application/pdf', 'video/mp4'], ['video/*', 'application/pdf']],
  ['ios', ['*/*'], []],
  ['ios', [], []],
])('asks the picker on %s for %j as %j', (system, wanted, formats) => {
  expect(mimeTypesToPickerFormats(wanted, system)).toEqual(formats);
});
