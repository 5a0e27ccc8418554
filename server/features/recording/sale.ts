import { itemIds } from '../../../content/tables/ids';
import { PrestigeEffect } from '../../../src/features/artists/clubs';
import type { MusicRecordData } from '../../../src/features/recording/data/MusicRecordData';
import { stageOf } from '../../../src/features/recording/data/RecordStageSlot';
import { getScoreIDByScore, saleSteps } from '../../../src/features/recording/rules/formulas';
import { releasePrice } from '../../../src/features/recording/rules/releasePrice';
import { StarEffectCalculator, TypeEffect } from '../../../src/features/recording/rules/StarEffectCalculator';
import { Strength, strengthOf } from '../../../src/features/song_creation/adaptation/stars';
import { PolicyKind } from '../../../src/objects/company/policyKinds';
import { Help } from '../../../src/objects/company/scaleHelp';
import { Talent } from '../../../src/objects/company/talents';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import type { Row } from '../../../src/templates/rows';
import { SystemId } from '../../../src/ui/registry/SystemId';
import { helpOf } from '../../game/ability';
import { hasArtist } from '../../game/artists';
import { countOf, pay } from '../../game/goods';
import { shuffled } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { readIds } from '../../game/readList';
import { TemplateStore } from '../../game/tables';
import { clubAdd } from '../careers/clubs';
import { prestigeFactor } from '../careers/titles';
import { recordBonus } from '../stocks/value';
import { newFans, talentAdd } from './bonuses';
import { companyOf, isOpen, policyAdd, starOf } from './company';
import { isIn, recordingOf, starsOf, tell } from './current';
import { FIRST_DAY, judge } from './score';

const {
  MUSIC_STATE_START,
  MUSIC_STATE_MEDIA,
  MUSIC_STATE_SELECT_HOUSE,
  MUSIC_STATE_RESULT,
  RECORD_TYPE_QMKG,
} = PlayerData;
/** What policies add to. */
const FIRST_PLAN = 1;
const FESTIVAL = 1;
/** The most titles that a record wins, by the plan for its presale. */
const MOST_TITLES = [1, 2, 4];
/** By how many per cent each venue raises the sales. */
const VENUE_ADD = [5, 15, 30];
/** So many who buy a record become fans of those who sing it, in per cent. */
const NEW_FANS = 2;

const paysFor = (player: Player, offers: Parameters<typeof releasePrice>[0]): boolean =>
  pay(
    player,
    releasePrice(offers, {
      vip: player.data.GetVip(),
      policyAdd: (kind) => policyAdd(player, kind),
      countOf: (item) => countOf(player, item),
    }),
  );

/** A plan for the presale that the player may choose. */
function mediaOf({ data }: Player, id: number): Row<'tb_lz_meiti'> | undefined {
  const plan = TemplateStore.getLz_meitiTempById(id);
  return plan && data.GetCompanyLv() >= plan.open ? plan : undefined;
}

/** A venue that the player may choose. There is only one as long as he does not choose himself. */
function venueOf(player: Player, id: number): Row<'tb_fans_venue'> | undefined {
  const venue = TemplateStore.getFans_venueTempById(id);
  const { data } = player;
  if (!venue || (id !== FIRST_PLAN && !isOpen(player, SystemId.SYS_BUILD_SELECT))) return undefined;
  return data.GetVip() >= venue.limit && data.GetCompanyLv() >= venue.show ? venue : undefined;
}

/** The titles that a record wins before it comes out: good ones for good records. */
function drawTitles(grade: number, plan: number): number[] {
  const titles = TemplateStore.data.tb_title.filter(
    ({ quality }) => quality <= grade && quality >= grade - 2,
  );
  const count = Math.min(
    Math.round(Math.random() * MOST_TITLES[plan - 1] + (grade - 1) / 5),
    MOST_TITLES[plan - 1],
  );
  return shuffled(titles)
    .slice(0, count)
    .map(({ id }) => id);
}

/** What the mix of those who sing adds to the presale. */
function mixAdd(player: Player): number {
  const { id, goldState } = recordingOf(player);
  const slots = stageOf(id, goldState === 1);
  for (const slot of slots) slot.star = starOf(player, starsOf(player)[slot.index] ?? 0);
  return StarEffectCalculator.getStarTypeEffect(TypeEffect.PRESALE, slots, companyOf(player));
}

