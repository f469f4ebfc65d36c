import { spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { constants, setPriority } from 'node:os';
import { dirname, join } from 'node:path';

import { inProject, root } from './project.mjs';

/** Expo works without its services, and tells nobody. */
const quietExpo = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/**
 * The command line of an installed package's program. Run by this very Node.js, it needs no shell and works
 * on every system.
 */
export function program(packageName, name = packageName) {
  const manifest = inProject('node_modules', packageName, 'package.json');
  const { bin } = JSON.parse(readFileSync(manifest, 'utf8'));
  return [process.execPath, join(dirname(manifest), typeof bin === 'string' ? bin : bin[name])];
}

const running = new Set();
process.on('exit', () => running.forEach((child) => child.kill()));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(1));

/** Starts a command in the project's folder. It ends when this program does. */
export function start([command, ...args], { env, ...options } = {}) {
  const child = spawn(command, args, {
    cwd: root,
    env: { ...process.env, ...quietExpo, ...env },
    ...options,
  });
  running.add(child.on('close', () => running.delete(child)));
  return child;
}

/**
 * Runs a command to its end. Its output is kept, or shown as it comes with `show`; `onOutput` hears what there is so
 * far. With `yielding`, it leaves the processor to others that need it.
 */
export function run(commandLine, { show = false, yielding = false, onOutput, ...options } = {}) {
  return new Promise((resolve) => {
    const stdio = show ? ['ignore', 'inherit', 'inherit'] : ['ignore', 'pipe', 'pipe'];
    const child = start(commandLine, { ...options, stdio });
    if (yielding && child.pid) setPriority(child.pid, constants.priority.PRIORITY_BELOW_NORMAL);
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream?.setEncoding('utf8').on('data', (text) => {
        output += text;
        onOutput?.(output);
      });
    }
    child.on('error', (error) => resolve({ passed: false, output: output + error.message }));
    child.on('close', (code) => resolve({ passed: code === 0, output }));
  });
}

/**
 * Ends the program with a message for the person who started it.
 * @returns {never}
 */
export function giveUp(message) {
  console.error(message.trimEnd());
  process.exit(1);
}
