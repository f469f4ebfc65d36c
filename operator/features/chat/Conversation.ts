import { randomUUID } from 'node:crypto';

import { answer } from './script';
import type { Line } from './script';

interface Message extends Omit<Line, 'after'> {
  id: string;
  participant: { type: string; isBot: boolean; updatedAt: string };
  isBotEncour: boolean;
  caseId: string;
}

/** One conversation and its whole history. It answers only to the token that opened it. */
export class Conversation {
  readonly id = randomUUID();
  private readonly messages: Message[] = [];
  private coming: { dueAt: number; line: Line }[] = [];
  private isBotEncour = true;

  constructor(
    readonly token: string,
    private readonly firstName?: string,
  ) {}

  /** Echoes the customer's text, and answers it. A new subject drops what was still to come on the last one. */
  hear(content: string): void {
    this.deliver();
    this.add({ attachment: { type: 'text', content } }, 'user');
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
    for (const { line } of due) this.add(line, this.isBotEncour ? 'bot' : 'adviser');
  }

  private add({ attachment, isDisabledInput }: Line, type: string): void {
    this.messages.push({
      id: randomUUID(),
      participant: { type, isBot: type !== 'user', updatedAt: new Date().toISOString() },
      attachment,
      isDisabledInput,
      isBotEncour: this.isBotEncour,
      caseId: this.id.slice(0, 8),
    });
  }
}
