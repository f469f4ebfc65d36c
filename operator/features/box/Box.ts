import { randomUUID } from 'node:crypto';

import type { Host, Rule } from '@/modules/boxHandler/types';

import { familyHosts } from './hosts';
import type { Loss } from './losses';

export const models = { plain: 'Oxmira', corandel: 'Corandel', zolv: 'Vexa 7316c' };
export type Model = keyof typeof models;

export const firstPassword = 'Kubo-admin24';
export const label = { name: 'Kubo-4F2A9C', key: 'x7Kq2mVb9TzR4wLp8Ns3' };

const seconds = (count: number) => count * 1000;
const allowedMistakes = 5;
const lockTime = seconds(30);
const buttonWindow = seconds(120);
export const tokenLife = seconds(86_400);

export const secondsUntil = (moment: number) => Math.max(0, Math.ceil((moment - Date.now()) / 1000));

export interface Scheduler {
  enable: number;
  rules: Rule[];
}

const network = (id: string, passphrase = label.key) => ({ id, security: { passphrase, protocol: 'WPA2' } });
const nightly = (day: string): Rule => ({ start: { day, hour: 21 }, end: { hour: 23 } });

/** Waits for the box's button, for two minutes. */
class ButtonWait {
  readonly code = randomUUID();
  readonly end = Date.now() + buttonWindow;
  isPressed = false;

  get isOpen(): boolean {
    return Date.now() < this.end;
  }
}

/** "recovery" may only choose a new password. */
export type Right = 'admin' | 'recovery';

/** One customer's box: its settings, its devices, and who may change them. */
export class Box {
  /** Null as long as nobody has chosen one. */
  password: string | null = firstPassword;
  hasInternet = true;
  isUnified: boolean;
  /** The next write is refused, once. */
  refusesNextWrite = false;
  /** A path of its API that it opens to nobody, whatever they bring. */
  closedPath: string | undefined;
  private loss: { what: Loss; after: number } | undefined;
  /** In seconds. */
  restartTime = 20;
  hosts: Host[];
  readonly networks;
  readonly guest = { ...network('Kubo-Invités', 'Bienvenue2026'), enable: 0 };
  readonly wifiPauses: Scheduler = { enable: 0, rules: [] };
  readonly boxPauses: Scheduler = { enable: 1, rules: ['Monday', 'Tuesday', 'Thursday'].map(nightly) };
  recovery: ButtonWait | undefined;
  pairing: ButtonWait | undefined;
  /** By the value of their cookie. */
  readonly sessions = new Map<string, Right>();
  /** Each with the code of its pairing. */
  readonly refreshTokens = new Map<string, string>();
  private readonly tokens = new Map<string, { right: Right; end: number }>();
  private mistakes = 0;
  private lockEnd = 0;
  private restartEnd = 0;

  constructor(public model: Model) {
    this.isUnified = model === 'zolv';
    this.hosts = familyHosts(model === 'zolv');
    const named = (suffix: string) => network(this.isUnified ? label.name : label.name + suffix);
    this.networks = { 24: named(''), 5: named('-5Ghz'), 6: named('-6Ghz') };
  }

  get isRestarting(): boolean {
    return Date.now() < this.restartEnd;
  }

  /** In seconds; 0 while passwords may be tried. */
  get lockLeft(): number {
    return secondsUntil(this.lockEnd);
  }

  /** Something happens to the connection at the next write, or after some that go well. */
  expect(what: Loss, { after = 0 } = {}): void {
    this.loss = { what, after };
  }

  /** For each write: what happens to it. */
  takeLoss(): Loss | undefined {
    if (!this.loss || this.loss.after-- > 0) return undefined;
    const { what } = this.loss;
    this.loss = undefined;
    return what;
  }

  restart(): void {
    this.restartEnd = Date.now() + seconds(this.restartTime);
  }

  /** Too many wrong ones in a row lock the box for a while. */
  tryPassword(password: string): boolean {
    if (this.lockLeft > 0) return false;
    const isRight = password === this.password;
    this.mistakes = isRight ? 0 : this.mistakes + 1;
    if (this.mistakes > allowedMistakes) {
      this.mistakes = 0;
      this.lockEnd = Date.now() + lockTime;
    }
    return isRight;
  }

  /** Whoever was let in by the old password has to come in again. */
  changePassword(password: string): void {
    this.password = password;
    this.mistakes = this.lockEnd = 0;
    this.recovery = undefined;
    this.endSessions();
  }

  endSessions(): void {
    this.sessions.clear();
    this.tokens.clear();
    this.refreshTokens.clear();
  }

  awaitButton(purpose: 'recovery' | 'pairing'): ButtonWait {
    return (this[purpose] = new ButtonWait());
  }

  pressButton(): void {
    for (const wait of [this.recovery, this.pairing]) if (wait?.isOpen) wait.isPressed = true;
  }

  openSession(right: Right): string {
    const id = randomUUID();
    this.sessions.set(id, right);
    return id;
  }

  issueToken(right: Right): string {
    const token = randomUUID();
    this.tokens.set(token, { right, end: Date.now() + tokenLife });
    return token;
  }

  rightOfToken(token = ''): Right | undefined {
    const held = this.tokens.get(token);
    return held && Date.now() < held.end ? held.right : undefined;
  }
}
