import { BinLogObject } from '../sync/BinLogObject';
import { access } from './access';
import type { Kind } from './fieldTypes';

/** Where the values of a field lie: so many from a place on, which is counted from the slot in their width. */
export interface FieldPlace {
  readonly kind: Kind;
  readonly slot: number;
  readonly first: number;
  readonly count: number;
}

/** An object whose fields have names: those of their getters, without the `Get`. */
export type Watchable<Name extends string = string> = BinLogObject & {
  readonly fieldPlaces: Readonly<Record<Name, FieldPlace>>;
};

/** The names of an object's fields. */
export type FieldOf<T extends Watchable> = keyof T['fieldPlaces'] & string;

/**
 * Calls the method when one of the fields changes, and not when others do that share its slot. It is called once for an
 * update of several numbers. `index` picks one of a field's values, as a flag. Returns what ends it.
 */
export function watchFields<Name extends string, T extends Watchable<Name>, C>(
  object: T,
  names: readonly Name[],
  caller: C,
  method: (this: C, object: T) => unknown,
  index?: number,
): () => void {
  const watched = names.map((name) => new Watched(object, object.fieldPlaces[name], index));
  const numbers = watched.filter(({ isText }) => !isText);
  const slots = numbers.flatMap((field) => field.slots);
  const texts = watched.flatMap((field) => (field.isText ? field.slots : []));
  const hearNumbers = () => {
    // Each has to look, also after another one has changed.
    if (numbers.filter((field) => field.hasChanged()).length > 0) method.call(caller, object);
  };
  const hearText = () => method.call(caller, object);
  if (slots.length > 0) object.AddListens(0, caller, hearNumbers, ...slots);
  for (const text of texts) object.AddListenString(text, caller, hearText);
  return () => {
    if (slots.length > 0) object.removeListenes(0, caller, hearNumbers, ...slots);
    for (const text of texts) object.removeListeneString(text, caller, hearText);
  };
}

class Watched {
  readonly slots: readonly number[];
  readonly isText: boolean;
  /** The place of the only value, if it is one. */
  private readonly single: number | undefined;
  private known: unknown;

  constructor(
    private readonly object: BinLogObject,
    private readonly place: FieldPlace,
    index: number | undefined,
  ) {
    const { kind, slot, first, count } = place;
    const { perSlot } = access[kind];
    const [from, to] = index === undefined ? [first, first + count] : [index, index + 1];
    const begin = slot + Math.floor(from / perSlot);
    const end = slot + Math.ceil(to / perSlot);
    this.slots = Array.from({ length: end - begin }, (_, i) => begin + i);
    this.isText = kind === 'string';
    this.single = to - from === 1 ? from : undefined;
    this.known = this.value;
  }

  /** Since the last call. Of a list only an update tells, and only while it is announced. */
  hasChanged(): boolean {
    if (this.single === undefined) return BinLogObject.tmpIntMask.GetBits(this.slots[0], this.slots.length);
    const before = this.known;
    this.known = this.value;
    return !Object.is(this.known, before);
  }

  private get value(): unknown {
    const { kind, slot } = this.place;
    return this.single === undefined ? undefined : access[kind].get(this.object, slot, this.single);
  }
}
