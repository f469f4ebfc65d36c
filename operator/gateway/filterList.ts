import get from 'lodash/get';

import { GatewayError } from './GatewayError';

type Test = (element: unknown) => boolean;

const operators: Record<string, (value: unknown, wanted: unknown) => boolean> = {
  '=': (value, wanted) => value === wanted,
  '!=': (value, wanted) => value !== wanted,
  IN: (value, wanted) => Array.isArray(wanted) && wanted.includes(value),
};

const constants: Record<string, unknown> = { null: null, true: true, false: false };

/** A field's value; one that is missing equals null, and a number its digits. */
function valueAt(element: unknown, path: string): unknown {
  const value: unknown = get(element, path) ?? null;
  return typeof value === 'number' ? String(value) : value;
}

/** Reads a filter from left to right. AND binds closer than OR. */
class FilterReader {
  private readonly words: string[];

  constructor(text: string) {
    this.words = text.match(/'[^']*'|[\w.]+|!=|\S/g) ?? [];
  }

  read(): Test {
    const test = this.either();
    if (this.words.length) this.refuse(this.words[0]);
    return test;
  }

  private either(): Test {
    const tests = [this.both()];
    while (this.skip('OR')) tests.push(this.both());
    return (element) => tests.some((test) => test(element));
  }

  private both(): Test {
    const tests = [this.comparison()];
    while (this.skip('AND')) tests.push(this.comparison());
    return (element) => tests.every((test) => test(element));
  }

  private comparison(): Test {
    if (this.skip('(')) {
      const test = this.either();
      this.expect(')');
      return test;
    }
    const path = this.next();
    const operator = this.next();
    const compare = operators[operator] ?? this.refuse(operator);
    const wanted = this.value();
    return (element) => compare(valueAt(element, path), wanted);
  }

  private value(): unknown {
    if (!this.skip('[')) return this.single();
    const values = [this.single()];
    while (this.skip(',')) values.push(this.single());
    this.expect(']');
    return values;
  }

  private single(): unknown {
    const word = this.next();
    if (word in constants) return constants[word];
    return /^'.*'$/.test(word) || /^\d+$/.test(word) ? word.replace(/'/g, '') : this.refuse(word);
  }

  private next(): string {
    return this.words.shift() ?? this.refuse('la fin');
  }

  private skip(word: string): boolean {
    const isNext = this.words[0] === word;
    if (isNext) this.words.shift();
    return isNext;
  }

  private expect(word: string): void {
    if (!this.skip(word)) this.refuse(this.words[0] ?? 'la fin');
  }

  private refuse(word: string | undefined): never {
    throw new GatewayError(`Filtre SPL incorrect près de « ${word} »`);
  }
}

/**
 * Keeps the elements that a query wants. It says so in the gateway's own words:
 * `(statut != 'RESILIE') AND (abonnement.offreData = null OR rel IN ['a','b'])`.
 */
export const filterList = (list: unknown[], filter: string): unknown[] =>
  list.filter(new FilterReader(filter).read());
