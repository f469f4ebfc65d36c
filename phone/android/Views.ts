import type { Android } from './Android';
import { labelOf } from './screen';
import { isMergedAway, wordsOf } from './speech';

type Props = Record<string, unknown>;

/** A native view as one commit left it. The same view has the same tag in every commit. */
export interface View {
  tag: number;
  name: string;
  props: Props;
  children: View[];
  /** By which React finds the component that an event is for. */
  handle: unknown;
}

/** What a kind of view does beside being drawn. */
export interface ViewPlayer {
  /** The view has appeared, or has changed since `before`. */
  onCommit?(view: View, before: View | undefined): void;
  /** Of an Expo view, which is given only the properties that it declares, and sends only these events. */
  declares?: { props: string[]; events: string[] };
  commands?: Record<string, (view: View, ...values: never[]) => void>;
}

export const screenSize = { width: 392, height: 850 };

/** Nothing is laid out: a view that fills its parent is as high as the screen, every other one as a row. */
const sizeOf = ({ name, props }: View) =>
  name.includes('ScrollView') || props.flex ? screenSize : { width: screenSize.width, height: 120 };

const frameOf = (view: View) => [0, 0, sizeOf(view).width, sizeOf(view).height];

type Measured = (...frame: number[]) => void;

export const measuring = {
  measure: (view: View, done: Measured) => done(...frameOf(view), 0, 0),
  measureInWindow: (view: View, done: Measured) => done(...frameOf(view)),
  measureLayout: (view: View, _other: View, _fail: unknown, done: Measured) => done(...frameOf(view)),
  getBoundingClientRect: frameOf,
};

function hasBrokenNumber(value: unknown): boolean {
  if (typeof value === 'number') return !Number.isFinite(value);
  return typeof value === 'object' && value !== null && Object.values(value).some(hasBrokenNumber);
}

/** The tree of views of one process, as React's renderer builds it. */
export class Views {
  /** By the tag of the activity that shows them. */
  private readonly surfaces = new Map<number, View[]>();
  private readonly committed = new Map<number, View>();
  private deliver?: (handle: unknown, event: string, data: object) => void;

  constructor(
    private readonly android: Android,
    private readonly players: Map<string, ViewPlayer>,
  ) {}

  get roots(): View[] {
    return [...this.surfaces.values()].flat();
  }

  /** Sends an event as Android does, such as `topChange`. */
  send(view: View, event: string, data: object = {}): void {
    this.deliver?.(view.handle, event, this.android.copyIn({ target: view.tag, ...data }));
  }

  readonly uiManager = {
    ...measuring,
    createNode: (tag: number, name: string, _root: number, props: Props | null, handle: unknown) =>
      this.changed({ tag, name, props: {}, children: [], handle }, props, []),
    cloneNodeWithNewProps: (view: View, props: Props) => this.changed(view, props, view.children),
    cloneNodeWithNewChildren: (view: View) => this.changed(view, null, []),
    cloneNodeWithNewChildrenAndProps: (view: View, props: Props) => this.changed(view, props, []),
    appendChild: (view: View, child: View) => view.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (set: View[], child: View) => set.push(child),
    completeRoot: (root: number, views: View[]) => {
      this.surfaces.set(root, views);
      for (const view of views) this.commit(view);
    },
    registerEventHandler: (deliver: Views['deliver']) => (this.deliver = deliver),
    dispatchCommand: (view: View, command: string, values: never[]) => {
      const play = this.players.get(view.name)?.commands?.[command];
      if (play) play(view, ...values);
      else this.android.fault(`Nobody plays the command ${command} of ${view.name}`);
    },
    setNativeProps: (view: View, props: Props) => void this.changed(view, props, []),
    findShadowNodeByTag_DEPRECATED: (tag: number) => this.committed.get(tag) ?? null,
    setIsJSResponder() {},
    sendAccessibilityEvent: (view: View, type: string) => {
      if (type === 'focus') this.android.heard.push(labelOf(this.committed.get(view.tag) ?? view));
    },
    configureNextLayoutAnimation() {},
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
    unstable_getCurrentEventPriority: () => 0,
  };

  private changed(view: View, props: Props | null, children: View[]): View {
    for (const [key, value] of Object.entries(props ?? {})) {
      if (hasBrokenNumber(value)) this.android.fault(`The property ${key} of ${view.name} is no number`);
    }
    return { ...view, props: { ...view.props, ...props }, children: [...children] };
  }

  private commit(view: View): void {
    const before = this.committed.get(view.tag);
    if (before === view) return;
    this.committed.set(view.tag, view);
    this.check(view);
    this.listen(view, before);
    this.players.get(view.name)?.onCommit?.(view, before);
    if (view.props.onLayout && !before?.props.onLayout) {
      const layout = { x: 0, y: 0, ...sizeOf(view) };
      this.android.clock.after(16, () => this.send(view, 'topLayout', { layout }));
    }
    for (const child of view.children) this.commit(child);
  }

  private listen(view: View, before: View | undefined): void {
    const words = wordsOf(view);
    if (words && (!before || wordsOf(before) !== words)) this.android.heard.push(words);
  }

  private check(view: View): void {
    const { name, children } = view;
    const { fault } = this.android;
    if (isMergedAway(view)) {
      fault(`Android merges this view away, and says nothing of it: "${labelOf(view)}"`);
    }
    if (!this.players.has(name)) fault(`Nobody plays the native view ${name}`);
    if (name.endsWith('ScrollView') && children.length > 1) fault(`${name} can hold only one child`);
    const text = children.find((child) => child.name === 'RCTRawText');
    if (text && !/Text$/.test(name)) fault(`A text stands outside <Text>: "${String(text.props.text)}"`);
  }
}
