import type { Row } from '../../../src/templates/rows';
import { SystemId } from '../../../src/ui/registry/SystemId';
import { pick } from '../../game/luck';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { isOpen, vipOf } from './company';
import { isSecond } from './firstRecording';
import { ownsSong } from './ownSongs';

type Song = Row<'tb_changpian'>;

export const OFFERS = 8;
const WISHES = 12;
/** So many recordings bring one of the wishes for certain. */
const WISHED_RECORDINGS = 4;
/** How often songs of each quality come, from the first on. */
const FIRST_RANK = 2;
const CHANCES = [36, 30, 20, 10, 4, 0.4];

const songs = () => TemplateStore.data.tb_changpian.filter((song) => !song.compound);

/** The limit that a song for the rhythm game waits for, and its quality. */
export const eruptionOf = ({ data }: Player) => TemplateStore.getLz1_generTempById(data.GetCompanyScale());

/** Whoever has all songs of an album finds more of a quality. */
function albumsAdd(player: Player): number[] {
  const whole = TemplateStore.data.tb_album.filter(({ contain_record }) =>
    contain_record.every((song) => ownsSong(player, song)),
  );
  // [the quality as items have it, per cent]
  return CHANCES.map((_, i) =>
    whole.reduce(
      (sum, { collect_reward2: [quality, add] }) => (quality === i + FIRST_RANK ? sum + add : sum),
      0,
    ),
  );
}

/** A song out of many, where better ones are rarer. The music box brings more of them, and so do whole albums. */
function draw(player: Player, from: readonly Song[]): Song | undefined {
  const box = player.data.GetMusicBoxLevelId();
  const more: readonly number[] =
    (isOpen(player, SystemId.SYS_YYCZ) && TemplateStore.getYyh_lvTempById(box)?.up) || [];
  const albums = albumsAdd(player);
  const chances = CHANCES.map((chance, i) =>
    from.some(({ quality }) => quality === i + 1) ? chance + (more[i] ?? 0) + albums[i] : 0,
  );
  let left = Math.random() * chances.reduce((sum, chance) => sum + chance, 0);
  const quality =
    1 +
    chances.findIndex((chance) => {
      left -= chance;
      return left < 0;
    });
  return pick(from.filter((song) => song.quality === quality));
}

/** Genres that have just been sung: the player is told that they do not come. */
const tiredGenres = ({ data }: Player): number[] =>
  [0, 1].map((i) => data.GetRecordLimitGenre(i)).filter(Boolean);
function isFresh(player: Player): (song: Song) => boolean {
  const tired = tiredGenres(player);
  return ({ label }) => !tired.includes(label[0]);
}

/** The song that the company needs for its next success: one to play to, once it has worked for it. */
function rhythmSong(player: Player): Song | undefined {
  const row = eruptionOf(player);
  if (!row || !isOpen(player, SystemId.SYS_JZLZ) || player.data.GetRecordEruptio() < row.boon)
    return undefined;
  const fresh = songs().filter(isFresh(player));
  return pick(fresh.filter(({ is_boom, quality }) => is_boom && quality === row.boon_quality));
}

/** One of the wishes. Nobody is tired of a genre that he wishes for. */
function wishedSong(player: Player): Song | undefined {
  const { data } = player;
  if (data.GetRecordWishUseCount() > WISHED_RECORDINGS) return undefined;
  const open = Array.from({ length: WISHES }, (_, i) => i)
    .filter((i) => data.GetRecordWishCount(i) === 0)
    .flatMap((i) => TemplateStore.getChangpianTempById(data.GetRecordWishList(i)) ?? []);
  const wish = pick(open.filter(isFresh(player))) ?? pick(open);
  if (!wish || isFresh(player)(wish)) return wish;
  const rest = tiredGenres(player).filter((genre) => genre !== wish.label[0]);
  for (const i of [0, 1]) data.SetRecordLimitGenre(i, rest[i] ?? 0);
  return wish;
}

/**
 * Draws the songs that the studio offers, as many as the highest VIP level gets. Genres that have just been sung do
 * not come. With `certain` there is one of that quality.
 */
export function offerSongs(player: Player, certain = 0): void {
  const { data } = player;
  const most = Math.min(OFFERS, TemplateStore.data.tb_vip.at(-1)!.record_random_num);
  const wish = wishedSong(player);
  // The plainest songs have too few places for a success.
  const least = isSecond(player) ? 2 : 1;
  const fresh = songs()
    .filter(isFresh(player))
    .filter(({ is_boom, quality }) => !is_boom && quality >= least);
  const sure = certain ? pick(fresh.filter(({ quality }) => quality === certain)) : undefined;
  const offered = new Set([rhythmSong(player), wish, sure].filter((song) => song !== undefined));
  while (offered.size < most) {
    const song = draw(
      player,
      fresh.filter((one) => !offered.has(one)),
    );
    if (!song) break;
    offered.add(song);
  }
  const ids = [...offered].map(({ id }) => id);
  for (let i = 0; i < OFFERS; i++) data.SetRecordFixedId(i, ids[i] ?? 0);
}

/** Puts a wish among the songs that the studio offers already: in the place of the plainest that the player can take. */
export function offerWish(player: Player): void {
  const { data } = player;
  const wish = wishedSong(player);
  const ids = Array.from({ length: OFFERS }, (_, i) => data.GetRecordFixedId(i));
  const open = ids
    .slice(0, vipOf(player)?.record_random_num)
    .flatMap((id) => TemplateStore.getChangpianTempById(id) ?? []);
  const plainest = open.filter(({ is_boom }) => !is_boom).sort((a, b) => a.quality - b.quality)[0];
  if (!wish || !plainest || open.includes(wish)) return;
  // A place that only a higher VIP level opens may have it.
  const known = ids.indexOf(wish.id);
  if (known >= 0) data.SetRecordFixedId(known, plainest.id);
  data.SetRecordFixedId(ids.indexOf(plainest.id), wish.id);
}

/** From which new draw on a good song is certain, and how good. */
export function certainQuality(player: Player, draws: number): number {
  const [every, quality] = vipOf(player)?.minimum ?? [0, 0];
  return every && draws % every === 0 ? quality : 0;
}
