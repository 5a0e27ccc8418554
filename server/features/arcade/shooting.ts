/*
 * Runs the shooting gallery on the server. Joining uses up a play of the park and resets the game;
 * firing turns bullets into touches, and a touch brings points and perhaps a prize, which are paid
 * when the player leaves. Points, bullets and prizes are kept in the player's data, while the open
 * touches and the numbers already won are in memory. A quick game skips the shots and pays at
 * once. Both kinds feed the best score of the day, which decides a ranking reward to be collected
 * later.
 */
import { itemIds } from '../../../content/tables/ids';
import { readObject } from '../../../src/core/readJson';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { SharedDefs } from '../../../src/objects/SharedDefs';
import { DAY, midnight, now } from '../../game/clock';
import { endDay, everyDay } from '../../game/everyDay';
import { give, pay } from '../../game/goods';
import { pick } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { entryOf, rankAmong, ranking, robots } from '../../game/rankings';
import { readList } from '../../game/readList';
import { TemplateStore } from '../../game/tables';
import { canPlay, ParkGame, startPlay } from './today';

declare module '../../game/Player' {
  interface Memory {
    shooting: {
      /** The prizes that are won already, by the numbers that the client gave them. */
      won: string[];
      /** How often bullets of each rate can still touch something. */
      touches: Record<number, number>;
    };
  }
}

const { OPRATE_YXZX, OPRATE_YXZX_PLAY_SUCCESS, OPRATE_YXZX_OUT_SUCCESS } = OprateCode;
const { OPRATE_YXZX_BUY_BINGDONG_SUCCESS, OPRATE_YXZX_BUY_SANDAN_SUCCESS } = OprateCode;
const { tb_game_reward, tb_jifen_reward, tb_jifen_rank } = TemplateStore.data;
const config = TemplateStore.getGame_configTempById(1)!;

const [FREEZE, SHOTGUN] = [92, 93];
const [LOW, HIGH] = [1, 2];
const SHOTGUN_BULLETS = 3;
/** A bullet touches whatever hangs side by side. */
const TOUCHES = 2;
/**
 * Upper bound for both the points and the bullets of a game.
 */
const MOST = 65_535;

/**
 * The begin time doubles as the mark of a running game: joining sets it to now, and leaving sets
 * it back to 0.
 */
const isPlaying = ({ data }: Player): boolean => data.GetYxzxBeginTm() !== 0;
const targetsOf = (type: number) => tb_jifen_reward.filter(({ jifen_type }) => jifen_type === type);

/** The target that the points have not reached yet; one number after the last when all are. */
function setTarget({ data }: Player): void {
  const targets = targetsOf(data.GetYxzxGameType());
  // The first row above the score is taken, so the rows of a type have to rise in grade_need. A
  // score equal to grade_need counts as reached, which agrees with the <= in reachedBy.
  const next = targets.find(({ grade_need }) => grade_need > data.GetYxzxScore());
  data.SetYxzxScoreID(next?.id ?? targets.at(-1)!.id + 1);
  data.SetYxzxJiFenReward(JSON.stringify(next?.reward ?? []));
}

on('shooting_join_game', (player, { type }) => {
  const { data, memory } = player;
  const isAllowed = type === LOW || (type === HIGH && data.GetVip() >= config.VIP_level);
  // startPlay has to be the last condition, because it uses up a play as soon as it is called.
  if (!isAllowed || isPlaying(player) || !startPlay(player, ParkGame.shooting)) return;
  memory.shooting = { won: [], touches: {} };
  data.SetYxzxGameType(type);
  data.SetYxzxScore(0);
  data.SetYxzxBullet(config.star_bullet);
  data.SetYxzxBuyBulletCount(0);
  data.SetYxzxPause(0);
  data.SetYxzxPauseEndTm(0);
  data.SetYxzxShotgunEndTm(0);
  data.SetYxzxGetReward('');
  data.SetYxzxBeginTm(now());
  // Needs the new type and the score of 0, so it comes after both are set.
  setTarget(player);
  player.tell(OPRATE_YXZX, OPRATE_YXZX_PLAY_SUCCESS);
});

// Shots.

on('shooting_fire', (player, { rate }) => {
  const { data, memory } = player;
  const left = data.GetYxzxBullet() - rate;
  // The begin time is in the data but the touches are in memory, so each is tested by itself. A
  // rate that is not in the table or exceeds the bullets left changes nothing.
  if (!isPlaying(player) || !memory.shooting || !config.rate.includes(rate) || left < 0) return;
  const bullets = data.GetYxzxShotgunEndTm() > now() ? SHOTGUN_BULLETS : 1;
  const { touches } = memory.shooting;
  // A shot at rate 3 adds 2 touches, or 3 * 2 = 6 while the shotgun lasts, and costs 3 bullets in
  // both cases.
  touches[rate] = (touches[rate] ?? 0) + bullets * TOUCHES;
  data.SetYxzxBullet(left);
});

