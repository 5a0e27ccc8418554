/*
 * Exports the page for a new title and adds its type to the shared `Pages` interface.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { PublicRelationTitleUpPage } from './PublicRelationTitleUpPage';

export const pages = { PublicRelationTitleUpPage };

declare module '../../../ui/registry/PageClass' {
  interface Pages extends PagesOf<typeof pages> {}
}
