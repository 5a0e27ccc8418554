import { ByteArray } from '../core/ByteArray';
import { HanlderStruct } from '../core/HanlderStruct';
import { loge } from '../core/log';
import { ObjectPool } from '../core/ObjectPool';

type Method = (...args: any[]) => unknown;

/**
 * The handlers of one opcode in the order of their registration. They may come and go while a message is on
 * its way: a new one still gets it, a removed one does not, and nobody is skipped.
 */
export class HandlerList {
  private readonly list: HanlderStruct[] = [];
  private walks = 0;

  add(caller: unknown, method: Method, args?: readonly unknown[]): void {
    const known = this.list.find((handler) => handler.caller === caller && handler.method === method);
    if (known && !known.dispose) return;
    // Removed and added again while a message is on its way: in its old place, or it would get the message
    // twice.
    const handler = known ?? ObjectPool.malloc(HanlderStruct);
    handler.dispose = false;
    handler.args = args;
    if (known) return;
    handler.caller = caller;
    handler.method = method;
    this.list.push(handler);
  }

  remove(caller: unknown, method: Method): void {
    for (const handler of this.list) {
      if (handler.caller === caller && handler.method === method) handler.dispose = true;
    }
    this.sweep();
  }

  /**
   * Gives the payload to every handler; one that returns true wants no more. A stream begins at the same
   * place for all.
   */
  run(opcode: number, payload: unknown): void {
    const start = payload instanceof ByteArray ? payload.position : 0;
    this.walks++;
    for (let i = 0; i < this.list.length; i++) {
      const handler = this.list[i];
      if (handler.dispose) continue;
      if (call(handler, opcode, payload)) handler.dispose = true;
      if (payload instanceof ByteArray) payload.position = start;
    }
    this.walks--;
    this.sweep();
  }

  /** Takes removed handlers out, once no message is on its way. */
  private sweep(): void {
    if (this.walks > 0) return;
    let kept = 0;
    for (const handler of this.list) {
      if (handler.dispose) ObjectPool.free(handler);
      else this.list[kept++] = handler;
    }
    this.list.length = kept;
  }
}

function call({ caller, method, args }: HanlderStruct, opcode: number, payload: unknown): boolean {
  try {
    return method?.call(caller, opcode, payload, ...(args ?? [])) === true;
  } catch (error) {
    loge('a handler failed for opcode', opcode, error);
    return false;
  }
}
