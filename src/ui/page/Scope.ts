import { app } from '../../core/base/app';
import { EngineEvent, type EventDispatcher, isNode, type Node, timer, tween } from '../../engine';
import type { MessageName, MessageRecord, Opcode } from '../../net/protocol/codec';
import type { BinLogObject } from '../../objects/sync/BinLogObject';
import type { BinLogStru } from '../../objects/sync/BinLogStru';
import { ButtonTween } from './tools/ButtonTween';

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
    source: EventDispatcher | Node,
    event: string,
    method: (this: Owner, ...args: any[]) => unknown,
  ): void {
    const { owner } = this;
    if (isNode(source)) {
      source.listen(event, owner, method);
      this.add(() => source.unlisten(event, owner, method));
    } else {
      source.on(event, owner, method);
      this.add(() => source.off(event, owner, method));
    }
  }

  /** A number of a replicated object, as `PlayerData.PLAYERDATA_INT_DIAMOND`. */
  watch(object: BinLogObject, slot: number, method: (this: Owner, change: BinLogStru) => unknown): void {
    object.AddListen(slot, this.owner, method);
    this.add(() => object.removeListene(slot, this.owner, method));
  }

  watchText(object: BinLogObject, slot: number, method: (this: Owner, change: BinLogStru) => unknown): void {
    object.AddListenString(slot, this.owner, method);
    this.add(() => object.removeListeneString(slot, this.owner, method));
  }

  /** Several numbers: the method runs once for an update of any of them. */
  watchRange<T extends BinLogObject>(
    object: T,
    from: number,
    to: number,
    method: (this: Owner, object: T) => unknown,
  ): void {
    object.AddListensSeq(from, to, this.owner, method);
    this.add(() => object.removeListenesSeq(from, to, this.owner, method));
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

function press(this: Node): void {
  ButtonTween.BtnTween(this);
}
