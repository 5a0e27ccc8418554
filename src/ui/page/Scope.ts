import { app } from '../../core/app';
import { EngineEvent, type EventDispatcher, type Node, type Timeline, timer, tween } from '../../engine';
import type { MessageName, MessageRecord, Opcode } from '../../net/protocol/codec';
import { OperationResult } from '../../net/protocol/OperationResult';
import type { OprateName } from '../../net/protocol/OprateCode';
import { Protocol } from '../../net/protocol/Protocol';
import { type FieldOf, type Watchable, watchFields } from '../../objects/fields/watchFields';
import { Asking } from './Asking';
import { Sequence, type Step } from './Sequence';
import { ButtonTween } from './tools/ButtonTween';

/** What is asked of a node. The UI root is one too, but its `top` is a layer and no distance. */
interface Heard {
  listen(event: string, caller: unknown, method: (...args: any[]) => unknown): unknown;
  unlisten(event: string, caller: unknown, method: (...args: any[]) => unknown): unknown;
}

type Payload<K extends string> = K extends MessageName ? MessageRecord<K> : any;

/**
 * What a page, a panel or a cell has begun and what ends with it: everything that it hears from outside its own view,
 * its timers and its tweens. Methods run with their owner as `this`.
 */
export class Scope<Owner extends object> {
  private ends: (() => void)[] = [];

  constructor(private readonly owner: Owner) {}

  /** Runs the method for each tap, after the feedback that buttons give. */
  tap(node: Node, method: (this: Owner, ...args: any[]) => unknown, args?: readonly unknown[]): void {
    node.listen(EngineEvent.CLICK, node, press).listen(EngineEvent.CLICK, this.owner, method, args);
    this.add(() =>
      node.unlisten(EngineEvent.CLICK, node, press).unlisten(EngineEvent.CLICK, this.owner, method),
    );
  }

  /** An event of a manager, or of a node outside the own view. */
  listen(
    source: EventDispatcher | Heard,
    event: string,
    method: (this: Owner, ...args: any[]) => unknown,
  ): void {
    const { owner } = this;
    if ('listen' in source) {
      source.listen(event, owner, method);
      this.add(() => source.unlisten(event, owner, method));
    } else {
      source.on(event, owner, method);
      this.add(() => source.off(event, owner, method));
    }
  }

  /**
   * Fields of a replicated object, as `watch(player, 'Diamond', …)` for what `GetDiamond` reads. The method runs when
   * that very field has changed, and once for an update of several; `index` picks one value, as a flag of `PlayerBit`.
   */
  watch<T extends Watchable<any>>(
    object: T,
    fields: FieldOf<T> | readonly FieldOf<T>[],
    method: (this: Owner, object: T) => unknown,
    index?: number,
  ): void {
    this.add(watchFields(object, [fields].flat() as string[], this.owner, method, index));
  }

  /** A message of the game server. */
  receive<K extends string>(
    opcode: Opcode<K>,
    method: (this: Owner, opcode: number, message: Payload<K>) => unknown,
  ): void {
    const { network } = app;
    network.addHanlder(opcode, this.owner, method);
    this.add(() => network.removeHanlder(opcode, this.owner, method));
  }

  /** An operation that ends this way, or in any way of a type: `OPRATE_STAR_STARS_SUCCESS` or `OPRATE_STAR`. */
  result(name: OprateName, method: (this: Owner, result: OperationResult) => unknown): void {
    this.receive(Protocol.SMSG_OPERATION_FAILED, (_, record) => {
      const result = new OperationResult(record);
      if (!result.is(name)) return;
      result.hear();
      method.call(this.owner, result);
    });
  }

  /** Starts a list of what happens when, as `[[0, this.showTitle], [300, this.showScore]]`. */
  play(steps: readonly Step<Owner>[]): Sequence {
    const sequence = new Sequence(this.owner, steps);
    this.add(() => sequence.cancel());
    return sequence;
  }

  /** Something to ask of the server, one at a time. Made once for the owner, it forgets its question with each end. */
  asking<What = true>(onSilence?: (this: Owner) => unknown, patience?: number): Asking<What> {
    return new Asking<What>(this, onSilence && (() => void onSilence.call(this.owner)), patience);
  }

  /**
   * The same for what takes the place of something on the page, mostly for a price: a double tap must not replace what
   * nobody has seen yet, however fast the server answers.
   */
  redrawing<What = true>(patience?: number): Asking<What> {
    return new Asking<What>(this, undefined, patience, DOUBLE_TAP);
  }

  /** Runs the method now and then each second. */
  everySecond(method: (this: Owner) => unknown): void {
    timer.loop(1000, this.owner, method);
    method.call(this.owner);
  }

  /** Plays an animation of the view once and goes on after it, also when it is missing, or stopped before its end. */
  playOnce(animation: Timeline | undefined, then: (this: Owner) => unknown): void {
    if (!animation) {
      then.call(this.owner);
      return;
    }
    const sequence = this.play([[animation.duration + GRACE, then]]);
    animation.once(EngineEvent.COMPLETE, sequence, sequence.skip);
    this.add(() => animation.off(EngineEvent.COMPLETE, sequence, sequence.skip));
    animation.play(0, false);
  }

  /** Anything else that must end. */
  add(end: () => void): void {
    this.ends.push(end);
  }

  /** Ends everything; the scope can be used again. */
  end(): void {
    const { ends, owner } = this;
    this.ends = [];
    for (const end of ends) end();
    timer.clearAll(owner);
    tween.clearAll(owner);
  }
}

/** An animation may be late by this much before the page goes on without its end. */
const GRACE = 500;
/** Taps that follow each other faster are one. */
const DOUBLE_TAP = 400;

function press(this: Node): void {
  ButtonTween.BtnTween(this);
}
