import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createContext, runInContext, Script } from 'node:vm';

import once from 'lodash/once';

import type { Clock } from './Clock';

const bundleFolder = join(__dirname, '../../build/phone/_expo/static/js/android');

const bundle = once(() => {
  const filename = join(bundleFolder, readdirSync(bundleFolder)[0]!);
  return new Script(readFileSync(filename, 'utf8'), { filename });
});

/** Takes away what Node's engine has and Hermes lacks. React Native brings its own console. */
const becomeHermes = `
  delete Array.prototype.toSorted; delete Array.fromAsync; delete Object.groupBy; delete Map.groupBy;
  for (const name of ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'Segmenter', 'DisplayNames', 'Locale'])
    delete Intl[name];
  if (globalThis.Iterator)
    for (const name of Object.getOwnPropertyNames(Iterator.prototype)) delete Iterator.prototype[name];
  for (const name of ['Iterator', 'FinalizationRegistry', 'WebAssembly', 'SharedArrayBuffer', 'Atomics', 'console'])
    delete globalThis[name];
  HermesInternal = {
    hasPromise: () => true,
    enablePromiseRejectionTracker(tracker) { this.rejectionTracker = tracker; },
    getRuntimeProperties: () => ({}),
  };
  // Otherwise the test runner looks for a source map at every error, which takes long.
  Error.prepareStackTrace = (error, calls) => [error, ...calls].join('\\n    at ');
`;

type Callback = (...values: unknown[]) => void;
type BuiltIns = Pick<typeof globalThis, 'Array' | 'Date' | 'Error' | 'Object' | 'Promise' | 'Uint8Array'>;

/** One process of the application: a bare JavaScript context, with the phone's time. */
export class Engine {
  readonly globals: Record<string, unknown> = createContext();
  /** The context has classes of its own, and `instanceof` knows no others. */
  readonly builtIns = runInContext(
    '({ Array, Date, Error, Object, Promise, Uint8Array })',
    this.globals,
  ) as BuiltIns;

  constructor(
    clock: Clock,
    readonly timers: Timers,
  ) {
    runInContext(becomeHermes, this.globals);
    const encode = (text = '') => this.copyIn(new TextEncoder().encode(text));
    Object.assign(this.globals, timersOf(clock, timers), {
      Date: dateOf(clock, this.builtIns.Date),
      atob,
      btoa,
      TextEncoder: class {
        encode = encode;
      },
    });
  }

  runBundle(): void {
    bundle().runInContext(this.globals);
  }

  /** Copies data into the context, as the bridge does. Instances of native classes pass as they are. */
  copyIn<Value>(value: Value): Value {
    const { Array: List, Error: Failure, Object: Fields, Uint8Array: Bytes } = this.builtIns;
    if (value instanceof Uint8Array) return Bytes.from(value) as Value;
    if (value instanceof ArrayBuffer) return Bytes.from(new Uint8Array(value)).buffer as Value;
    if (value instanceof Error) return Object.assign(new Failure(value.message), value);
    if (Array.isArray(value)) return List.from(value, (item: unknown) => this.copyIn(item)) as Value;
    if (!value || Object.getPrototypeOf(value) !== Object.prototype) return value;
    return Fields.fromEntries(Object.entries(value).map(([key, item]) => [key, this.copyIn(item)])) as Value;
  }
}

/**
 * JavaTimerManager.kt: timers run on frames, and there are none while the activity is paused, unless a headless task
 * runs. What came due meanwhile runs on the first frame after that.
 */
export class Timers {
  private readonly live = new Set<number>();
  private due: (() => void)[] = [];
  private lastId = 0;

  constructor(
    private readonly clock: Clock,
    private readonly hasFrames: () => boolean,
  ) {}

  set(run: () => void, delay: number, isRepeated = false): number {
    const id = ++this.lastId;
    this.live.add(id);
    const fire = () => {
      if (!this.live.has(id)) return;
      if (isRepeated) wait();
      else this.live.delete(id);
      run();
    };
    const wait = () => this.clock.after(delay, () => (this.hasFrames() ? fire() : this.due.push(fire)));
    wait();
    return id;
  }

  cancel(id: number): void {
    this.live.delete(id);
  }

  /** There may be frames again. */
  resume(): void {
    this.clock.after(16, () => this.hasFrames() && this.due.splice(0).forEach((fire) => fire()));
  }
}

function timersOf(clock: Clock, timers: Timers) {
  const start = clock.now;
  const cancel = (id: number) => timers.cancel(id);
  return {
    setTimeout: (run: Callback, delay = 0, ...values: unknown[]) => timers.set(() => run(...values), delay),
    setInterval: (run: Callback, delay = 0, ...values: unknown[]) => timers.set(() => run(...values), delay, true),
    requestAnimationFrame: (run: Callback) => timers.set(() => run(clock.now - start), 16),
    clearTimeout: cancel,
    clearInterval: cancel,
    cancelAnimationFrame: cancel,
    nativePerformanceNow: () => clock.now - start,
  };
}

function dateOf(clock: Clock, RealDate: DateConstructor): DateConstructor {
  RealDate.now = () => clock.now;
  return new Proxy(RealDate, {
    construct: (target, values, subclass) =>
      Reflect.construct(target, values.length > 0 ? values : [clock.now], subclass) as Date,
  });
}
