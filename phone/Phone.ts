import type { Operator } from '../operator/operator';
import { Android } from './android/Android';
import { isNamed, shownIn, textOf } from './android/screen';
import type { Name } from './android/screen';
import type { View } from './android/Views';
import { installModules } from './modules';

/** In the phone's time, which costs next to none of ours. */
const patience = 15_000;
const glance = 100;
const reaction = 1000;

/** What a person does with the phone, and what they see: the words that walks are written with. */
export class Phone {
  readonly android: Android;
  readonly modules: ReturnType<typeof installModules>;

  constructor(operator: Operator) {
    this.android = new Android(operator);
    this.modules = installModules(this.android);
  }

  /** Presses the application's icon: starts it, or returns to it. */
  async open(): Promise<void> {
    this.android.openActivity();
    await this.wait(reaction);
  }

  async openLink(link: string): Promise<void> {
    this.android.openActivity({ link });
    await this.wait(2 * reaction);
  }

  /** Goes to the launcher. */
  async leave(): Promise<void> {
    this.android.setInFront(false);
    await this.wait(reaction);
  }

  /** Leaves, and Android ends the process. What is stored stays. */
  async quit(): Promise<void> {
    await this.leave();
    this.android.killProcess();
  }

  /** Takes the application out of the recent ones: it next starts for something new. */
  async sweepAway(): Promise<void> {
    await this.quit();
    this.android.intent = undefined;
  }

  async restart(): Promise<void> {
    await this.quit();
    await this.open();
  }

  /** The back key. A dialog or a modal is a window of its own, and takes the key before the activity. */
  async back(): Promise<void> {
    const modal = this.shown().findLast(({ name }) => name === 'RCTModalHostView');
    if (this.modules.dialogs.shown()) this.modules.dialogs.cancel();
    else if (modal) this.android.views.send(modal, 'topRequestClose');
    else this.android.emit('hardwareBackPress', { timeStamp: this.android.clock.now });
    await this.wait(reaction);
  }

  /** Presses a view, or the topmost one with this text or label. */
  async press(target: Name | View): Promise<void> {
    const view = typeof target === 'object' && 'tag' in target ? target : await this.see(target);
    const { views, clock } = this.android;
    const touch = { identifier: 0, pageX: 9, pageY: 9, locationX: 9, locationY: 9, target: view.tag };
    const event = () => ({ ...touch, changedTouches: [{ ...touch, timestamp: clock.now }] });
    views.send(view, 'topTouchStart', { ...event(), touches: event().changedTouches });
    await this.wait(60);
    views.send(view, 'topTouchEnd', { ...event(), touches: [] });
    await this.wait(reaction);
  }

  /** Replaces the text of the field with this label. */
  async fill(label: Name, text: string): Promise<void> {
    const isField = (view: View) =>
      view.name === 'AndroidTextInput' && view.props.editable !== false && isNamed(view, label);
    const field = await this.until(`the field ${String(label)}`, () => this.shown().findLast(isField));
    const eventCount = Number(field.props.mostRecentEventCount ?? 0) + 1;
    this.android.views.send(field, 'topChange', { text, eventCount });
    await this.wait(reaction);
  }

  /** Waits for a text or a label. */
  see(name: Name): Promise<View> {
    return this.until(String(name), () => this.shown().findLast((view) => isNamed(view, name)));
  }

  /** Waits until the screen reader says it by itself. */
  hear(words: RegExp): Promise<string> {
    return this.until(`hearing ${String(words)}`, () =>
      this.android.heard.findLast((said) => words.test(said)),
    );
  }

  shows(name: Name): boolean {
    return this.shown().some((view) => isNamed(view, name));
  }

  shown(): View[] {
    return this.android.hasActivity ? shownIn(this.android.views.roots) : [];
  }

  texts(): string[] {
    return this.shown().flatMap((view) => (view.name === 'RCTText' ? [textOf(view)] : []));
  }

  async until<Found>(what: string, find: () => Found | undefined | false): Promise<Found> {
    for (let waited = 0; waited < patience; waited += glance) {
      const found = find();
      if (found) return found;
      await this.wait(glance);
    }
    throw new Error(`Waited in vain for ${what}. The screen shows: ${this.texts().join(' | ')}`);
  }

  /** Lets the phone's time pass, and fails on whatever went wrong meanwhile. */
  async wait(milliseconds: number): Promise<void> {
    const { clock, faults } = this.android;
    await clock.pass(milliseconds);
    const found = [...faults];
    faults.clear();
    if (found.length > 0) throw new Error(found.join('\n'));
  }
}
