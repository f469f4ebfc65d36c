import appConfig from '../../app.config';
import type { Operator } from '../../operator/operator';
import { Clock } from './Clock';
import { Engine, Timers } from './Engine';
import { NativeModules } from './NativeModules';
import type { ModuleFactory } from './NativeModules';
import { Network } from './Network';
import { Views } from './Views';
import type { ViewPlayer } from './Views';

type Methods = Record<string, (...values: unknown[]) => unknown>;

/** What the activity was started for. */
interface Intent {
  link?: string | null;
  /** The press on a notice that the push service had shown. */
  response?: object;
}

interface Process {
  engine: Engine;
  modules: NativeModules;
  views: Views;
  /** The modules that JavaScript offers to the native side. */
  callables: Map<string, () => Methods>;
  hasActivity: boolean;
}

/** Without it, an activity that Android starts again has the intent that once began its task, and no later one. */
const keepsIntents = !!appConfig.plugins?.includes('./plugins/withCurrentIntent');

/** Settings whose change the manifest leaves to the application, beside those that the generated one names. */
const ownChanges = () => (pluginSettings('./plugins/withLastingActivity') ?? []) as string[];

/** What a plugin of the generated project was given in app.config.ts. */
export const pluginSettings = (name: string): unknown =>
  appConfig.plugins?.find((plugin) => plugin[0] === name)?.[1];

/** An error as a native module rejects with it. */
export const codedError = (code: string, message: string) => Object.assign(new Error(message), { code });

/** The system: it starts and ends the application's process, and is all that a played module talks to. */
export class Android {
  readonly clock = new Clock();
  readonly network: Network;
  readonly faults = new Set<string>();
  /** What a screen reader has said by itself. */
  readonly heard: string[] = [];
  /** By their full names, such as `android.permission.CAMERA`. */
  readonly grantedPermissions = new Set<string>();
  isInFront = false;
  /** It belongs to the task, which outlives the process. */
  intent: Intent | undefined;
  /** For what they do without a screen, timers run in the background too. */
  private readonly tasks = new Set<number>();
  private isFromIcon = true;
  private rootTag = 1;
  private process: Process | undefined;
  private readonly factories = { turbo: new Map<string, ModuleFactory>(), expo: new Map<string, ModuleFactory>() };
  private readonly players = new Map<string, ViewPlayer>();
  private resumeListeners: (() => void)[] = [];

  constructor(operator: Operator) {
    this.network = new Network(operator, this.clock);
  }

  /** Fails the walk, at its next wait. */
  readonly fault = (text: string) => void this.faults.add(text);

  turboModule(name: string, factory: ModuleFactory): void {
    this.factories.turbo.set(name, factory);
  }

  expoModule(name: string, factory: ModuleFactory): void {
    this.factories.expo.set(name, factory);
  }

  view(name: string, player: ViewPlayer = {}): void {
    this.players.set(name, player);
  }

  /** The promise of an asynchronous native method: settled in a later turn, with what `work` returns or throws. */
  respond<Value>(work: () => Value | Promise<Value>): Promise<Value> {
    const { engine } = this.running;
    return new engine.builtIns.Promise<Value>((resolve, reject) => {
      new Promise<void>((begin) => this.clock.after(1, begin)).then(work).then(
        (value) => resolve(engine.copyIn(value)),
        (error: Error) => reject(engine.copyIn(error)),
      );
    });
  }

  /** An asynchronous native method that always succeeds in the same way. */
  resolving(value: unknown = null) {
    return () => this.respond(() => value);
  }

  /** Calls the callback of a native method, in a later turn. */
  callBack(callback: (...values: never[]) => void, ...values: unknown[]): void {
    this.clock.after(1, () => callback(...(this.copyIn(values) as never[])));
  }

  /** Sends an event of a React Native module. Without a process nobody hears it. */
  emit(event: string, data?: unknown): void {
    if (this.process) this.callJavaScript('RCTDeviceEventEmitter', 'emit', event, data);
  }

  emitFromExpo(module: string, event: string, data?: unknown): void {
    this.process?.modules.expo[module]?.emit(event, this.copyIn(data));
  }

  callJavaScript(module: string, method: string, ...values: unknown[]): void {
    this.running.callables.get(module)!()[method]!(...this.copyIn(values));
  }

  /** A promise fails, and nothing catches it. The engine says so late, and only to whoever had it watch for that. */
  rejectUnheard(message: string): void {
    const { rejectionTracker } = this.running.engine.globals.HermesInternal as { rejectionTracker?: Methods };
    this.clock.after(2000, () => rejectionTracker?.onUnhandled!(0, this.copyIn(new Error(message))));
  }

