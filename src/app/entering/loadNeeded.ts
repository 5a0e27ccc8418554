import { loge } from '../../core/log';
import { canReopen } from '../../core/platform/canReopen';
import { Handler, loader, type ResourceType } from '../../engine';
import { askRetry } from './askRetry';

const load = <T>(address: string, type?: ResourceType) =>
  new Promise<T | undefined>((resolve) => loader.load(address, Handler.create(null, resolve), null, type));

/**
 * Loads a file without which nothing goes on. When it does not come, or `read` throws for what came, the player reads
 * `complaint` and can try again.
 */
export async function loadNeeded<T, Result>(
  address: string,
  type: ResourceType,
  read: (data: T) => Result,
  complaint: string,
): Promise<Result> {
  for (let isAgain = false; ; isAgain = true) {
    const data = await load<T>(address, type);
    try {
      if (data === undefined) throw new Error('the file has not come');
      return read(data);
    } catch (error) {
      loge('cannot use', address, error);
    } finally {
      loader.clearRes(address);
    }
    await askRetry(complaint);
    if (isAgain && type === 'code' && (await canReopen())) location.reload();
  }
}

/** Loads files that stay loaded; those that do not come can be asked for again. */
export async function loadKept(addresses: readonly string[], complaint: string): Promise<void> {
  for (;;) {
    const files = await Promise.all(addresses.map((address) => load(address)));
    if (!files.includes(undefined)) return;
    await askRetry(complaint);
  }
}
