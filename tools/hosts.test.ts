// Generates the native projects from a copy of their sources. This works offline, because Expo includes the template.
import { execFile } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { expoCli, root } from './expo';

const copy = mkdtempSync(join(tmpdir(), 'hosts-'));
const env = { ...process.env, CI: '1', EXPO_PUBLIC_BACKOFFICE_SCHEME: 'specialists' };
const run = async (...args: string[]) =>
  (await promisify(execFile)(process.execPath, args, { cwd: copy, env, maxBuffer: 1e7 })).stdout;

beforeAll(async () => {
  for (const name of ['.env', 'app.json', 'host', 'index.ts', 'package.json'])
    cpSync(root + name, join(copy, name), { recursive: true });
  symlinkSync(`${root}node_modules`, join(copy, 'node_modules'), 'junction');
  await run(expoCli, 'prebuild', '--no-install');
}, 180_000); // it takes more than a minute on a busy machine
afterAll(() => rmSync(copy, { recursive: true }));

/** There, Expo only generates the project for Android. */
const isWindows = process.platform === 'win32';
const read = (path: string) => readFileSync(join(copy, path), 'utf8');
const manifest = 'android/app/src/main/AndroidManifest.xml';
const activity = 'android/app/src/main/java/app/vovero/MainActivity.kt';
const info = 'ios/Velto/Info.plist';
const inList = (key: string, value: string) =>
  new RegExp(`<key>${key}</key>\\s*<array>\\s*<string>${value}<`);

it.for<[need: string, path: string, text: string | RegExp]>([
  ['starts the component that index.ts registers', activity, 'getMainComponentName(): String = "main"'],
  ['starts the component that index.ts registers', 'ios/Velto/AppDelegate.swift', 'withModuleName: "main"'],
  ["opens the app's links", manifest, /<activity [^]*<data android:scheme="rarazavi"\/>/],
  ["opens the app's links", info, inList('CFBundleURLSchemes', 'rarazavi')],
  ['forgets old links', activity, /onNewIntent.*\s*setIntent\(intent\)[^]*savedInstanceState != null/],
  ["finds the specialists' app", manifest, /<queries>[^]*"specialists"[^]*<\/queries>/],
  ["finds the specialists' app", info, inList('LSApplicationQueriesSchemes', 'specialists')],
  ['links the maps', 'ios/Podfile', '$MLRN.post_install(installer)'],
  [
    'shows the launch screen until the app has drawn something',
    activity,
    'SplashScreenManager.registerOnActivity',
  ],
  ['names the version that updates must fit', manifest, 'EXPO_RUNTIME_VERSION'],
  ['leaves updates to the app', manifest, 'CHECK_ON_LAUNCH" android:value="ERROR_RECOVERY_ONLY"'],
  ['leaves updates to the app', 'ios/Velto/Supporting/Expo.plist', '<string>ERROR_RECOVERY_ONLY</string>'],
  ['keeps the session out of backups', manifest, 'secure_store_backup_rules'],
  ['stays upright', manifest, 'android:screenOrientation="portrait"'],
  ['has an icon for notifications', manifest, 'default_notification_icon'],
  [
    'tells the App Store why it looks at the free space, as the ready-made libraries do not',
    'ios/Velto/PrivacyInfo.xcprivacy',
    /DiskSpace<[^]*<string>E174\.1</,
  ],
  ["makes the system's own dialogs speak Russian", info, inList('CFBundleLocalizations', 'ru')],
])('%s: %s', ([, path, text], { skip }) => {
  skip(isWindows && path.startsWith('ios/'));
  expect(read(path)).toMatch(text);
});

it('has the permissions that the app asks for on Android, but not those that only libraries want', () => {
  const found = { asked: [] as string[], removed: [] as string[] };
  for (const [, name, rest] of read(manifest).matchAll(/permission\.(\w+)"(.*)\/>/g))
    found[rest!.includes('tools:node="remove"') ? 'removed' : 'asked'].push(name!);
  expect(found.asked).toEqual(
    expect.arrayContaining([
      'ACCESS_COARSE_LOCATION',
      'ACCESS_FINE_LOCATION',
      'AD_ID',
      'CAMERA',
      'READ_EXTERNAL_STORAGE',
      'READ_MEDIA_IMAGES',
      'READ_MEDIA_VIDEO',
      'WRITE_EXTERNAL_STORAGE',
    ]),
  );
  expect(found.removed).toEqual(['READ_CALENDAR', 'RECORD_AUDIO', 'SYSTEM_ALERT_WINDOW', 'WRITE_CALENDAR']);
});

/**
 * The app never asks for the motion, nor for the location in the background. But libraries could, so the App Store
 * refuses an app without these texts.
 */
it.skipIf(isWindows)('explains in Russian why an iPhone asks for each permission', () => {
  const texts = read(info).matchAll(/<key>NS(\w+)UsageDescription<\/key>\s*<string>(.*)<\/string>/g);
  const inRussian = expect.stringMatching(/^[А-Яа-яё, ]+\.$/);
  expect(Object.fromEntries([...texts].map(([, permission, text]) => [permission, text]))).toEqual({
    Calendars: inRussian,
    CalendarsFullAccess: inRussian,
    Camera: inRussian,
    LocationAlwaysAndWhenInUse: inRussian,
    LocationWhenInUse: inRussian,
    Motion: inRussian,
    PhotoLibrary: inRussian,
    UserTracking: inRussian,
  });
});

/** All packages that `src/platform` imports on phones. */
function listPackages(): string[] {
  const files = readdirSync(`${root}src/platform`, { recursive: true, encoding: 'utf8' });
  const onPhones = files.filter((name) => /\.[jt]sx?$/.test(name) && !/\.(web|test)\./.test(name));
  const imports = onPhones.flatMap((name) => [
    ...readFileSync(`${root}src/platform/${name}`, 'utf8').matchAll(/ from '((?:@[\w-]+\/)?\w[\w-]*)/g),
  ]);
  return [...new Set(imports.map(([, name]) => name!))];
}

it.each([
  ['android', 'android'],
  ['ios', 'apple'],
])('includes the native part of every package that the app uses: %s', async (platform, system) => {
  const list = async (...command: string[]) =>
    JSON.parse(await run('node_modules/expo/bin/autolinking', ...command, '--json'));
  const { dependencies } = await list('react-native-config', '--platform', platform);
  const { modules } = await list('resolve', '--platform', system);
  const linked = [
    ...Object.keys(dependencies),
    ...modules.map((each: { packageName: string }) => each.packageName),
  ];
  const needed = listPackages().filter((name) => existsSync(`${root}node_modules/${name}/${platform}`));
  expect(needed.length).toBeGreaterThan(20);
  expect(linked).toEqual(expect.arrayContaining(needed));
});