/** The large cannon shakes more off the ropes. */
const isLucky = (rate: number): boolean => Math.random() < rate / (rate + 2);

// The client names the prize it touched, while the luck is drawn here. A touch must have been
// earned by firing at the same rate. A miss brings points too and leaves the prize open for
// another touch.
on('shooting_fire_at', (player, { id, rate, data: oid }) => {
  const { data, memory } = player;
  const prize = tb_game_reward.find((row) => row.id === id && row.game_type === data.GetYxzxGameType());
  const shots = memory.shooting;
  // A missing count and a count of 0 both end here, so the touches of a rate cannot fall below
  // zero.
  if (!prize || !isPlaying(player) || !shots?.touches[rate] || shots.won.includes(oid)) return;
  shots.touches[rate]--;
  const isHit = isLucky(rate);
  const crit = Math.random() < 0.1 ? 2 : 1;
  // Rate 3 on an item of quality 2 brings 10 * 3 * 2 = 60 points, or 120 when doubled. An item
  // without a row counts as quality 1.
  const jifen = 10 * rate * crit * (TemplateStore.getItemTempById(prize.reward_goods)?.quality ?? 1);
  const hit_rewards = isHit ? [prize.reward_goods, prize.count] : [];
  if (isHit) {
    shots.won.push(oid);
    // Prizes are collected as one text of items and counts, such as 7|1|9|2, which
    // shooting_out_game splits again. The filter drops the empty text of a new game, which would
    // otherwise put a bar in front.
    data.SetYxzxGetReward([data.GetYxzxGetReward(), ...hit_rewards].filter(Boolean).join('|'));
  }
  score(player, jifen);
  player.update();
  player.send(
    'shooting_fire_at',
    id,
    rate,
    JSON.stringify({ oid: Number(oid), isHit, hit_rewards, jifen, crit }),
  );
});

/**
 * The target depends on the score, so both are changed together here.
 */
function score(player: Player, points: number): void {
  const { data } = player;
  data.SetYxzxScore(Math.min(data.GetYxzxScore() + points, MOST));
  setTarget(player);
}

on('shooting_buy_bullet', (player, { index }) => {
  const { data } = player;
  const bought = data.GetYxzxBuyBulletCount();
  if (!isPlaying(player) || ![1, 2].includes(index) || bought >= config.buy_times) return;
  // Offer 1 reads the list from its start and offer 2 from its third number, as each offer takes
  // up two numbers: bullets, then price.
  const [bullets, price] = config.buy_bullet.slice(2 * (index - 1));
  // A failed payment returns before the purchase is counted, so it does not use up one of the
  // buy_times.
  if (!pay(player, [itemIds.diamond, price])) return;
  data.SetYxzxBuyBulletCount(bought + 1);
  data.SetYxzxBullet(Math.min(data.GetYxzxBullet() + bullets, MOST));
});

// What helps for some seconds: paid with its item, else with diamonds.

const payFor = (player: Player, item: number, price: number): boolean =>
  pay(player, [item, 1]) || pay(player, [itemIds.diamond, price]);

on('shooting_pause_game', (player) => {
  const { data } = player;
  // A pause cannot be extended while it runs; the request ends before anything is paid.
  if (!isPlaying(player) || data.GetYxzxPauseEndTm() > now()) return;
  if (!payFor(player, FREEZE, config.stop_deplete)) return;
  data.SetYxzxPause(data.GetYxzxPause() + 1);
  data.SetYxzxPauseEndTm(now() + config.stop_bufftime);
  player.tell(OPRATE_YXZX, OPRATE_YXZX_BUY_BINGDONG_SUCCESS);
});

on('shooting_shotgun', (player) => {
  const { data } = player;
  if (!isPlaying(player) || data.GetYxzxShotgunEndTm() > now()) return;
  if (!payFor(player, SHOTGUN, config.shotgun_deplete)) return;
  // shooting_fire compares this time with now to decide how many touches a shot brings.
  data.SetYxzxShotgunEndTm(now() + config.shotgun_bufftime);
  player.tell(OPRATE_YXZX, OPRATE_YXZX_BUY_SANDAN_SUCCESS);
});

// The end: all prizes, and what the targets were worth.

function finish(player: Player, list: readonly number[]): void {
  give(player, list);
  player.tell(OPRATE_YXZX, OPRATE_YXZX_OUT_SUCCESS, JSON.stringify(list));
}

/** The rewards of the targets that so many points reach. */
const reachedBy = (points: number, type: number): number[] =>
  targetsOf(type)
    .filter(({ grade_need }) => grade_need <= points)
    .flatMap((row) => row.reward);

/**
 * Raises the best of the day but never lowers it. endDay sets it back to 0 after the ranking has
 * used it.
 */
function keepBest({ data }: Player, points: number): void {
  data.SetYxzxMaxJiFen(Math.max(data.GetYxzxMaxJiFen(), points));
}

