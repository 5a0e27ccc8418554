/*
 * Keeps a player's day at the festival. Asking for the festival's data joins him and draws five
 * rivals, who stay in memory; after that he may choose an artist, and a full list of songs earns a
 * chest. When the day changes, his sales are ranked against the rivals' and the result is stored
 * as a text, then the day's data is cleared. While that text is not fetched, he cannot join again.
 */
import { readObject } from '../../../src/core/readJson';
import type { Member } from '../../../src/features/festival/festivalDay';
import { SONGS } from '../../../src/features/festival/rules';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { rowOfLevel } from '../../../src/templates/rowOfLevel';
import { hasArtist } from '../../game/artists';
import { everyDay } from '../../game/everyDay';
import { give, reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { postChests } from '../../game/post';
import { robot } from '../../game/rankings';
import { TemplateStore } from '../../game/tables';
import { Scoop, shoot } from '../artists/targets';
import { firstScore, theme } from './themes';

declare module '../../game/Player' {
  interface Memory {
    /** The companies that the player meets at the festival today. */
    rivals: Member[];
  }
}

const {
  BIT_IS_QUANMIN_K_GE: JOINED,
  BIT_IS_QUANMIN_K_GE_STAR: CHOSEN,
  BIT_IS_K_GE_COUNT: REWARDED,
} = PlayerData;
/** Where a row of sales, from bad to great, has a good one. */
const GOOD = 2;
/** What each rival sells in a day, beside a good sale, and how able he is beside the player. */
const rivals = [
  [2.8, 1.2],
  [2.1, 1.1],
  [1.4, 1],
  [0.8, 0.9],
  [0.4, 0.8],
] as const;
const songs = Array.from({ length: SONGS }, (_, i) => i);

/** Companies about as good as the player's, others each day. */
function meet({ data }: Player): Member[] {
  // The base for the rivals' sales is the good sale at the company's present scale, which must
  // have a row in the table.
  const goodSale = TemplateStore.getLz2_guochangTempById(data.GetCompanyScale())!.record_base_sale[GOOD];
  const seed = Math.floor(Math.random() * 1000);
  const district = Math.max(data.GetJieQu(), 1);
  // With a good sale of 1000 the first rival sells between 2520 and 3080. The first two come from
  // the player's district, the others from one below, but never below 1. Ability is measured from
  // at least 1000: a force of 500 gives the first rival 1200.
  return rivals.map(([sales, ability], i) => ({
    ...robot(seed, i),
    sale: Math.round(goodSale * sales * (0.9 + 0.2 * Math.random())),
    jiequ: Math.max(district + (i < 2 ? 0 : -1), 1),
    force: Math.round(Math.max(data.GetForce(), 1000) * ability),
    vip: (seed + i) % 6,
  }));
}

/**
 * Built anew for each answer, so the player's sales grow in the list while those of the rivals
 * stay as they were drawn.
 */
const self = ({ id, data }: Player): Member => ({
  guid: `${id}`,
  name: data.GetName(),
  head: data.GetHead(),
  sale: data.GetQuanMinKGeSale(),
  jiequ: data.GetJieQu(),
  force: data.GetForce(),
  vip: data.GetVip(),
});

on('quanming_k_ge_data', (player) => {
  const { data, memory } = player;
  if (!data.GetPlayerBit(JOINED)) {
    // Yesterday's reward comes first, or it would be lost.
    if (data.GetQuanMinKGeRewardInfo()) return;
    // Drawn once, on joining; another look during the day shows the same rivals.
    memory.rivals = meet(player);
    data.SetPlayerBit(JOINED, true);
  }
  const { id: zhuti, song: music } = theme();
  const music_score = music.map((song) => firstScore(player, song));
  const player_info = [...(memory.rivals ?? []), self(player)];
  player.update();
  player.send('quanming_k_ge_data', JSON.stringify({ player_info, music, music_score, zhuti }));
});

// An artist has to belong both to the theme and to the company. 0 goes without one, and like any
// accepted choice it cannot be changed that day.
on('quanming_k_ge_star', (player, { star_id: artist }) => {
  const { data } = player;
  const isInvited = theme().star.includes(artist) && hasArtist(player, artist);
  if (!data.GetPlayerBit(JOINED) || data.GetPlayerBit(CHOSEN) || (artist !== 0 && !isInvited)) return;
  data.SetQuanMinKGeStarId(artist);
  data.SetPlayerBit(CHOSEN, true);
});

/** The chest for all songs of the day, if it is there and not opened yet. */
const chestsOf = ({ data }: Player): (readonly number[])[] =>
  !data.GetPlayerBit(REWARDED) && songs.every((i) => data.GetQuanMinKGeInfo(i))
    ? [rowOfLevel(TemplateStore.data.tb_box_award, data.GetCompanyLv())!.award]
    : [];

on('quanming_k_ge_count_award', (player) => {
  const [chest] = chestsOf(player);
  if (!chest) return;
  // Marks the chest as opened; otherwise it could be fetched again, and would also be posted at
  // the change of day.
  player.data.SetPlayerBit(REWARDED, true);
  reward(player, chest);
});

on('quanming_k_ge_award', (player) => {
  const { data } = player;
  const text = data.GetQuanMinKGeRewardInfo();
  const won = readObject(text);
  if (!won) return;
  // The stored text is what stops the player from joining, so emptying it opens the next festival
  // and prevents a second payment. The answer still needs the old text, which was read before.
  data.SetQuanMinKGeRewardInfo('');
  give(player, won.reward);
  shoot(player, Scoop.FESTIVAL);
  player.tell(OprateCode.OPRATE_MUSIC_FESTIVAL, OprateCode.OPRATE_MUSIC_FESTIVAL_AWARD, text);
});

/** What the place in his group has brought a player who has sold something. */
function judge(player: Player): void {
  const { data, memory } = player;
  const sale = data.GetQuanMinKGeSale();
  if (!data.GetPlayerBit(JOINED) || sale <= 0) return;
  // Only rivals who sold more stand above him, so he wins a tie. Against 80, 60, 50, 20 and 10, a
  // sale of 50 is third.
  const rank = 1 + (memory.rivals ?? []).filter((rival) => rival.sale > sale).length;
  const { award1, award2, award3, award4 } = rowOfLevel(
    TemplateStore.data.tb_folk_rankaward,
    player.data.GetCompanyLv(),
  )!;
  // Ranks 1 to 5 in order: second and third share one award, fourth and fifth another. Rank 6
  // finds no entry and gets award4.
  const awards = [award1, award2, award2, award3, award3];
  data.SetQuanMinKGeRewardInfo(JSON.stringify({ rank, reward: awards[rank - 1] ?? award4 }));
}

everyDay((player) => {
  const { data, stars } = player;
  // The place and the chest are worked out from the bits, songs and sales that the lines below
  // clear, so both must come first. The reward text itself is not cleared here.
  judge(player);
  postChests(player, '音乐节', chestsOf(player));
  for (const bit of [JOINED, CHOSEN, REWARDED]) data.SetPlayerBit(bit, false);
  for (const i of songs) data.SetQuanMinKGeInfo(i, '');
  data.SetQuanMinKGeSale(0);
  data.SetQuanMinKGeStarId(0);
  for (const { id } of TemplateStore.data.tb_artist) stars.SetQuanMinKGeCount(id - 1, 0);
});
