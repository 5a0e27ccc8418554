/*
 * Works out what the own line of a ranking shows, by the type of the ranking. Some rankings use
 * the player's present values, some use the server's answer, and some fall back from the answer to
 * the best thing the player owns. An undefined standing means there is nothing to show.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { SharedDefs } from '../../../objects/SharedDefs';
import { GUILDS, type RankEntry } from './boards';

/** What the server tells the player about himself. */
export interface OwnAnswer extends Partial<RankEntry> {
  readonly my_rank: number;
  readonly my_val: number;
}

/** A value, and whoever or whatever it belongs to. */
export type Standing = Partial<RankEntry> & { readonly val: number };

/**
 * A value of 0 counts as no standing. Otherwise `my_val` takes the place of `val`, and the other
 * fields of the answer stay.
 */
const ranked = (answer: OwnAnswer): Standing | undefined =>
  answer.my_val > 0 ? { ...answer, val: answer.my_val } : undefined;

function bestRecord(): Standing | undefined {
  const music_id = app.player.GetMaxMusicSaleId();
  const { musicRecordMgr } = app;
  if (!music_id) return undefined;
  const music_star = musicRecordMgr.getRecordById(music_id)?.starLv;
  // The sale is looked up by the id less one, the record by the id itself: for id 5 the calls get
  // 4 and 5.
  return { music_id, music_star, val: musicRecordMgr.GetMusicMaxSale(music_id - 1) ?? 0 };
}

function bestArtist(): Standing | undefined {
  // The manager hands out the order as text, which `readList` turns into ids; the first is the
  // strongest, and an empty list gives id 0.
  const [star_id = 0] = readList<number>(app.starMgr.getStarSortByForce(1));
  const star = app.starMgr.getStarById(star_id);
  return star ? { star_id, star_name: star.starName, val: star.starForce } : undefined;
}

function bestTutor(): Standing | undefined {
  const [tutor] = app.tutorMgr.sortTutorCompany;
  // With no tutor at all this is undefined, and nothing is shown.
  return tutor && { tutor_id: tutor.id, tutor_name: tutor.name, val: tutor.force };
}

/** By the type of the ranking. Companies that are not ranked have something to show as well. */
const standings: Readonly<Record<number, (answer: OwnAnswer) => Standing | undefined>> = {
  [SharedDefs.RANK_TYPE_QYXL_ZS]: () => ({ val: app.player.GetBanknoteBenefit() }),
  // Read from the player and not from the answer, so the line shows the strength of this moment
  // even if the ranking still counts an older one.
  [SharedDefs.RANK_TYPE_NLPH_ZS]: () => ({ val: app.player.GetForce() }),
  [SharedDefs.RANK_TYPE_CXJQ_ZS]: bestRecord,
  // Only a missing `force` falls back to the player's; a lineup of strength 0 is shown as 0.
  [SharedDefs.RANK_TYPE_DRAFT]: ({ force }) => ({ val: force ?? app.player.GetForce() }),
  [SharedDefs.RANK_TYPE_ZQYR_ZS]: (answer) => ranked(answer) ?? bestArtist(),
  [SharedDefs.RANK_TYPE_ZJDS_ZS]: (answer) => ranked(answer) ?? bestTutor(),
  [GUILDS]: ranked,
  [SharedDefs.RANK_TYPE_FS_ZS]: ranked,
  // Here 0 falls back as well: somebody without a ranked value sees the stage the player data
  // tells.
  [SharedDefs.RANK_TYPE_XG101_ZS]: ({ my_val }) => ({ val: my_val || app.player.GetAosId() }),
};

export const ownStanding = (type: number, answer: OwnAnswer): Standing | undefined =>
  standings[type]?.(answer);
