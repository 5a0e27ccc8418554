import type { MusicRecordData } from '../../../src/features/recording/data/MusicRecordData';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { MusicData } from '../../../src/objects/company/MusicData';
import { Talent } from '../../../src/objects/company/talents';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { SystemId } from '../../../src/ui/registry/SystemId';
import { hasArtist } from '../../game/artists';
import { count } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { found } from '../../game/found';
import { give } from '../../game/goods';
import { earnMore } from '../../game/income';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { pleaseFans } from '../activity/everyDay';
import { Scoop, shoot } from '../artists/targets';
import { enterRecord, todaySale } from '../competitions/award/entries';
import { listCover } from '../festival/chart';
import { listSong } from '../festival/recordings';
import { reportRecord } from '../papers/books';
import { valueRecord } from '../stocks/value';
import { talentAdd } from './bonuses';
import { isOpen } from './company';
import { freeShelf, isIn, recordingOf } from './current';
import { eruptionOf, OFFERS } from './offers';
import { takeSong } from './ownSongs';

const { MUSIC_STATE_RESULT, MUSIC_STATE_REST, RECORD_TYPE_QMKG, RECORD_TYPE_ZTDB } = PlayerData;
const STUDIO = 1;
/** A new best sale brings something in each minute from then on: one for so many copies. */
const SALE_PER_INCOME = 500;
/** What any song adds to the rhythm game's next one, by its quality. */
const ERUPTION = 10;
const WISHES = 12;
/** How much a record does for the fans. */
const FANS_POINTS = 40;
/** What a recording takes out of an artist. */
const TIRING = 10;
/** So much less with the silver card. */
const SILVER_CARD = 5;
/** What a night gives back. */
const NIGHT = 40;
const GOOD_SALE = MusicData.SALES_TYPE_DAMAI;

/** Adds experience, level by level; what is too much at the last one is lost. */
function grow(level: number, exp: number, neededAt: (level: number) => number | undefined): [number, number] {
  let [reached, left] = [level, exp];
  for (let needed = neededAt(reached); needed !== undefined && left >= needed; needed = neededAt(reached)) {
    if (neededAt(reached + 1) === undefined) return [reached, needed - 1];
    left -= needed;
    reached++;
  }
  return [reached, left];
}

/** The company knows the song better, and how well it can sell. */
function learnSong(player: Player, { id, total_sale, state, cpExp }: MusicRecordData): void {
  const { music } = player;
  const i = id - 1;
  takeSong(player, id);
  const [level, exp] = grow(
    music.GetMusicSkilledLv(i),
    music.GetMusicSkilledExp(i) + cpExp,
    (step) => TemplateStore.getShulianTempById(step)?.music,
  );
  music.SetMusicSkilledLv(i, level);
  music.SetMusicSkilledExp(i, exp);
  music.SetMusicMaxSale(i, Math.max(music.GetMusicMaxSale(i), total_sale));
  music.SetMusicMaxState(i, Math.max(music.GetMusicMaxState(i), state));
  music.SetMusicTotalSale(i, music.GetMusicTotalSale(i) + total_sale);
  music.SetMusicUse(i, Math.min(music.GetMusicUse(i) + 1, 255));
}

/** The company becomes better at a genre. */
export function practise({ data }: Player, genre: number, experience: number): void {
  const [level, exp] = grow(
    Math.max(data.GetRecordStyleLevel(genre - 1), 1),
    data.GetRecordStyleExp(genre - 1) + experience,
    (step) => TemplateStore.getAlbum_generTempById(step)?.exp,
  );
  data.SetRecordStyleLevel(genre - 1, level);
  data.SetRecordStyleExp(genre - 1, exp);
}

// Nobody begins without any idea of a genre, and a grown company has sung them all.
found(({ data }, isGrown) => {
  for (const { id } of TemplateStore.data.tb_record_genre) data.SetRecordStyleLevel(id - 1, isGrown ? 3 : 1);
});

function learnGenre(player: Player, { cpTemp, gener_exp }: MusicRecordData): void {
  const { data } = player;
  const [genre] = cpTemp!.label;
  practise(player, genre, gener_exp);
  // Twice in a row would bore everybody.
  if (data.GetRecordLimitGenre(0) === genre) return;
  data.SetRecordLimitGenre(1, data.GetRecordLimitGenre(0));
  data.SetRecordLimitGenre(0, genre);
}

/** Those who sang have more fans, and less energy: what is kept of it is how much they have spent. */
function thankArtists(player: Player, { posInfo, add_fans }: MusicRecordData): void {
  const { stars, data } = player;
  const saved = data.GetPlayerBit(PlayerData.BIT_BUY_YUE_KA1) ? SILVER_CARD : 0;
  const isTiring = isOpen(player, SystemId.SYS_TL);
  posInfo.forEach((id, place) => {
    if (!hasArtist(player, id)) return;
    stars.SetStarTotalFans(id - 1, stars.GetStarTotalFans(id - 1) + add_fans[2 * place + 1]);
    const rest = TemplateStore.getArtistTempById(id)!.physical;
    const effort = Math.round((TIRING - saved) * (1 - talentAdd([id], Talent.ENERGY) / 100));
    if (isTiring) stars.SetStarEnergy(id - 1, Math.min(stars.GetStarEnergy(id - 1) + effort, rest));
  });
}

