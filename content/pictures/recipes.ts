/*
 * Joins the recipes of all picture modules into one list in which the order decides. Two kinds of
 * entry are made here first: lists whose patterns are narrowed to a folder, and a single recipe
 * that covers all skins of the kit. When patterns overlap, the earlier list wins, so a new list
 * belongs before any broader one that would also take its paths.
 */
import { drawSkin } from '../kit/skinSvg';
import { skins } from '../kit/skins';
import { areaRecipes } from './areas';
import { avenueRecipes } from './avenue';
import { bandRecipes } from './bands';
import { collectionRecipes } from './collections';
import { commonRecipes } from './common';
import { contestRecipes } from './contests';
import { effectRecipes } from './effects';
import { faceRecipes } from './faces';
import { famousSongRecipes } from './famousSongs';
import { fanClubRecipes } from './fanClubs';
import { figureRecipes } from './figures';
import { firstWeekRecipes } from './firstWeeks';
import { fundRecipes } from './funds';
import { giftRecipes } from './gifts';
import { gigRecipes } from './gigs';
import { guildRecipes } from './guild';
import { iconRecipes } from './icons';
import { interfaceRecipes } from './interface';
import { listingRecipes } from './listing';
import { loginRecipes } from './login';
import { mapRecipes } from './map';
import { musicRecipes } from './music';
import { openingRecipes } from './opening';
import { overseasRecipes } from './overseas';
import { photoRecipes } from './photos';
import { placeRecipes } from './places';
import { flightRecipes } from './planes';
import { postRecipes } from './posts';
import { provinceRecipes } from './provinces';
import { quizRecipes } from './quizShow';
import { racingRecipes } from './racing';
import type { Recipe } from './recipe';
import { recordingRecipes } from './recording';
import { recruitmentRecipes } from './recruitment';
import { galleryRecipes } from './shootingGallery';
import { showroomRecipes } from './showroom';
import { songwritingRecipes } from './songwriting';
import { stockRecipes } from './stockMarket';
import { storeStreetRecipes } from './storeStreet';
import { storeRecipes } from './stores';
import { storyRecipes } from './story';
import { strategyRecipes } from './strategyGame';
import { synthesizerRecipes } from './synthesizer';
import { timedEventRecipes } from './timedEvents';
import { venueRecipes } from './venues';

/**
 * The lookahead tests the folder at the start of the path, and the lazy part then moves on to
 * where the recipe's own pattern fits. With the folder `^ui\/icon\/`, a pattern `gold\.png$` takes
 * ui/icon/a/gold.png but not ui/map/gold.png. The added groups capture nothing, so the numbers of
 * the recipe's groups stay the same as long as the folder has no capturing group; `match[0]` now
 * begins at the start of the path. Only the source is carried over, not the flags.
 */
const within = (folder: RegExp, list: Recipe[]): Recipe[] =>
  list.map((recipe) => ({
    ...recipe,
    pattern: new RegExp(`(?=${folder.source}).*?(?:${recipe.pattern.source})`),
  }));

/** The skins of the kit, whose table also says how large they are. */
const kitSkins: Recipe[] = [
  {
    pattern: new RegExp(`^(?:${Object.keys(skins).join('|').replace(/[.$]/g, '\\$&')})$`),
    // The pattern is made of the table's keys and anchored at both ends, so the whole match is
    // itself a key and the lookup finds its entry. Dots and dollar signs are escaped after the
    // keys are joined, which leaves the bars between them working.
    size: ([path]) => skins[path].size,
    draw: ({ path }) => drawSkin(skins[path]),
    rigid: true,
  },
];

/** The first pattern that matches a path draws its picture. */
export const recipes: Recipe[] = [
  ...recordingRecipes,
  ...overseasRecipes,
  ...synthesizerRecipes,
  ...songwritingRecipes,
  ...collectionRecipes,
  ...recruitmentRecipes,
  ...famousSongRecipes,
  ...bandRecipes,
  ...gigRecipes,
  ...fanClubRecipes,
  ...contestRecipes,
  ...venueRecipes,
  ...avenueRecipes,
  ...fundRecipes,
  ...giftRecipes,
  ...timedEventRecipes,
  ...firstWeekRecipes,
  ...provinceRecipes,
  ...stockRecipes,
  ...listingRecipes,
  ...storeRecipes,
  ...storeStreetRecipes,
  ...strategyRecipes,
  ...guildRecipes,
  ...racingRecipes,
  ...showroomRecipes,
  ...flightRecipes,
  ...galleryRecipes,
  ...quizRecipes,
  ...placeRecipes,
  ...kitSkins,
  ...musicRecipes,
  ...openingRecipes,
  ...storyRecipes,
  ...photoRecipes,
  ...postRecipes,
  ...within(/^ui\/icon\//, iconRecipes),
  ...within(/^ui\/(?:denglu|tongyong)\//, loginRecipes),
  ...faceRecipes,
  ...figureRecipes,
  ...areaRecipes,
  ...effectRecipes,
  ...mapRecipes,
  ...commonRecipes,
  ...interfaceRecipes,
];
