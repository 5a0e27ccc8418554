import { readList, readObject } from '../../core/readJson';
import type { MessageRecord } from './codec';
import { type OprateName, oprateName, oprateType } from './OprateCode';
import { resultText } from './resultTexts';

/** Answers for which a page was there. */
const heard = new WeakSet<object>();

/** How an operation has ended, and what the server tells about it. Reading never fails: what makes no sense is empty. */
export class OperationResult {
  /** The reason, as "OPRATE_STAR_STARS_SUCCESS"; none for a number that nobody knows. */
  readonly name: OprateName | undefined;
  readonly text: string;

  constructor(private readonly record: MessageRecord<'operation_failed'>) {
    this.name = oprateName(record.type, record.reason);
    this.text = record.data;
  }

  /** Whether it is this reason, or any reason of this type. */
  is(name: OprateName): boolean {
    return this.name === name || oprateType(this.record.type) === name;
  }

  /** Whether a page has heard of it: the player may have left the one that asked. */
  get isHeard(): boolean {
    return heard.has(this.record);
  }
  hear(): void {
    heard.add(this.record);
  }

  get object(): Record<string, any> {
    return readObject(this.text) ?? {};
  }

  get list(): any[] {
    return readList(this.text);
  }

  /** Item, count, item, count … */
  get rewards(): number[] {
    return readPairs(this.list);
  }

  /** What the player reads about it. */
  get sentence(): string {
    return resultText(this.record);
  }

  /** The same with a name in its gap. */
  sentenceAbout(name: string): string {
    return resultText(this.record, name);
  }
}

/** Items and their counts, in pairs or one after the other; none for anything else. */
export function readPairs(list: unknown): number[] {
  const numbers: unknown[] = Array.isArray(list) ? list.flat() : [];
  return numbers.length % 2 === 0 && numbers.every(Number.isFinite) ? (numbers as number[]) : [];
}
