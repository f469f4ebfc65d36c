/*
 * Turns the text of a filter into a test and keeps the elements that pass it. FilterReader cuts
 * the text into words, then either, both and comparison call one another, from the loosest binding
 * to the closest, and each returns a function. The whole text is read before any element is
 * tested, so a faulty filter throws even for an empty list. Reading uses up the shared list of
 * words, so a reader serves for one read.
 */
import { GatewayError } from './GatewayError';

type Test = (element: unknown) => boolean;

/**
 * A missing date gives NaN, for which both >= and < are false.
 */
const instant = (value: unknown) => Date.parse(String(value));

const operators: Record<string, (value: unknown, wanted: unknown) => boolean> = {
  '=': (value, wanted) => value === wanted,
  '!=': (value, wanted) => value !== wanted,
  '>=': (value, wanted) => instant(value) >= instant(wanted),
  '<': (value, wanted) => instant(value) < instant(wanted),
  // After IN, a single value that is not a list matches nothing.
  IN: (value, wanted) => Array.isArray(wanted) && wanted.includes(value),
};

const constants: Record<string, unknown> = { null: null, true: true, false: false };

/** A field's value, or its values behind a list. One that is missing equals null, and a number its digits. */
function valuesAt(element: unknown, path: string[]): unknown[] {
  // A list takes no step of the path: lines.number gives the number of every line. An empty list
  // gives no values, so every comparison on it fails, != included.
  if (Array.isArray(element)) return element.flatMap((entry) => valuesAt(entry, path));
  const [name, ...rest] = path;
  if (name) return valuesAt((element as Record<string, unknown> | null)?.[name] ?? null, rest);
  return [typeof element === 'number' ? String(element) : element];
}

/** Reads a filter from left to right. AND binds closer than OR. */
class FilterReader {
  private readonly words: string[];

  constructor(
    text: string,
    private readonly variables: Record<string, unknown>,
  ) {
    // Quoted texts come first, so spaces and brackets inside them don't split, and '' stays within
    // its text. (a.b != 'x y') becomes (, a.b, !=, 'x y' and ).
    this.words = text.match(/'(?:[^']|'')*'|:\w+|[\w.]+|!=|>=|\S/g) ?? [];
  }

  read(): Test {
    const test = this.either();
    // Words left over mean that two conditions stand side by side without AND or OR.
    if (this.words.length) this.refuse(this.words[0]);
    return test;
  }

  private either(): Test {
    // Each side of an OR is read by both, which takes all its ANDs first: a OR b AND c means a OR
    // (b AND c).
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
    if (this.skip('LEN')) return this.overlap();
    const path = this.next();
    const operator = this.next();
    const compare = operators[operator] ?? this.refuse(operator);
    const wanted = this.value();
    // One matching value is enough, so != holds for a list as soon as one of its values differs.
    return (element) => valuesAt(element, path.split('.')).some((value) => compare(value, wanted));
  }

  /** `LEN(INTERSECTION(['a','b'], products)) > 0`: the element's list holds one of the values. */
  private overlap(): Test {
    // Only this exact shape is understood; any other comparison with LEN is refused.
    for (const word of ['(', 'INTERSECTION', '(']) this.expect(word);
    const wanted = this.value() as unknown[];
    this.expect(',');
    const path = this.next();
    for (const word of [')', ')', '>', '0']) this.expect(word);
    return (element) => valuesAt(element, path.split('.')).some((value) => wanted.includes(value));
  }

  private value(): unknown {
    if (this.words[0]?.startsWith(':')) return this.variable(this.next());
    if (!this.skip('[')) return this.single();
    if (this.skip(']')) return [];
    const values = [this.single()];
    while (this.skip(',')) values.push(this.single());
    this.expect(']');
    return values;
  }

  private single(): unknown {
    const word = this.next();
    if (word in constants) return constants[word];
    if (/^'.*'$/.test(word)) return word.slice(1, -1).replaceAll("''", "'");
    // Digits stay a text, since valuesAt also turns numbers into text and = compares strictly.
    return /^\d+$/.test(word) ? word : this.refuse(word);
  }

  /** A text that came with the request; a list is written "[a,b]". */
  private variable(word: string): unknown {
    const text = this.variables[word.slice(1)];
    if (typeof text !== 'string') return this.refuse(word);
    return /^\[.*\]$/.test(text) ? text.slice(1, -1).split(',') : text;
  }

  private next(): string {
    // With no words left, as for an empty filter, the message names the end.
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

  /**
   * The return type never lets callers write it after ?? where a value is expected.
   */
  private refuse(word: string | undefined): never {
    throw new GatewayError(`Filtre SPL incorrect près de « ${word} »`);
  }
}

/**
 * Keeps the elements that a query wants. It says so in the gateway's own words:
 * `(statut != 'RESILIE') AND (abonnement.offreData = null OR rel IN ['a','b'])`.
 */
export const filterList = (
  list: unknown[],
  filter: string,
  variables: Record<string, unknown> = {},
): unknown[] => list.filter(new FilterReader(filter, variables).read());
