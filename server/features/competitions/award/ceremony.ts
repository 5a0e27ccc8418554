import { ENTER_MUSIC_RECORD_COUNT, Rank } from '../../../../src/features/competitions/award/contest';
import { type Duel, firstPairs, knockOut } from '../../../../src/features/competitions/award/knockOut';
import { awardFor } from '../../../../src/features/competitions/award/prizes';
import { OprateCode } from '../../../../src/net/protocol/OprateCode';
import { PlayerData } from '../../../../src/objects/player/PlayerData';
import { DAY, HOUR, midnight, today } from '../../../game/clock';
import { endDay } from '../../../game/everyDay';
import { found } from '../../../game/found';
import { give } from '../../../game/goods';
import { on } from '../../../game/on';
import type { Player } from '../../../game/Player';
import { post } from '../../../game/post';
import { TemplateStore } from '../../../game/tables';
import { Scoop, shoot } from '../../artists/targets';
import { reportAward } from '../../papers/books';
import { ownsSong } from '../../recording/ownSongs';
import { valueAward } from '../../stocks/value';
import { contest, type Entry } from './entries';

declare module '../../../game/Player' {
  interface Memory {
    /** Who takes part in the ceremony of the day, the best first. */
    nominees: Nominee[];
  }
}

interface Nominee {
  readonly guid: string;
  readonly name: string;
  readonly head: string;
  readonly sex: number;
  readonly vip: number;
  readonly body: number;
  readonly total_sale: number;
  readonly records: readonly Pick<Entry, 'id' | 'name' | 'sale' | 'compound_info'>[];
}

const { BIT_PINGJIANG } = PlayerData;
const NOMINEES = 32;
/** The quest that opens the award show. */
const OPENING_QUEST = 22;

/** Who meets after a day that ends then, the best first; each brings his best records. Too few make no ceremony. */
function nominate(player: Player, end: number): Nominee[] {
  if (!player.data.GetZhuXianBit(OPENING_QUEST)) return [];
  const nominees = contest(player, end)
    .slice(0, NOMINEES)
    .map(({ entries, jiequ, ...one }) => ({
      ...one,
      records: entries
        .filter((entry) => entry !== undefined)
        .sort((a, b) => b.sale - a.sale)
        .slice(0, ENTER_MUSIC_RECORD_COUNT)
        .map(({ id, name, sale, compound_info }) => ({ id, name, sale, compound_info })),
    }));
  return nominees.length === NOMINEES ? nominees : [];
}

/** Plays a knock-out: it always ends the same. */
function play(nominees: readonly Nominee[]) {
  const entrants = nominees.map((one) => ({ ...one, round: Rank.RANK_32 as number }));
  const lists = knockOut(firstPairs.flat().map((place) => entrants[place - 1]));
  return { entrants, lists };
}

/** How far the player's company comes in a ceremony, if it is called. */
const placeOf = ({ id }: Player, nominees: readonly Nominee[] = []): number | undefined =>
  nominees.length > 0 ? play(nominees).entrants.find(({ guid }) => guid === `${id}`)?.round : undefined;

/** What a ceremony brings. */
function rewardOf(player: Player, nominees = player.memory.nominees): readonly number[] {
  const place = placeOf(player, nominees);
  return place ? awardFor(place, player.data.GetJieQu()) : [];
}

/** The ceremony about the company's last records, if there was one on a day on which nobody was there. */
function forgotten(player: Player): Nominee[] {
  const { settled, entries = [] } = player.memory;
  const last = Math.max(0, ...entries.map(({ time }) => time));
  const isForgotten = settled === today(last) && settled < today() - 1;
  // Noon of the next day is that day also when the clocks change.
  const end = midnight(midnight(last) + 1.5 * DAY) - 1;
  return isForgotten ? nominate(player, end) : [];
}

endDay((player) => {
  const { data, memory } = player;
  const missed = data.GetPlayerBit(BIT_PINGJIANG) ? [] : rewardOf(player);
  const last = rewardOf(player, forgotten(player));
  const nominees = nominate(player, midnight() - 1);
  return () => {
    for (const reward of [missed, last])
      if (reward.length > 0) post(player, '格莱美奖励', '您有一份格莱美奖励尚未领取，现在为您送上！', reward);
    memory.nominees = nominees;
    // Whoever is not called to a ceremony has nothing to wait for.
    data.SetPlayerBit(BIT_PINGJIANG, nominees.length === 0);
    if (placeOf(player, nominees) === Rank.RANK_1)
      data.SetAppraisalFirstCount(data.GetAppraisalFirstCount() + 1);
    // Whoever still waits for the last one would go to that, and be paid for this one.
    tellCeremony(player);
  };
});

const told = ({ player1, player2, winner }: Duel<Nominee & { round: number }>) => {
  const [one, other] = [player1, player2].map(({ round, ...sent }) => sent);
  return { win: winner, player1: one, player2: other };
};

function tellCeremony(player: Player): void {
  if (!player.memory.nominees?.length) {
    player.send('pingjiang', JSON.stringify({ ranks: {}, round_infos: [] }));
    return;
  }
  const { entrants, lists } = play(player.memory.nominees);
  const answer = {
    ranks: Object.fromEntries(
      entrants.map(({ guid, head, name, round, total_sale }) => [guid, { head, name, round, total_sale }]),
    ),
    round_infos: lists.map((list) => ({ fights: list.map(told) })),
    jiequ: player.data.GetJieQu(),
    player_ranks: Object.fromEntries(entrants.map(({ guid }, i) => [guid, i + 1])),
  };
  player.send('pingjiang', JSON.stringify(answer));
}
on('pingjiang', tellCeremony);

on('pingjiang_reward', (player) => {
  const { data } = player;
  if (data.GetPlayerBit(BIT_PINGJIANG)) return;
  data.SetPlayerBit(BIT_PINGJIANG, true);
  const place = placeOf(player, player.memory.nominees);
  const reward = rewardOf(player);
  if (!place || reward.length === 0) return;
  give(player, reward);
  valueAward(player, place);
  reportAward(player, place);
  const dog_reward = shoot(player, Scoop.AWARD);
  player.tell(
    OprateCode.OPRATE_PJ,
    OprateCode.OPRATE_PJ_AWARD,
    JSON.stringify({ reward, ...(dog_reward.length > 0 && { dog_reward }) }),
  );
});

/** A grown company was busy yesterday. */
found((player, isGrown) => {
  if (!isGrown) return;
  const { music, memory } = player;
  const own = TemplateStore.data.tb_changpian.filter(({ id, compound }) => !compound && ownsSong(player, id));
  const made = own.slice(0, 8).map(({ id, name }, i) => ({
    ...{ id, name, star: music.GetMusicStar(id - 1), gold_state: 0, compound_info: [] },
    sale: music.GetMusicMaxSale(id - 1),
    time: midnight() - HOUR * (i + 1),
  }));
  memory.entries = [...(memory.entries ?? []), ...made];
});
