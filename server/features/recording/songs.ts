/*
 * Leads a player through recording a song from the studio's offers. Taking a disk opens the studio
 * and songs are drawn; they can be drawn anew for a price until brewing stores each one with a
 * score, and then one is chosen and handed to select. The music state in the player's data keeps
 * this order, as messages that come in another state are dropped. A separate list of wishes holds
 * songs to be sung again, and it is emptied every day along with the daily counts.
 */
import { readObject } from '../../../src/core/readJson';
import { priceOf } from '../../../src/features/recording/rules/priceOf';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { RecordQuality } from '../../../src/objects/qualities';
import { QuestType } from '../../../src/ui/registry/QuestType';
import { SystemId } from '../../../src/ui/registry/SystemId';
import { everyDay } from '../../game/everyDay';
import { pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { readIds } from '../../game/readList';
import { TemplateStore } from '../../game/tables';
import { isOpen, trainBoss, vipOf } from './company';
import { canBegin, clear, isIn, isName, select, studioScore } from './current';
import { isFirst, nextGuest, offerFirstSong } from './firstRecording';
import { certainQuality, OFFERS, offerSongs, offerWish } from './offers';
import { ownsSong } from './ownSongs';

const { MUSIC_STATE_BREW_RECORD, MUSIC_STATE_SELECT_MUSIC, RECORD_TYPE_BASE } = PlayerData;
/**
 * A song of quality 5 starts at 5 * 1000 = 5000, before record_brew adds what the studio brings.
 */
const SCORE_OF_QUALITY = 1000;
const WISHES = 12;

export function refuseName(player: Player): void {
  player.tell(OprateCode.OPRATE_RECORD, OprateCode.OPRATE_RECORD_NAME_FUCK_PINGBI);
}

/** The studio opens, and takes a disk. */
export function begin(player: Player, disks: number): boolean {
  // Both tests come before any change here, so false means that no disk was taken and the
  // recording in progress was not cleared.
  const { data } = player;
  if (!canBegin(player) || data.GetDisk() < disks) return false;
  data.SetDisk(data.GetDisk() - disks);
  clear(player);
  trainBoss(player);
  return true;
}

// The first recording leaves early: it gets its own offer, and neither the wish count nor the
// music state is set here.
on('record_ready', (player) => {
  if (!begin(player, 1)) return;
  player.data.SetRecordType(RECORD_TYPE_BASE);
  if (isFirst(player)) {
    offerFirstSong(player);
    return;
  }
  player.data.SetRecordWishUseCount(Math.min(player.data.GetRecordWishUseCount() + 1, 255));
  const quest = TemplateStore.getTaskTempById(player.data.GetZhuXianId());
  // Under a quest for gold, SR is asked for because takeGold refuses songs below it. Without a
  // quest it is 0.
  offerSongs(player, quest?.type === QuestType.GOLD ? RecordQuality.SR : 0);
  player.data.SetRecordMusicState(MUSIC_STATE_BREW_RECORD);
});

// The number of this draw, not of those before it, is held against the limit and sets the price.
// With qufeng_renovate at 2, draws 1 to 3 pass and the fourth is refused; without a VIP row there
// is one. The count moves on only once the price is paid.
on('record_random_style', (player) => {
  const { data } = player;
  const draws = data.GetRecordRefreshStyleCount() + 1;
  if (!isIn(player, MUSIC_STATE_BREW_RECORD) || draws > (vipOf(player)?.qufeng_renovate ?? 0) + 1) return;
  if (!pay(player, priceOf('buy_cp_reset', draws))) return;
  data.SetRecordRefreshStyleCount(draws);
  offerSongs(player, certainQuality(player, draws));
});

on('record_brew', (player) => {
  const { data } = player;
  if (!isIn(player, MUSIC_STATE_BREW_RECORD)) return;
  for (let i = 0; i < OFFERS; i++) {
    const song = TemplateStore.getChangpianTempById(data.GetRecordFixedId(i));
    if (!song) continue;
    const { id, name, quality } = song;
    const studio_score = SCORE_OF_QUALITY * quality + studioScore(player);
    data.SetRecordRandomInfo(i, JSON.stringify({ id, name, studio_score, guide_id: nextGuest(player) }));
  }
  // From here on drawing anew and brewing are both refused, so the stored scores and guests stay
  // as they are until the choice.
  data.SetRecordMusicState(MUSIC_STATE_SELECT_MUSIC);
});

/** A gold challenge is one of a few a day. */
function takeGold(player: Player, quality: number): boolean {
  // With gold_time at 3 and one more bought, counts 0 to 3 pass and 4 is refused. The count grows
  // only when every test has passed, so a refusal uses up nothing.
  const { data } = player;
  const { gold_time = 0 } = TemplateStore.getLz_configTempById(1) ?? {};
  const isLeft = data.GetRecordGoldCount() < gold_time + data.GetRecordGoldBuyCount();
  if (quality < RecordQuality.SR || !isLeft || !isOpen(player, SystemId.SYS_GOLD)) return false;
  data.SetRecordGoldCount(data.GetRecordGoldCount() + 1);
  return true;
}

// The index must lie below both the VIP allowance and OFFERS; without a VIP row the allowance is 0
// and nothing can be chosen. Type 0 is a plain recording and 1 a gold one. Only the name is taken
// from the message: song, score and guest come from the stored offer.
on('record_select_mucic', (player, { index, name, type }) => {
  const { data } = player;
  const usable = Math.min(vipOf(player)?.record_random_num ?? 0, OFFERS);
  if (!isIn(player, MUSIC_STATE_SELECT_MUSIC) || index >= usable || type > 1) return;
  const offer = readObject(data.GetRecordRandomInfo(index));
  const song = offer && TemplateStore.getChangpianTempById(offer.id);
  if (!song) return;
  // The name is tested before takeGold, so that a refused name does not cost a gold challenge.
  if (!isName(name)) refuseName(player);
  else if (type === 0 || takeGold(player, song.quality)) {
    const { studio_score, guide_id = 0 } = offer;
    select(player, { id: song.id, name, studio_score, gold_state: type ? 1 : 0, guide_id }, RECORD_TYPE_BASE);
  }
});

/** A song that others have chosen, for a contest. */
export const contestSong = (id: number, name: string) => ({
  id,
  name,
  studio_score: SCORE_OF_QUALITY * TemplateStore.getChangpianTempById(id)!.quality,
  gold_state: 0 as const,
  guide_id: 0,
});

const isWishable = (player: Player, id: number) => {
  const song = TemplateStore.getChangpianTempById(id);
  return !!song && song.quality >= RecordQuality.SR && !song.is_boom && ownsSong(player, id);
};

/** Songs of his own that the player wants to sing again: once a day, for the recordings that follow. */
on('record_wish', (player, { ids }) => {
  // A single filled place blocks a new list until the daily reset. A song named twice fails
  // because indexOf finds its first place: in [7, 7] the second 7 is at 1, but indexOf gives 0. An
  // empty list would pass that test, so its length is checked apart.
  const { data } = player;
  const wishes = readIds(ids);
  const isSaved = Array.from({ length: WISHES }, (_, i) => data.GetRecordWishList(i)).some(Boolean);
  const isValid = wishes.every((id, i) => wishes.indexOf(id) === i && isWishable(player, id));
  if (isSaved || !isValid || wishes.length === 0 || wishes.length > (vipOf(player)?.list ?? 0)) return;
  wishes.forEach((id, i) => {
    data.SetRecordWishList(i, id);
    data.SetRecordWishCount(i, 0);
  });
  // They are chosen while the studio shows its songs: this recording is the first that brings one.
  const isUnderWay = isIn(player, MUSIC_STATE_BREW_RECORD);
  // record_ready adds one before it offers songs, so 0 becomes 1 with the next recording. One that
  // is under way has passed that step already and has to start at 1.
  data.SetRecordWishUseCount(isUnderWay ? 1 : 0);
  if (isUnderWay) offerWish(player);
});

// All places are emptied, however many were filled, since record_wish looks through every one of
// them to see whether a list is saved.
everyDay(({ data }) => {
  data.SetRecordRefreshStyleCount(0);
  data.SetRecordGoldCount(0);
  data.SetRecordGoldBuyCount(0);
  data.SetBorrowStarCount(0);
  for (let i = 0; i < WISHES; i++) {
    data.SetRecordWishList(i, 0);
    data.SetRecordWishCount(i, 0);
  }
});
