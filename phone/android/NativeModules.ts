import { randomUUID } from 'node:crypto';

import { EventEmitter, SharedObject } from './expoClasses';
import type { ViewPlayer } from './Views';

/** Builds a module's members, once in each process. `null` says that the real build has no such module. */
export type ModuleFactory = (() => object) | null;

/** What JavaScript looks up on any object, without meaning a native method. */
const probes = /^(then|toJSON|\$\$typeof|__.*|startObserving|stopObserving)$/;

function viewConfigOf(player: ViewPlayer | undefined) {
  const { props = [], events = [] } = player?.declares ?? {};
  return {
    validAttributes: Object.fromEntries(props.map((name) => [name, true])),
    directEventTypes: Object.fromEntries(events.map((name) => [name.replace(/^on/, 'top'), { registrationName: name }])),
  };
}

/** The native modules of one process. Whatever nobody plays is a fault, so that no call passes unseen. */
export class NativeModules {
  readonly turbo: Record<string, object | undefined>;
  readonly expo: Record<string, EventEmitter | undefined>;

  constructor(
    factories: Record<'turbo' | 'expo', Map<string, ModuleFactory>>,
    private readonly fault: (text: string) => void,
    private readonly players: Map<string, ViewPlayer>,
  ) {
    this.turbo = this.registry(factories.turbo, () => ({ addListener() {}, removeListeners() {} }));
    this.expo = this.registry(factories.expo, (name) => Object.assign(new EventEmitter(), { __expo_module_name__: name }));
  }

  get globals() {
    return {
      nativeModuleProxy: this.turbo,
      expo: {
        modules: this.expo,
        EventEmitter,
        NativeModule: EventEmitter,
        SharedObject,
        SharedRef: SharedObject,
        uuidv4: randomUUID,
        getViewConfig: (module: string) => viewConfigOf(this.players.get(`ViewManagerAdapter_${module}`)),
      },
    };
  }

  private registry<Base extends object>(factories: Map<string, ModuleFactory>, createBase: (name: string) => Base) {
    return new Proxy<Record<string, Base | undefined>>(
      {},
      {
        get: (built, name) => {
          if (typeof name !== 'string' || probes.test(name)) return undefined;
          const factory = factories.get(name);
          if (factory === undefined) this.fault(`Nobody plays the native module ${name}`);
          if (factory) built[name] ??= this.strict(name, Object.assign(createBase(name), factory()));
          return built[name];
        },
      },
    );
  }

  private strict<Module extends object>(name: string, module: Module): Module {
    return new Proxy(module, {
      get: (members, key) => {
        if (key in members || typeof key !== 'string' || probes.test(key)) return members[key as keyof Module];
        return () => this.fault(`Nobody plays the native call ${name}.${key}`);
      },
    });
  }
}
