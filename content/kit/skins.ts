import { artistSkins } from './look/artists';
import { auctionSkins } from './look/auction';
import { battleSkins } from './look/battle';
import { businessSkins } from './look/business';
import { catalogueSkins } from './look/catalogue';
import { courseSkins } from './look/courses';
import { creationSkins } from './look/creation';
import { departmentSkins } from './look/departments';
import { fundSkins } from './look/funds';
import { giftSkins } from './look/gifts';
import { gigSkins } from './look/gigs';
import { groupSkins } from './look/groups';
import { guideSkins } from './look/guide';
import { hudSkins } from './look/hud';
import { officeSkins } from './look/office';
import { overseasSkins } from './look/overseas';
import { pageSkins } from './look/pages';
import { paperSkins } from './look/papers';
import { phoneSkins } from './look/phone';
import { profileSkins } from './look/profile';
import { publicitySkins } from './look/publicity';
import { publishingSkins } from './look/publishing';
import { recordingSkins } from './look/recording';
import { recruitmentSkins } from './look/recruitment';
import { signSkins } from './look/signs';
import type { Skin } from './look/skin';
import { socialSkins } from './look/social';
import { staffSkins } from './look/staff';
import { synthesizerSkins } from './look/synthesizer';
import { tutorSkins } from './look/tutors';
import { wardrobeSkins } from './look/wardrobe';
import { widgetSkins } from './look/widgets';

/** Every picture that is drawn here, by its path. */
export const skins: Record<string, Skin> = {
  ...widgetSkins,
  ...signSkins,
  ...pageSkins,
  ...officeSkins,
  ...profileSkins,
  ...hudSkins,
  ...socialSkins,
  ...phoneSkins,
  ...guideSkins,
  ...groupSkins,
  ...artistSkins,
  ...courseSkins,
  ...wardrobeSkins,
  ...departmentSkins,
  ...paperSkins,
  ...staffSkins,
  ...auctionSkins,
  ...recordingSkins,
  ...recruitmentSkins,
  ...tutorSkins,
  ...publishingSkins,
  ...publicitySkins,
  ...overseasSkins,
  ...battleSkins,
  ...creationSkins,
  ...catalogueSkins,
  ...synthesizerSkins,
  ...businessSkins,
  ...gigSkins,
  ...fundSkins,
  ...giftSkins,
};
