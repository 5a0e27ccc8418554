/*
 * Makes up a whole ceremony on the client: the player and 31 invented rivals get random records,
 * knockOut plays all rounds, and each duel becomes a SingerFight. The rounds must be played before
 * the fights are built, because the fights hold copies of the companies as they stand at the end.
 */
import { app } from '../../../../core/app';
import { MathUtil } from '../../../../core/math/MathUtil';
import { TextHelper } from '../../../../core/text/TextHelper';
import { randomNickname } from '../../../../guide/opening/nickname';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { headOf, ownHead } from '../../../../ui/display/headPicture';
import { orderSort, ownFirst } from '../bracket';
import { ENTER_MUSIC_RECORD_COUNT, Rank, SingerFight, SingerPlayer } from '../contest';
import { type Duel, knockOut } from '../knockOut';

const songs = [26, 33, 65, 73, 88, 89, 107, 113, 120];
const RIVALS = 31;
const HEADS = 12;
/** The player's records sell better than all others: his first ceremony is his own. */
const [OWN_SALES, THEIR_SALES] = [
  [301, 500],
  [100, 300],
] as const;

const { randomRange } = MathUtil;

/** A company with so many records out of the pool. */
function company(guid: string, count: number, [least, most]: readonly [number, number]): SingerPlayer {
  const player = new SingerPlayer();
  player.guid = guid;
  player.vip = 1;
  player.round = Rank.RANK_32;
  // Only songs of the pool that the templates know are drawn, and one company may draw the same
  // song twice.
  const known = TemplateStore.data.tb_changpian.filter(({ id }) => songs.includes(id));
  // Places beyond the count stay empty, with id 0 and sale 0.
  for (const record of player.records.slice(0, count)) {
    const { id, name } = known[randomRange(0, known.length - 1)];
    record.id = id;
    record.name = name;
    record.sale = randomRange(least, most);
    player.totalSale += record.sale;
  }
  return player;
}

function playerHimself(): SingerPlayer {
  const data = app.player;
  // Even his weakest record, at 301, outsells a rival's best of 300, and with all five places
  // filled he has one for every round.
  const player = company(data.getGuid(), ENTER_MUSIC_RECORD_COUNT, OWN_SALES);
  player.head = ownHead();
  player.name = TextHelper.getPlayerName(data.GetName());
  player.sex = data.GetSex();
  return player;
}

function rival(number: number): SingerPlayer {
  const guid = `robot_${number}`;
  // With three records, a rival has nothing to sell in rounds 3 and 4.
  const player = company(guid, randomRange(3, ENTER_MUSIC_RECORD_COUNT), THEIR_SALES);
  player.head = headOf(guid, `head_${randomRange(1, HEADS)}`);
  player.name = randomNickname();
  player.sex = randomRange(1, 2);
  return player;
}

/** The ceremony to which a quest leads for the first time: nobody but the player has ever heard of these companies. */
export function makeGuidedShow(): { players: SingerPlayer[]; battles: SingerFight[][] } {
  const players = [playerHimself(), ...Array.from({ length: RIVALS }, (_, i) => rival(i + 1))];
  const battles = knockOut(players).map((duels, list) =>
    duels.map((duel) => fightOf(duel, list)).sort(orderSort),
  );
  return { players, battles };
}

function fightOf({ player1, player2, winner }: Duel<SingerPlayer>, list: number): SingerFight {
  const fight = new SingerFight();
  // A copy for each fight, since a company may win one round and lose the next; a shared isWinner
  // would hold only the last outcome. The copies still share one records array.
  fight.player1 = standIn(player1, winner === 1);
  fight.player2 = standIn(player2, winner === 2);
  fight.winner = winner;
  // Two lists make a round: lists 0 and 1 give round 0, lists 8 and 9 give round 4.
  fight.round = Math.floor(list / 2);
  fight.isSpecial = list === 8;
  // Comes after both sides are filled in, and puts the player on the first one.
  if (player1.isMain() || player2.isMain()) ownFirst(fight, app.player.getGuid());
  return fight;
}

/** A company as it stands in one fight. */
const standIn = (player: SingerPlayer, isWinner: boolean): SingerPlayer =>
  Object.assign(new SingerPlayer(), player, { isWinner });
