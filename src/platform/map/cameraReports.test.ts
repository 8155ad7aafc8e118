import { expect, it } from 'vitest';
import { createCameraReports } from './cameraReports';

const kremlin = { lat: 55.752, lon: 37.6175 };
const arbat = { lat: 55.7494, lon: 37.5912 };
const camera = (point: typeof kremlin, zoom = 16) => ({ point, zoom });

/** A map that was sent to the Kremlin before it became visible. */
function begun() {
  const reports = createCameraReports();
  reports.moves(camera(arbat));
  reports.stops(camera(arbat));
  reports.isSentTo(camera(kremlin));
  const first = reports.begins();
  return { reports, first };
}
const told = (at: ReturnType<typeof camera>, finished: boolean) => ({ nativeEvent: { ...at, finished } });

it('begins where it was sent, and says so once', () => {
  const { reports, first } = begun();
  expect(first).toEqual(told(camera(kremlin), true));
  expect(reports.moves(camera(kremlin))).toBeUndefined();
  expect(reports.stops({ point: { lat: 55.7520001, lon: 37.6175 }, zoom: 16 })).toBeUndefined();
});

it('tells each step of the customer, and where it ends', () => {
  const { reports } = begun();
  reports.isTouched();
  const between = camera({ lat: 55.7505, lon: 37.6 });
  expect(reports.moves(between)).toEqual(told(between, false));
  expect(reports.stops(between)).toEqual(told(between, true));
  expect(reports.now()).toBe(between);
});

it('tells only the end of a movement that the app has asked for, and as exactly as it was asked', () => {
  const { reports } = begun();
  expect(reports.isSentTo({ point: arbat })).toEqual(camera(arbat));
  expect(reports.moves(camera({ lat: 55.7505, lon: 37.6 }))).toBeUndefined();
  expect(reports.stops(camera(kremlin))).toBeUndefined(); // the end of an earlier movement
  expect(reports.stops(camera({ lat: 55.74941, lon: 37.59121 }))).toEqual(told(camera(arbat), true));
});

it('follows the customer who takes over on the way', () => {
  const { reports } = begun();
  reports.isSentTo({ point: arbat, zoom: 99 });
  reports.isTouched();
  const between = camera({ lat: 55.7505, lon: 37.6 });
  expect(reports.moves(between)).toEqual(told(between, false));
  expect(reports.stops(between)).toEqual(told(between, true));
});
