/*
 * Runs car races, the points and grades they lead to, the daily gift and the ranking. Starting a
 * race stores the car's place as the fight state and prepares the rivals; ending it uses that
 * state, adds points and resets it to 0. Grades come from the rank table and decide both the
 * points per place and the conditions for gifts and rises. The daily counters are reset by
 * everyDay, after an unclaimed gift has been posted.
 */
import type { Entrant } from '../../../src/features/cars/racing/Race';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { GRASSROOTS } from '../../../src/objects/artists';
import { SharedDefs } from '../../../src/objects/SharedDefs';
import { everyDay } from '../../game/everyDay';
import { found } from '../../game/found';
import { reward } from '../../game/goods';
import { pick } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { postUnclaimed } from '../../game/post';
import { entryOf, rankAmong, ranking, robot, robots } from '../../game/rankings';
import { TemplateStore } from '../../game/tables';
import { FIRST, PLACES } from './garage';

const [RISE, GIFT] = [0, 1];
const SEED = 41;
const RIVALS = 3;
const LAST_PLACE = 4;
/** What the company's data has room for. */
const MOST_POINTS = 0xffff;

const gradeOf = ({ cars }: Player) => TemplateStore.getRankTempById(cars.GetMountDuanWei());
const slots = Array.from({ length: PLACES }, (_, i) => i + FIRST);
/**
 * The strength of the whole garage, which a rise asks for; empty places should hold a force of 0,
 * as scrap leaves them.
 */
const forceOf = ({ cars }: Player): number => slots.reduce((sum, slot) => sum + cars.GetMountForce(slot), 0);

/** Somebody about as strong as the player. */
function rivalOf({ cars }: Player, force: number, place: number): Entrant {
  // The same number gives a rival his name and head. His force lies within a fifth of the
  // player's: 100 leads to something from 80 to 120, and never less than 1.
  const { name, head } = robot(SEED, place);
  const { tb_car, tb_artist } = TemplateStore.data;
  return {
    guid: '',
    name,
    head,
    duanwei: cars.GetMountDuanWei(),
    mount: {
      id: pick(tb_car).id,
      user_id: pick(tb_artist.filter(({ id }) => id > GRASSROOTS)).id,
      force: Math.max(Math.round(force * (0.8 + 0.4 * Math.random())), 1),
    },
  };
}

function finish(player: Player, place: number): void {
  const { cars } = player;
  // The column is chosen by the place, so place 3 reads add_integral3. Without a grade or a value
  // the points stay as they are.
  const change = Number(gradeOf(player)?.[`add_integral${place}` as 'add_integral1'] ?? 0);
  // Points stay between 0 and 65535: a loss of 20 from 5 points ends at 0.
  cars.SetMountRank(Math.min(Math.max(cars.GetMountRank() + change, 0), MOST_POINTS));
  cars.SetMountFightState(0);
}

/** The state tells which car races: its place, which is never 0. */
on('mount_fight_start', (player, { index: slot }) => {
  const { cars, data } = player;
  const row = TemplateStore.getCarTempById(cars.GetMountId(slot));
  // A limit for all cars together, besides the limit of each car in row.times.
  const most = TemplateStore.getCar_configTempById(1)!.join_times;
  if (slot < FIRST || !row || cars.GetMountFightCount(slot) >= row.times) return;
  if (cars.GetMountTodayFightCount() >= most) return;
  // A race left open counts as last place. This follows the checks, so a refused start does not
  // end the open race.
  if (cars.GetMountFightState()) finish(player, LAST_PLACE);
  cars.SetMountTodayFightCount(cars.GetMountTodayFightCount() + 1);
  cars.SetMountFightCount(slot, cars.GetMountFightCount(slot) + 1);
  cars.SetMountFightState(slot);
  const force = Math.max(cars.GetMountForce(slot), 1);
  // Rivals get three numbers in a row from here, such as 500, 501 and 502, so no two share a
  // number.
  const first = Math.floor(1000 * Math.random());
  const own: Entrant = {
    guid: `${player.id}`,
    name: data.GetName(),
    head: data.GetHead(),
    duanwei: cars.GetMountDuanWei(),
    mount: { id: row.id, user_id: cars.GetMountUserId(slot), force },
  };
  const rivals = Array.from({ length: RIVALS }, (_, i) => rivalOf(player, force, first + i));
  // The player's own entry comes first, then the rivals.
  cars.SetMountFightTargetInfo(JSON.stringify([own, ...rivals]));
});