everyDay(({ stars }) => {
  for (const { id } of TemplateStore.data.tb_artist)
    stars.SetStarEnergy(id - 1, Math.max(stars.GetStarEnergy(id - 1) - NIGHT, 0));
});

function countSale(player: Player, { id, total_sale, cpTemp }: MusicRecordData): void {
  const { data } = player;
  const best = data.GetHistoryMaxSale();
  data.SetTotalRecord(data.GetTotalRecord() + 1);
  data.SetWeekTotalRecord(Math.min(data.GetWeekTotalRecord() + 1, 255));
  data.SetRecordQualityCount(cpTemp!.quality, data.GetRecordQualityCount(cpTemp!.quality) + 1);
  data.SetTotalSale(data.GetTotalSale() + total_sale);
  data.SetWeekTotalSale(data.GetWeekTotalSale() + total_sale);
  data.SetSaleTarget(data.GetSaleTarget() + total_sale);
  data.SetSaleMaxTarget(Math.max(data.GetSaleMaxTarget(), data.GetSaleTarget()));
  if (total_sale <= best) return;
  data.SetHistoryMaxSale(total_sale);
  data.SetMaxMusicSaleId(id);
  earnMore(player, STUDIO, Math.floor((total_sale - best) / SALE_PER_INCOME));
}

/** The next song to play to comes nearer, or has been sung. A wish has come true. */
function countOffers(player: Player, { id, is_boom, cpTemp }: MusicRecordData): void {
  const { data } = player;
  const eruption = data.GetRecordEruptio();
  const needed = eruptionOf(player)?.boon ?? 0;
  data.SetRecordEruptio(is_boom ? Math.max(eruption - needed, 0) : eruption + ERUPTION * cpTemp!.quality);
  for (let i = 0; i < WISHES; i++) if (data.GetRecordWishList(i) === id) data.SetRecordWishCount(i, 1);
}

/** The record waits for its release, and maybe for a market abroad or a synthesis. */
function store(player: Player, recording: MusicRecordData): void {
  const { data } = player;
  const { id, name, state, total_sale: sale, goldState: gold_state, posInfo: star_list } = recording;
  const channels = TemplateStore.data.tb_faxing?.length ?? 1;
  const faxing_id = Math.min(Math.ceil(state / 2), channels);
  const record = {
    name,
    id,
    faxing_id,
    state,
    sale,
    gold_state,
    star_list,
    compound_info: [],
    events: [],
    icons: [],
    up_count: 0,
  };
  data.SetFaXingRecordBag(freeShelf(player), JSON.stringify(record));
  const hasMarket = isOpen(player, SystemId.SYS_HWFX) || isOpen(player, SystemId.SYS_HCQXZ);
  if (state >= GOOD_SALE && hasMarket)
    data.SetHwfxOrCphcData(JSON.stringify({ data: { music: { state, name } } }));
}

/** The record stands in the list of the contest that it was made for. */
function enterContest(player: Player, recording: MusicRecordData): void {
  const { data } = player;
  const { id, name, total_sale: sale } = recording;
  if (data.GetRecordType() === RECORD_TYPE_QMKG) {
    data.SetQuanMinKGeState(0);
    listSong(player, recording);
  }
  if (data.GetRecordType() === RECORD_TYPE_ZTDB) {
    data.SetZhuanJiDaBangState(0);
    listCover(player, { id, name, sale });
  }
}

on('record_result', (player) => {
  const { data } = player;
  // A mix may have taken the last place in the library meanwhile: the record waits for another.
  if (!isIn(player, MUSIC_STATE_RESULT) || freeShelf(player) < 0) return;
  const recording = recordingOf(player);
  learnSong(player, recording);
  learnGenre(player, recording);
  thankArtists(player, recording);
  countSale(player, recording);
  countOffers(player, recording);
  store(player, recording);
  enterContest(player, recording);
  reportRecord(player, recording.name, recording.total_sale, recording.state);
  if (recording.goldState === 1) count(player, 'gold');
  if (recording.state >= MusicData.SALES_TYPE_DAMAI) count(player, 'hit');
  give(player, recording.reward);
  // What the record was like is still told of: it goes with the next recording.
  for (let i = 0; i < OFFERS; i++) data.SetRecordRandomInfo(i, '');
  data.SetRecordingMusicId(0);
  data.SetRecordType(PlayerData.RECORD_TYPE_BASE);
  data.SetRecordMusicState(MUSIC_STATE_REST);
  const { id, name, total_sale, goldState: gold_state, reward } = recording;
  enterRecord(player, { id, name, sale: total_sale, gold_state, compound_info: [] });
  const fans = pleaseFans(player, FANS_POINTS);
  const value = valueRecord(player, recording);
  const dog_reward = shoot(player, Scoop.RECORD, recording.posInfo);
  const result = JSON.stringify({
    sale: todaySale(player),
    reward,
    ...fans,
    ...value,
    ...(dog_reward.length > 0 && { dog_reward }),
  });
  player.tell(OprateCode.OPRATE_RECORD, OprateCode.OPRATE_RECORD_RESULT, result);
});
