import { ENTER_MUSIC_RECORD_COUNT, Rank } from '../../../../src/features/competitions/award/contest';
import { type Duel, firstPairs, knockOut } from '../../../../src/features/competitions/award/knockOut';
import { awardFor } from '../../../../src/features/competitions/award/prizes';
import { OprateCode } from '../../../../src/net/protocol/OprateCode';
import { PlayerData } from '../../../../src/objects/player/PlayerData';
import { HOUR, midnight, today } from '../../../game/clock';
import { everyDay } from '../../../game/everyDay';
import { found } from '../../../game/found';
import { give } from '../../../game/goods';
import { on } from '../../../game/on';
import type { Player } from '../../../game/Player';
import { post } from '../../../game/post';
import { TemplateStore } from '../../../game/tables';
import { world } from '../../../game/world';
import { Scoop, shoot } from '../../artists/targets';
import { reportAward } from '../../papers/books';
import { ownsSong } from '../../recording/ownSongs';
import { valueAward } from '../../stocks/value';
import { chance } from './day';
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
const MAN = 1;
/** Looks of companies, each for men and for women; the first is everybody's. */
const LOOKS = 5;

/** What a company had on the day before: its best records meet those of the others, the better ones first. */
function nominate(player: Player): Nominee[] {
  const yesterday = midnight() - 1;
  return contest(player, yesterday)
    .slice(0, NOMINEES)
    .map(({ entries, jiequ, ...one }, place) => ({
      ...one,
      body: one.guid.includes('robot')
        ? one.sex + 2 * Math.floor(LOOKS * chance(today(), place))
        : world.get(Number(one.guid))?.data.GetHeadId() || (one.sex === MAN ? 1 : 2),
      records: entries
        .filter((entry) => entry !== undefined)
        .sort((a, b) => b.sale - a.sale)
        .slice(0, ENTER_MUSIC_RECORD_COUNT)
        .map(({ id, name, sale, compound_info }) => ({ id, name, sale, compound_info })),
    }));
}

/** Plays the knock-out of the day: it always ends the same. */
function play({ memory }: Player) {
  const entrants = (memory.nominees ?? []).map((one) => ({ ...one, round: Rank.RANK_32 as number }));
  const lists = knockOut(firstPairs.flat().map((place) => entrants[place - 1]));
  return { entrants, lists };
}

/** How far the player's company comes in the ceremony of the day. */
const placeOf = (player: Player): number | undefined =>
  player.memory.nominees?.length
    ? play(player).entrants.find(({ guid }) => guid === `${player.id}`)?.round
    : undefined;

/** What the ceremony of the day brings. */
function rewardOf(player: Player): readonly number[] {
  const place = placeOf(player);
  return place ? awardFor(place, player.data.GetJieQu()) : [];
}

everyDay((player) => {
  const { data, memory } = player;
  const missed = data.GetPlayerBit(BIT_PINGJIANG) ? [] : rewardOf(player);
  if (missed.length > 0) post(player, '格莱美奖励', '您有一份格莱美奖励尚未领取，现在为您送上！', missed);
  const nominees = data.GetZhuXianBit(OPENING_QUEST) ? nominate(player) : [];
  memory.nominees = nominees.length === NOMINEES ? nominees : [];
  // Whoever is not called to a ceremony has nothing to wait for.
  data.SetPlayerBit(BIT_PINGJIANG, memory.nominees.length === 0);
  if (placeOf(player) === Rank.RANK_1) data.SetAppraisalFirstCount(data.GetAppraisalFirstCount() + 1);
});

const told = ({ player1, player2, winner }: Duel<Nominee & { round: number }>) => {
  const [one, other] = [player1, player2].map(({ round, ...sent }) => sent);
  return { win: winner, player1: one, player2: other };
};

on('pingjiang', (player) => {
  if (!player.memory.nominees?.length) {
    player.send('pingjiang', JSON.stringify({ ranks: {}, round_infos: [] }));
    return;
  }
  const { entrants, lists } = play(player);
  const answer = {
    ranks: Object.fromEntries(
      entrants.map(({ guid, head, name, round, total_sale }) => [guid, { head, name, round, total_sale }]),
    ),
    round_infos: lists.map((list) => ({ fights: list.map(told) })),
    jiequ: player.data.GetJieQu(),
    player_ranks: Object.fromEntries(entrants.map(({ guid }, i) => [guid, i + 1])),
  };
  player.send('pingjiang', JSON.stringify(answer));
});

on('pingjiang_reward', (player) => {
  const { data } = player;
  if (data.GetPlayerBit(BIT_PINGJIANG)) return;
  data.SetPlayerBit(BIT_PINGJIANG, true);
  const place = placeOf(player);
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
