import type { PagesOf } from '../../../ui/registry/PageClass';
import { PublicRelationsFansAddPage } from './PublicRelationsFansAddPage';

export const pages = { PublicRelationsFansAddPage };

declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