on('mount_fight_end', (player, { result: place }) => {
  const { cars } = player;
  const slot = cars.GetMountFightState();
  // A state of 0 means that no race is open. A wrong place leaves the race open.
  if (!slot || place < 1 || place > LAST_PLACE) return;
  finish(player, place);
  // finish resets the state, but the slot was read before that and still names the car.
  const mount = { id: cars.GetMountId(slot), user_id: cars.GetMountUserId(slot) };
  const told = JSON.stringify({ rank: place, jifen: cars.GetMountRank(), mount });
  player.tell(OprateCode.OPRATE_CAR, OprateCode.OPRATE_CAR_FIGHT, told);
});

/** Whoever has raced often enough on a day gets a gift. */
function isGiftDue(player: Player): boolean {
  const { cars } = player;
  // Without a grade the number needed is infinite, so no gift is due.
  const needed = gradeOf(player)?.day_condition ?? Number.POSITIVE_INFINITY;
  return !cars.GetMountFightAward() && cars.GetMountTodayFightCount() >= needed;
}

on('mount_fight_award', (player, { type }) => {
  const { cars } = player;
  const grade = gradeOf(player);
  if (!grade) return;
  if (type === GIFT) {
    if (!isGiftDue(player)) return;
    // Marks the gift as taken, which makes isGiftDue false for the rest of the day.
    cars.SetMountFightAward(1);
    reward(player, grade.day_award);
  } else if (type === RISE && TemplateStore.getRankTempById(grade.id + 1)) {
    // The conditions stand in the row of the present grade, not the next. Points are kept after a
    // rise.
    if (cars.GetMountRank() < grade.integral || forceOf(player) < grade.nedd_attr) return;
    cars.SetMountDuanWei(grade.id + 1);
    reward(player, grade.reward);
  }
});

everyDay((player) => {
  const { cars } = player;
  // Has to come before the resets, because isGiftDue reads the counters they clear. The grade
  // exists here, since no gift is due without one.
  if (isGiftDue(player)) postUnclaimed(player, '赛车', [gradeOf(player)!.day_award]);
  cars.SetMountTodayFightCount(0);
  cars.SetMountFightAward(0);
  // Writes only where a car has raced.
  for (const slot of slots) if (cars.GetMountFightCount(slot)) cars.SetMountFightCount(slot, 0);
});

// Who has most points.

const ROBOTS = 60;

const racerOf = (player: Player) => {
  const { cars } = player;
  const points = cars.GetMountRank();
  return { ...entryOf(player, points), duanwei: cars.GetMountDuanWei(), jifen: points };
};

ranking(SharedDefs.RANK_TYPE_MOUNT, (player) => {
  const grades = TemplateStore.data.tb_rank.length;
  // Points fall with the number i: 2400 for 0, 1200 for 6 and 800 for 12. Grades fall by one every
  // twelve robots and stop at 1.
  const rivals = robots(SEED, ROBOTS, (i) => Math.ceil(2400 / (1 + i / 6))).map((rival, i) => ({
    ...rival,
    jifen: rival.val,
    duanwei: Math.max(grades - Math.floor(i / 12), 1),
  }));
  // The player's own entry is spread last, so its fields win over equal names from rankAmong.
  return { ...rankAmong(player, rivals, racerOf), ...racerOf(player) };
});

/** A grown company has raced before. */
found((player, isGrown) => {
  if (isGrown) player.cars.SetMountRank(220);
});
