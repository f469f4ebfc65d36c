/** `npm run android`: builds the application for Android and starts it on a phone or an emulator. */
import { execFileSync } from 'node:child_process';
import { existsSync, writeFileSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';

import { fingerprint, isUpToDate } from './lib/fingerprint.mjs';
import { install } from './lib/install.mjs';
import { freePort } from './lib/ports.mjs';
import { inProject } from './lib/project.mjs';
import { giveUp, program, run, start } from './lib/run.mjs';

const sdk = [
  process.env.ANDROID_HOME,
  join(homedir(), 'Android/Sdk'),
  join(homedir(), 'Library/Android/sdk'),
  join(homedir(), 'AppData/Local/Android/Sdk'),
].find((folder) => folder && existsSync(folder));

/** The lines that a program answers; none if it is not there. */
function ask(command, ...args) {
  try {
    return execFileSync(command, args, { encoding: 'utf8', stdio: ['ignore', 'pipe', 'pipe'] }).split(
      /\r?\n/,
    );
  } catch {
    return [];
  }
}

const adb = sdk && join(sdk, 'platform-tools/adb');
const java = process.env.JAVA_HOME ? join(process.env.JAVA_HOME, 'bin/java') : 'java';
const devices = () => ask(adb, 'devices').flatMap((line) => /^(\S+)\tdevice$/.exec(line)?.[1] ?? []);
const emulators = () => ask(join(sdk, 'emulator/emulator'), '-list-avds').filter(Boolean);

function checkTools() {
  const missing = [];
  if (!sdk)
    missing.push('the Android SDK: install Android Studio, or set ANDROID_HOME to the folder of the SDK');
  if (ask(java, '--version').length === 0) missing.push('Java 17 or later: install it, or set JAVA_HOME');
  if (sdk && devices().length + emulators().length === 0) {
    missing.push('a device: connect a phone with USB debugging, or create an emulator in Android Studio');
  }
  if (missing.length > 0)
    giveUp(`To build the application for Android, this is missing:\n- ${missing.join('\n- ')}`);
}

/** The native project comes from the application's settings; it is made anew when they change. */
async function generateProject() {
  const settings = [
    'app.config.ts',
    'version.json',
    'plugins',
    'package-lock.json',
    'src/assets/icon',
    'src/assets/fonts',
  ];
  const mark = fingerprint(settings) + (process.env.GOOGLE_SERVICES_FILE ?? '');
  if (isUpToDate('android/.settings', mark)) return;
  console.log('Generating the Android project…');
  const { passed, output } = await run([
    ...program('expo'),
    'prebuild',
    '--platform',
    'android',
    '--no-install',
  ]);
  if (!passed) giveUp(output);
  writeFileSync(inProject('android/.settings'), mark);
}

/** Where the device finds this machine: an emulator knows it by an address, a phone through its cable. */
function addressForDevice(port) {
  const [device = 'emulator'] = devices();
  if (device.startsWith('emulator')) return `http://10.0.2.2:${port}`;
  ask(adb, '-s', device, 'reverse', `tcp:${port}`, `tcp:${port}`);
  return `http://localhost:${port}`;
}

checkTools();
await install();
await generateProject();
const port = await freePort(Number(process.env.PORT ?? 8790));
const address = addressForDevice(port);
start([...program('tsx'), 'operator/main.ts'], { env: { PORT: port, ADDRESS: address }, stdio: 'inherit' });
start([...program('expo'), 'run:android'], {
  env: { ANDROID_HOME: sdk, EXPO_PUBLIC_LOCAL_OPERATOR: address },
  stdio: 'inherit',
}).on('close', (code) => process.exit(code ?? 1));