/** Sells a record on its first day. */
function presell(player: Player, { id, sales_add }: Row<'tb_lz_meiti'>): void {
  const { first_base_sale, state } = recordingOf(player);
  const add_labels = drawTitles(state, id);
  const titles = add_labels.reduce(
    (sum, title) => sum + TemplateStore.getTitleTempById(title)!.premiere_present,
    0,
  );
  const more = sales_add + titles + policyAdd(player, PolicyKind.FIRST_SALE) + mixAdd(player);
  const first_sale = Math.round(first_base_sale * (1 + more / 100));
  tell(player, { client_media: [id], add_labels, first_sale });
}

/** Whatever sells like a better record is one, up to what its kind can reach. */
function gradeOfSale(player: Player, recording: MusicRecordData, sale: number): number {
  const isGold = recording.goldState === 1;
  const steps = saleSteps(player.data.GetCompanyScale(), isGold);
  const best = getScoreIDByScore(Infinity, isGold, recording.getRecordType(), companyOf(player));
  return Math.min(steps.filter((step) => sale >= step).length, best);
}

/** Sells it to everybody else, and says what it will bring. */
function sell(player: Player, venue: Row<'tb_fans_venue'>): void {
  const { data, stars } = player;
  const recording = recordingOf(player);
  const { first_sale, first_base_sale, posInfo, cpTemp } = recording;
  const artists = posInfo.filter((id) => hasArtist(player, id));
  const { copies, turnout } = clubAdd(player, artists);
  const rest = Math.round(first_base_sale * (1 / FIRST_DAY - 1) * (1 + turnout / 100)) + copies;
  const build_sale = Math.round((rest * VENUE_ADD[venue.id - 1]) / 100);
  const total_sale = first_sale + rest + build_sale;
  const state = Math.max(recording.state, gradeOfSale(player, recording, total_sale));
  // What the song has become better at since it was adapted.
  const better = (strength: number) =>
    1 + strengthOf(cpTemp!, player.music.GetMusicStar(cpTemp!.id - 1), strength) / 100;
  const likers =
    (total_sale * NEW_FANS * better(Strength.FANS) * (1 + helpOf(player, Help.FANS) / 100)) / 100;
  const fansOf = (id: number) =>
    (likers / artists.length) *
    prestigeFactor(player, id, PrestigeEffect.RELEASES) *
    (1 + talentAdd([id], Talent.FANS) / 100);
  const add_fans = posInfo.flatMap((id) =>
    artists.includes(id) ? [stars.GetStarTotalFans(id - 1), newFans(player, id, fansOf(id))] : [0, 0],
  );
  const jifen = 10 + 5 * (data.GetCompanyScale() + state);
  const show_reward = [
    itemIds.points,
    jifen,
    itemIds.banknote,
    Math.round(
      0.3 *
        total_sale *
        better(Strength.INCOME) *
        (1 + recordBonus(player)) *
        (1 + talentAdd(artists, Talent.INCOME) / 100),
    ),
    itemIds.coin,
    Math.round(0.12 * total_sale),
    ...(state > 3 ? [itemIds.recordTicket, 2 * (state - 3)] : []),
  ];
  const gener_exp = Math.round(5 * (state + cpTemp!.quality) * better(Strength.PRACTICE));
  tell(player, { fans_id: venue.id, state, build_sale, total_sale, add_fans, jifen, show_reward, gener_exp });
  data.SetRecordMusicState(MUSIC_STATE_RESULT);
}

on('record_start', (player, { opt_data, type, mt_id, cg_id }) => {
  const { data } = player;
  if (!isIn(player, MUSIC_STATE_START)) return;
  if (type !== FESTIVAL) {
    tell(player, judge(player, opt_data));
    data.SetRecordMusicState(MUSIC_STATE_MEDIA);
    return;
  }
  // Whoever is in a hurry at the festival has chosen everything at once: there the level of the company does not count.
  const plan = TemplateStore.getLz_meitiTempById(mt_id);
  const venue = TemplateStore.getFans_venueTempById(cg_id);
  if (data.GetRecordType() !== RECORD_TYPE_QMKG || !plan || !venue || data.GetVip() < venue.limit) return;
  if (!paysFor(player, { media: plan, venue })) return;
  tell(player, judge(player, opt_data));
  presell(player, plan);
  sell(player, venue);
});

on('record_media', (player, { ids }) => {
  const [id = 0] = readIds(ids);
  const plan = mediaOf(player, id);
  if (!isIn(player, MUSIC_STATE_MEDIA) || !plan || !paysFor(player, { media: plan })) return;
  presell(player, plan);
  player.data.SetRecordMusicState(MUSIC_STATE_SELECT_HOUSE);
});

on('record_select_house', (player, { fans_id }) => {
  const venue = venueOf(player, fans_id);
  if (!isIn(player, MUSIC_STATE_SELECT_HOUSE) || !venue || !paysFor(player, { venue })) return;
  sell(player, venue);
});
