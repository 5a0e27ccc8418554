import { app } from '../../../core/app';
import { PageId } from '../../../ui/registry/PageId';
import type { ComposeInfo } from './synthesis';

/** Opens the page on which a mix goes on: first it is sung, and then the wheel turns. */
export function goOnWith({ star_list }: ComposeInfo): void {
  app.uiRoot.general.open<number>(star_list ? PageId.COMPOSE_HY_PAGE : PageId.COMPOSE_SEL_STAR_PAGE);
}
