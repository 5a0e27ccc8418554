import { EngineEvent } from '../events/EngineEvent';
import { EventDispatcher } from '../events/EventDispatcher';
import { request } from './request';

/**
 * One HTTP request at a time. Fires `COMPLETE` with the answer, or `ERROR` with a text that says what went wrong:
 * also when JSON was asked for and something else came.
 */
export class HttpRequest extends EventDispatcher {
  private stop: AbortController | undefined;

  /** Sends form text, as "a=1&b=2", with "post". A request still under way is dropped without an event. */
  async send(
    address: string,
    form = '',
    method: 'get' | 'post' = 'get',
    type: 'text' | 'json' = 'text',
  ): Promise<void> {
    this.abort();
    this.stop = new AbortController();
    const { signal } = this.stop;
    let event: string = EngineEvent.COMPLETE;
    let data: unknown;
    try {
      const answer = await request(address, {
        method,
        signal,
        ...(method === 'post' && {
          body: form,
          headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
        }),
      });
      data = await answer[type]();
    } catch (error) {
      event = EngineEvent.ERROR;
      data = String(error instanceof Error ? error.message : error);
    }
    // A list as an answer is one argument, not many.
    if (!signal.aborted) this.event(event, [data]);
  }

  abort(): void {
    this.stop?.abort();
  }
}
