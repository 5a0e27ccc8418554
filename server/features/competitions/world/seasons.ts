/*
 * Carries the companies of a server from one season of the world draft to the next. A timer puts
 * the stage and its end into the shared global state, while the hook given to follow brings a
 * player up to date whenever it runs: audition places are settled first, then the cup of the
 * season that is over, and after that the score is wiped. What has been settled is kept in
 * memory.worldSeason, so that a second run posts nothing again.
 */
import { SharedDefs } from '../../../../src/objects/SharedDefs';
import { now } from '../../../game/clock';
import { follow } from '../../../game/follow';
import { found } from '../../../game/found';
import type { Player } from '../../../game/Player';
import { post, postUnclaimed } from '../../../game/post';
import { TemplateStore } from '../../../game/tables';
import { world } from '../../../game/world';
import { strongest } from '../contenders';
import { placeOf, targetsOf } from './auditions';
import { LINEUP, takesPart } from './company';
import { standingsOf } from './cup';
import { cupOf, keepUp } from './knockOut';
import { seasonAt } from './season';

declare module '../../../game/Player' {
  interface Memory {
    /** The season whose scores the company has, and whether its place in the auditions was rewarded. */
    worldSeason: { number: number; isRanked: boolean };
  }
}

const { WORLD_DRAFT_STATE_AUDITIONS: AUDITIONS } = SharedDefs;
const ROUNDS = 5;
/** How often the server looks whether a stage is over, while nobody asks for anything. */
const LOOK = 5000;

function announce(): void {
  const { global } = world;
  const { stage, stageEnd, end } = seasonAt(now());
  // No two stages end at the same time, so the end alone tells whether the global state is still
  // right.
  if (global.GetWorldDraftTime() === stageEnd) return;
  global.SetWorldDraftTime(stageEnd);
  global.SetWorldDraftEndTime(end);
  global.SetWorldDraftState(stage);
}

announce();
setInterval(() => {
  announce();
  if (world.lines.size > 0) world.update();
}, LOOK).unref();

const awardFor = (rows: readonly { rank: readonly number[]; award: readonly number[] }[], place: number) =>
  rows.find(({ rank: [first, last] }) => place >= first && place <= last)?.award;

function rewardAuditions(player: Player, season: number): void {
  // A progress of 1 asks for the places as they stand when the auditions are over, whatever the
  // hour is now.
  const place = placeOf(player, { number: season, progress: 1 });
  const award = awardFor(TemplateStore.data.tb_hx_rank, place);
  if (award) post(player, '世界选秀海选奖励', `您在世界选秀海选中排名第${place}，这是您的奖励！`, award);
}

/** All companies of a server are placed at once: whoever begins the next season loses his score. */
function endAuditions(player: Player, season: number): void {
  for (const one of [player, ...world.others(player)]) {
    const own = one.memory.worldSeason;
    // A company without a remembered season, or with another one, is passed over here.
    if (own?.number !== season || own.isRanked) continue;
    // Marked even if the company does not take part, so that it is not looked at again this
    // season.
    own.isRanked = true;
    if (takesPart(one)) rewardAuditions(one, season);
  }
}

function rewardCup(player: Player, season: number): void {
  const places = standingsOf(cupOf(player, season, ROUNDS, ROUNDS));
  // A company that is not in the standings gets place 0, from -1 + 1.
  const place = places.findIndex(({ guid }) => guid === `${player.id}`) + 1;
  const award = awardFor(TemplateStore.data.tb_js_rank, place);
  if (award) post(player, '世界选秀决赛奖励', `您在世界选秀决赛中排名第${place}，这是您的奖励！`, award);
}

function begin(player: Player): void {
  const { data, memory } = player;
  // This has to come before the resets, while the score and the award bits still tell what was
  // earned and not taken.
  postUnclaimed(
    player,
    '世界选秀',
    targetsOf(player).map(({ award }) => award),
  );
  data.SetWorldDraftRank(0);
  data.SetWorldDraftMaxRank(0);
  for (const { id } of TemplateStore.data.tb_targetaward) data.SetWorldDraftAwardBit(id - 1, false);
  memory.auditionRivals = [];
}

// Whoever was away finds in his letters what the season has brought.
follow((player) => {
  const { memory } = player;
  const { number, stage } = seasonAt(now());
  // A company first met after the auditions counts as ranked already and gets no letter for them.
  memory.worldSeason ??= { number, isRanked: stage !== AUDITIONS };
  const season = memory.worldSeason;
  const isOver = season.number !== number;
  if (!season.isRanked && (isOver || stage !== AUDITIONS)) endAuditions(player, season.number);
  if (isOver) {
    // The cup is reckoned for the remembered season, not the current one, however many seasons
    // have passed since.
    if (takesPart(player)) rewardCup(player, season.number);
    begin(player);
    memory.worldSeason = { number, isRanked: stage !== AUDITIONS };
  } else if (takesPart(player) && stage !== AUDITIONS) keepUp(player);
});

/** A grown company has sung in some auditions. */
found((player, isGrown) => {
  if (!isGrown) return;
  const { data } = player;
  data.SetWorldDraftTeamInfo(JSON.stringify(strongest(player, LINEUP)));
  data.SetWorldDraftRank(60);
  data.SetWorldDraftMaxRank(60);
});
