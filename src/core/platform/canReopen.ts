import { request } from '../../engine/net/request';
import { host } from '../../engine/platform/host';

/**
 * Whether the game would come if it was opened anew. Only that brings code which an update has taken away, or which
 * came damaged: the same page never gets it.
 */
export const canReopen = (): Promise<boolean> =>
  request(host.address, { cache: 'no-store' }).then(
    () => true,
    () => false,
  );
