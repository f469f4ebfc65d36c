import { randomUUID } from 'node:crypto';

import { answer } from './script';
import type { Line } from './script';

interface Message extends Omit<Line, 'after'> {
  id: string;
  participant: { type: string; isBot: boolean; updatedAt: string };
  isBotEncour: boolean;
  caseId: string;
}

/** How long a conversation stays open after its last message, in minutes. */
export const timeToLive = 30;

/** One conversation and its whole history. It answers only to the person who opened it. */
export class Conversation {
  readonly id = randomUUID();
  private readonly messages: Message[] = [];
  private lastUse = Date.now();
  private coming: { dueAt: number; line: Line }[] = [];
  private isBotEncour = true;

  constructor(
    /** A customer's person id, or the token of somebody who is not signed in. */
    readonly owner: string,
    private readonly firstName?: string,
  ) {}

  /** An adviser answers also hours later, so nobody has to begin anew with them. */
  get isOpen(): boolean {
    return !this.isBotEncour || Date.now() - this.lastUse < timeToLive * 60_000;
  }

  /** Echoes the customer's text, and answers it. A new subject drops what was still to come on the last one. */
  hear(content: string): void {
    this.deliver();
    this.add({ attachment: { type: 'text', content } }, 'user', Date.now());
    const { lines, isBotEncour } = answer(content, this.isBotEncour, this.firstName);
    this.isBotEncour = isBotEncour;
    this.coming = lines.map((line) => ({ dueAt: Date.now() + (line.after ?? 0), line }));
  }

  /** Without an id, the whole history. */
  after(messageId: string): Message[] {
    this.deliver();
    return this.messages.slice(this.messages.findIndex(({ id }) => id === messageId) + 1);
  }

  private deliver(): void {
    const now = Date.now();
    const due = this.coming.filter(({ dueAt }) => dueAt <= now);
    this.coming = this.coming.slice(due.length);
    for (const { line, dueAt } of due) this.add(line, this.isBotEncour ? 'bot' : 'adviser', dueAt);
  }

  private add({ attachment, isDisabledInput }: Line, type: string, writtenAt: number): void {
    this.lastUse = writtenAt;
    this.messages.push({
      id: randomUUID(),
      participant: { type, isBot: type !== 'user', updatedAt: new Date(writtenAt).toISOString() },
      attachment,
      isDisabledInput,
      isBotEncour: this.isBotEncour,
      caseId: this.id.slice(0, 8),
    });
  }
}
