// Writes the native projects and looks there for what no bundle shows.
import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

import { run } from './install.mjs';

const key = '47DEQpj8HBSa+/TImW+5JCeuQeRkm5NMpJWZG3hSuFU=';
const settings = {
  EXPO_PUBLIC_BASE_URL: 'https://api.example.com/prod',
  EXPO_PUBLIC_PUBLIC_KEY_HASH: key,
  EXPO_PUBLIC_WEB_BASE_URL: 'https://portal.example.com',
  BUILD_NUMBER: '7',
};
const none = Object.fromEntries(Object.keys(settings).map((name) => [name, '']));

const folders = [];
process.on('exit', () => folders.forEach((folder) => rmSync(folder, { recursive: true })));

/** Elsewhere, so that the projects which a developer builds stay as they are. */
async function write(env) {
  const folder = mkdtempSync(join(tmpdir(), 'native-'));
  folders.push(folder);
  for (const path of ['package.json', 'app.config.ts', 'config', 'app/assets/Images/app'])
    cpSync(path, join(folder, path), { recursive: true });
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'), 'junction');
  const code = await run(
    process.execPath,
    ['node_modules/expo/bin/cli', 'prebuild', folder, '--no-install'],
    { env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...env } },
  );
  assert.equal(code, 0, 'expo prebuild failed');
  const read = (path) => readFileSync(join(folder, path), 'utf8');
  return {
    folder,
    manifest: read('android/app/src/main/AndroidManifest.xml'),
    gradle: read('android/app/build.gradle'),
    strings: read('android/app/src/main/res/values/strings.xml'),
    plist: read('ios/NewVireon/Info.plist'),
    indonesian: read('ios/NewVireon/Supporting/id.lproj/InfoPlist.strings'),
    entitlements: read('ios/NewVireon/NewVireon.entitlements'),
  };
}

const [full, bare] = await Promise.all([write(settings), write(none)]);

// Below the icon stands the name that employees know.
assert.match(full.strings, /name="app_name">Kivo Super Employee</);
assert.match(full.plist, /<key>CFBundleDisplayName<\/key>\s*<string>Kivo Super Employee</);

// Only the backend's own keys are trusted, and plain http is left to debug builds.
const rules = (build) =>
  readFileSync(
    join(full.folder, `android/app/src/${build}/res/xml/network_security_config.xml`),
    'utf8',
  );
assert.match(full.manifest, /android:networkSecurityConfig="@xml\/network_security_config"/);
assert.ok(rules('main').includes(`<pin digest="SHA-256">${key}</pin>`));
assert.match(rules('main'), /cleartextTrafficPermitted="false"/);
assert.match(rules('debug'), /cleartextTrafficPermitted="true"/);
assert.match(
  full.plist.replace(/\s+/g, ''),
  /<key>NSPinnedDomains<\/key><dict><key>api\.example\.com<\/key>/,
);
// Without keys a debug build has to reach the sandbox.
assert.ok(!bare.manifest.includes('networkSecurityConfig'));

// The portal's links open the app where it can show them, and the browser elsewhere.
const patterns = [...full.manifest.matchAll(/pathPattern="([^"]+)"/g)].map(
  // Android's ".*" ends where the letter after it comes first.
  ([, pattern]) => new RegExp(`^${pattern.replace(/\.\*(.)/g, '[^$1]*$1')}$`),
);
const opens = (path) => patterns.some((pattern) => pattern.test(path));
for (const path of [
  '/quiz/join',
  '/en/quiz/join',
  '/en/news-article/article-detail/5',
  '/id/auction',
  '/en/my-benova/claims',
])
  assert.ok(opens(path), `${path} should open the app`);
for (const path of ['/', '/en', '/en/quizzes', '/en/redirect-mobile', '/en/feedback/quiz/1'])
  assert.ok(!opens(path), `${path} should open the browser`);
assert.ok(full.entitlements.includes('<string>applinks:portal.example.com</string>'));

// Android keeps beacons from apps without these marks.
assert.match(full.manifest, /BLUETOOTH_SCAN" tools:remove="android:usesPermissionFlags"/);
assert.match(full.manifest, /foregroundServiceType="connectedDevice\|location"/);
const linked = execFileSync(
  process.execPath,
  ['node_modules/expo/bin/autolinking', 'resolve', '--platform', 'apple', '--json'],
  { encoding: 'utf8' },
);
assert.ok(linked.includes('OfficeBeaconsModule'), 'no iPhone would see a beacon');

// The App Store refuses expo-image as it comes compiled, without the privacy manifest of a part.
assert.deepEqual(JSON.parse(linked).configuration.buildFromSource, ['expo-image']);
// Xcode 27 demands it.
assert.match(full.plist, /<key>UIApplicationSceneManifest<\/key>/);

// iPhones end an app that asks for one of these without a reason. They show it in the phone's language.
for (const ability of [
  'BluetoothAlways',
  'Camera',
  'FaceID',
  'LocationWhenInUse',
  'Microphone',
  'PhotoLibrary',
  'PhotoLibraryAdd',
]) {
  const key = `NS${ability}UsageDescription`;
  assert.match(full.plist, new RegExp(`<key>${key}</key>\\s*<string>\\w`));
  assert.match(full.indonesian, new RegExp(`^${key} = "\\w`, 'm'));
}

// Stores refuse a release whose number they know.
assert.match(full.gradle, /versionCode 7\b/);
assert.match(full.plist, /<key>CFBundleVersion<\/key>\s*<string>7</);
// A release without an account at the error monitor has nothing to upload there.
assert.ok(!existsSync(join(full.folder, 'ios/sentry.properties')));