on('shooting_out_game', (player) => {
  const { data, memory } = player;
  if (!isPlaying(player)) return;
  const points = data.GetYxzxScore();
  // Splitting an empty text gives one empty part, which Number would turn into a prize 0; the
  // filter removes it.
  const won = data.GetYxzxGetReward().split('|').filter(Boolean).map(Number);
  keepBest(player, points);
  // From here on isPlaying is false, so a repeated request cannot pay the same prizes again. The
  // points and prizes were read before, since the next steps clear the prizes.
  data.SetYxzxBeginTm(0);
  data.SetYxzxGetReward('');
  data.SetYxzxJiFenReward('');
  delete memory.shooting;
  finish(player, [...won, ...reachedBy(points, data.GetYxzxGameType())]);
});

// A game that the server plays, for the parts of five artists.

const FAVOURITES = 5;
/**
 * By this and the next number, 200 bullets bring 20 prizes and 2400 points.
 */
const BULLETS_PER_PRIZE = 10;
const POINTS_PER_BULLET = 12;
const prizes = tb_game_reward.filter(({ game_type }) => game_type === LOW);
/**
 * For the contracts in the prize table, pos is compared with the artist ids that the client sends;
 * an unknown item gives 0.
 */
const artistOf = (item: number): number => TemplateStore.getItemTempById(item)?.pos ?? 0;

on('buyu_fast_game', (player, { count, star_list }) => {
  const [batch, price] = config.buy_bullet;
  // Counts the batches to be bought beyond the free bullets. With 100 free ones and batches of 50,
  // a count of 200 makes 2, while 120 makes 0.4 and is turned down below.
  const batches = (count - config.star_bullet) / batch;
  // A set, so that naming one artist five times counts as one and fails the test for five.
  const artists = new Set(readList(star_list));
  const wanted = prizes.filter(({ reward_goods }) => artists.has(artistOf(reward_goods)));
  const isOpen = player.data.GetCompanyScale() >= TemplateStore.getOpen_configTempById(1)!.oepn_ylykswc;
  if (!isOpen || isPlaying(player) || artists.size !== FAVOURITES || wanted.length !== FAVOURITES) return;
  if (!Number.isInteger(batches) || batches < 0 || batches > config.buy_times) return;
  // The play is looked for before the payment and used up only after it, so nobody pays without a
  // play left or loses a play for lack of diamonds.
  if (!canPlay(player, ParkGame.shooting) || !pay(player, [itemIds.diamond, batches * price])) return;
  startPlay(player, ParkGame.shooting);
  const list = Array.from({ length: Math.floor(count / BULLETS_PER_PRIZE) }, (_, i) => {
    // The prizes of the chosen artists come first, in the order of the table; further places are
    // filled by luck.
    const { reward_goods, count: amount } = wanted[i] ?? pick(prizes);
    return [reward_goods, amount];
  });
  const points = count * POINTS_PER_BULLET;
  keepBest(player, points);
  finish(player, [...list.flat(), ...reachedBy(points, LOW)]);
});

// The best of a day.

const { RANK_TYPE_DABA } = SharedDefs;
/** The points of the companies that the server plays. */
const rivals = robots(RANK_TYPE_DABA, 30, (i) => Math.round(2600 * 0.9 ** i));
const rankingOf = (player: Player) =>
  rankAmong(player, rivals, (one) => entryOf(one, one.data.GetYxzxMaxJiFen()));

ranking(RANK_TYPE_DABA, rankingOf);

endDay((player) => {
  const { data } = player;
  // The rank is worked out before the returned function clears the best score, because the ranking
  // reads that same score.
  const { my_rank } = rankingOf(player);
  // Both ends of a band belong to it. Without a matching band the reward record stays as it is.
  const band = tb_jifen_rank.find(({ rank_min, rank_max }) => rank_min <= my_rank && my_rank <= rank_max);
  return () => {
    data.SetYxzxMaxJiFen(0);
    if (band) data.SetYxzxRankReward(JSON.stringify({ is_get: 0, reward: band.rank_reward }));
  };
});

/** The reward can be taken for a day, which begins when the player is there. */
everyDay(({ data }) => {
  const record = readObject(data.GetYxzxRankReward());
  // The day is stamped once: a record that already has its tm is left alone, so later days do not
  // prolong it.
  if (record && !record.tm) data.SetYxzxRankReward(JSON.stringify({ ...record, tm: midnight() }));
});

on('shooting_rank_get_reward', (player) => {
  const { data } = player;
  const record = readObject(data.GetYxzxRankReward());
  const time = now();
  // is_get is 0 until the reward is taken and then holds the time of taking, so it bars a second
  // claim. A stamped reward lapses one DAY after tm.
  if (!record || record.is_get || time >= record.tm + DAY) return;
  data.SetYxzxRankReward(JSON.stringify({ ...record, is_get: time }));
  give(player, record.reward);
});
