/*
 * Gathers the page classes of trips in one object and adds their types to the shared `Pages`
 * interface by declaration merging.
 */
import type { PagesOf } from '../../../ui/registry/PageClass';
import { PublicRelationInvestPage } from './PublicRelationInvestPage';
import { PublicRelationMusicdayPage } from './PublicRelationMusicdayPage';
import { PublicRelationResultPage } from './PublicRelationResultPage';
import { PublicRelationStaffszPage } from './PublicRelationStaffszPage';
import { PublicRelationsFansAddPage } from './PublicRelationsFansAddPage';
import { PublicRelationTravelinvestPage } from './PublicRelationTravelinvestPage';
import { PublicRelationYrcxPage } from './PublicRelationYrcxPage';

export const pages = {
  PublicRelationTravelinvestPage,
  PublicRelationYrcxPage,
  PublicRelationInvestPage,
  PublicRelationMusicdayPage,
  PublicRelationStaffszPage,
  PublicRelationResultPage,
  PublicRelationsFansAddPage,
};

declare module '../../../ui/registry/PageClass' {
  // The member list comes from `typeof pages`, so a class added to the object above is typed here
  // without a second edit.
  interface Pages extends PagesOf<typeof pages> {}
}