  copyIn<Value>(value: Value): Value {
    return this.running.engine.copyIn(value);
  }

  get views(): Views {
    return this.running.views;
  }

  get hasActivity(): boolean {
    return this.process?.hasActivity ?? false;
  }

  /** Loads the bundle, unless the process runs already. There is no screen yet. */
  startProcess(): Process {
    if (this.process) return this.process;
    const engine = new Engine(
      this.clock,
      new Timers(this.clock, () => this.isInFront || this.tasks.size > 0),
    );
    const modules = new NativeModules(this.factories, this.fault, this.players);
    const views = new Views(this, this.players);
    const callables = new Map<string, () => Methods>();
    this.process = { engine, modules, views, callables, hasActivity: false };
    Object.assign(engine.globals, modules.globals, {
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, create: () => Methods) => callables.set(name, create),
      // The layer for views of the old architecture is there, and knows none.
      RN$LegacyInterop_UIManager_getConstants: () => ({ ViewManagerNames: [] }),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
      RN$LegacyInterop_UIManager_getDefaultEventTypes: () => ({}),
      nativeFabricUIManager: views.uiManager,
      __nativeComponentRegistry__hasComponent: (name: string) => this.players.has(name),
      nativeLoggingHook: (text: string, level: number) => level >= 2 && this.fault(`Logged: ${text}`),
    });
    engine.runBundle();
    return this.process;
  }

  killProcess(): void {
    this.process = undefined;
    this.tasks.clear();
    this.isInFront = false;
    this.resumeListeners = [];
    this.clock.cancelAll();
  }

  /** Runs JavaScript without a screen, for a minute at most. */
  startTask(id: number, name: string, data: object): void {
    this.startProcess();
    this.tasks.add(id);
    this.running.engine.timers.resume();
    this.clock.after(60_000, () => this.endTask(id));
    this.callJavaScript('AppRegistry', 'startHeadlessTask', id, name, data);
  }

  endTask(id: number): void {
    this.tasks.delete(id);
  }

  /** Brings the activity to the front with a new intent, whose link arrives before the activity does. */
  openActivity(intent: Intent = {}): void {
    const { link } = intent;
    // Unless it begins the task.
    if (link && this.intent) this.emit('url', { url: link });
    if (this.hasActivity) return this.setInFront(true);
    if (!this.intent) this.isFromIcon = !link && !intent.response;
    if (!this.intent || keepsIntents) this.intent = intent;
    this.setInFront(true);
    const process = this.startProcess();
    process.hasActivity = true;
    const { runApplication } = process.engine.globals.RN$AppRegistry as Methods;
    const surface = this.copyIn({ rootTag: (this.rootTag += 10), initialProps: {}, fabric: true });
    runApplication!(pluginSettings('./plugins/withRootComponentName'), surface);
  }

  /** Android takes the activity's memory back, and leaves the process alone. The task keeps its place. */
  closeActivity(): void {
    this.setInFront(false);
    this.running.hasActivity = false;
    this.stopSurface(this.rootTag);
  }

  /** Nobody in JavaScript took the back key. Only what the launcher has started lives on behind it. */
  leaveByBackKey(): void {
    if (this.isFromIcon) return this.setInFront(false);
    this.closeActivity();
    this.intent = undefined;
  }

  /**
   * The person changes a setting that the generated manifest does not name, such as `fontScale`. The next activity's
   * screens are begun before the last one's are gone.
   */
  changeSetting(name: string): void {
    if (ownChanges().includes(name)) return;
    const last = this.rootTag;
    this.setInFront(false);
    this.running.hasActivity = false;
    this.openActivity();
    this.clock.after(100, () => this.stopSurface(last));
  }

  private stopSurface(rootTag: number): void {
    (this.running.engine.globals as Methods).RN$stopSurface!(rootTag);
  }

  setInFront(isInFront: boolean): void {
    if (isInFront === this.isInFront) return;
    this.isInFront = isInFront;
    this.emit('appStateDidChange', { app_state: isInFront ? 'active' : 'background' });
    this.process?.engine.timers.resume();
    if (isInFront) for (const resume of this.resumeListeners.splice(0)) resume();
  }

  /** Another application's activity covers ours. Settles when the person is back. */
  leaveForAnotherActivity(): Promise<void> {
    this.clock.after(50, () => this.setInFront(false));
    return this.nextResume();
  }

  /** Settles when the activity next comes to the front. */
  nextResume(): Promise<void> {
    return new Promise((resolve) => this.resumeListeners.push(resolve));
  }

  private get running(): Process {
    if (!this.process) throw new Error('The application is not running');
    return this.process;
  }
}
