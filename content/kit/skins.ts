import { activityHallSkins } from './look/activityHall';
import { artistSkins } from './look/artists';
import { auctionSkins } from './look/auction';
import { avenueSkins } from './look/avenue';
import { awardWindowSkins } from './look/awardWindows';
import { battleSkins } from './look/battle';
import { businessSkins } from './look/business';
import { carSkins } from './look/cars';
import { catalogueSkins } from './look/catalogue';
import { celebrationSkins } from './look/celebrations';
import { ceremonySkins } from './look/ceremony';
import { courseSkins } from './look/courses';
import { creationSkins } from './look/creation';
import { departmentSkins } from './look/departments';
import { draftSkins } from './look/draft';
import { famousSongSkins } from './look/famousSongs';
import { festivalSkins } from './look/festival';
import { firstDaySkins } from './look/firstDays';
import { fundSkins } from './look/funds';
import { giftSkins } from './look/gifts';
import { gigSkins } from './look/gigs';
import { groupSkins } from './look/groups';
import { guideSkins } from './look/guide';
import { guildSkins } from './look/guild';
import { guildWarSkins } from './look/guildWars';
import { hudSkins } from './look/hud';
import { listingSkins } from './look/listing';
import { officeSkins } from './look/office';
import { overseasSkins } from './look/overseas';
import { pageSkins } from './look/pages';
import { paperSkins } from './look/papers';
import { phoneSkins } from './look/phone';
import { planeSkins } from './look/planes';
import { profileSkins } from './look/profile';
import { challengeSkins, provinceSkins } from './look/provinces';
import { publicitySkins } from './look/publicity';
import { publishingSkins } from './look/publishing';
import { recordingSkins } from './look/recording';
import { recruitmentSkins } from './look/recruitment';
import { sevenDaySkins } from './look/sevenDays';
import { signSkins } from './look/signs';
import type { Skin } from './look/skin';
import { socialSkins } from './look/social';
import { staffSkins } from './look/staff';
import { storeModeSkins } from './look/storeModes';
import { storeSkins } from './look/stores';
import { synthesizerSkins } from './look/synthesizer';
import { timedEventSkins } from './look/timedEvents';
import { tutorSkins } from './look/tutors';
import { venueSkins } from './look/venues';
import { wardrobeSkins } from './look/wardrobe';
import { widgetSkins } from './look/widgets';
import { wishSkins } from './look/wishes';
import { worldDraftSkins } from './look/worldDraft';

/** Every picture that is drawn here, by its path. */
export const skins: Record<string, Skin> = {
  ...widgetSkins,
  ...festivalSkins,
  ...signSkins,
  ...pageSkins,
  ...officeSkins,
  ...profileSkins,
  ...planeSkins,
  ...hudSkins,
  ...socialSkins,
  ...phoneSkins,
  ...guideSkins,
  ...groupSkins,
  ...guildSkins,
  ...celebrationSkins,
  ...guildWarSkins,
  ...artistSkins,
  ...courseSkins,
  ...wardrobeSkins,
  ...departmentSkins,
  ...paperSkins,
  ...staffSkins,
  ...auctionSkins,
  ...recordingSkins,
  ...recruitmentSkins,
  ...famousSongSkins,
  ...wishSkins,
  ...timedEventSkins,
  ...tutorSkins,
  ...publishingSkins,
  ...publicitySkins,
  ...overseasSkins,
  ...battleSkins,
  ...awardWindowSkins,
  ...ceremonySkins,
  ...creationSkins,
  ...draftSkins,
  ...venueSkins,
  ...worldDraftSkins,
  ...avenueSkins,
  ...carSkins,
  ...catalogueSkins,
  ...synthesizerSkins,
  ...businessSkins,
  ...gigSkins,
  ...firstDaySkins,
  ...sevenDaySkins,
  ...fundSkins,
  ...listingSkins,
  ...activityHallSkins,
  ...giftSkins,
  ...provinceSkins,
  ...storeSkins,
  ...storeModeSkins,
  ...challengeSkins,
};
