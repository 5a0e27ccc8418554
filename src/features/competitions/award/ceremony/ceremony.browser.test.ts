/*
 * Plays the ceremony page in a browser with time moved on by hand. Most tests call open, which
 * builds a knock-out of 32 companies, hands it over as a server message and opens the page; they
 * then pass time or tap, and compare the step on show. The waits lie just above the durations in
 * steps.ts, such as 2100 for an announcement of 2000 ms, so a changed duration there must be
 * followed here. The last test sends no such message and lets the page make its own show.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { app } from '../../../../core/app';
import { DAY } from '../../../../core/time';
import { pass } from '../../../../engine/testing/pass';
import { Protocol } from '../../../../net/protocol/Protocol';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { openGame } from '../../../../testing/openGame';
import { PageId } from '../../../../ui/registry/PageId';
import { QuestType } from '../../../../ui/registry/QuestType';
import { pages } from '../../pages';
import { Rank } from '../contest';
import { type Entrant, knockOut } from '../knockOut';
import { steps } from './steps';

const OPENING = 4600;
const SKIP_DISTRICT = 5;

afterEach(() => {
  vi.restoreAllMocks();
});

interface Company extends Entrant {
  readonly guid: string;
  readonly records: readonly { id: number; name: string; sale: number }[];
}

/** A ceremony of 32 companies in which the player, who stands first, wins so many duels. */
async function open({ wins = 0, isSkipping = false, isShort = false, district = SKIP_DISTRICT } = {}) {
  const game = await openGame(pages);
  const { network, singerMgr } = app;
  const companies = Array.from({ length: 32 }, (_, i): Company => {
    // With wins = 3 the player sells 200 in rounds 0 to 2 and 50 from round 3 on, against 100 for
    // everyone else: he wins three duels and loses the semi-final.
    const sale = (round: number) => (i > 0 ? 100 : round < wins ? 200 : 50);
    return {
      guid: i ? `robot${i}` : '7',
      round: Rank.RANK_32,
      records: [0, 1, 2, 3, 4].map((round) => ({ id: 1 + round, name: `r${round}`, sale: sale(round) })),
    };
  });
  const lists = knockOut(companies).map((duels) => ({
    fights: duels.map(({ player1, player2, winner: win }) => ({ player1, player2, win })),
  }));
  // Must come after knockOut, which moves the round on in the companies themselves; read earlier,
  // all of them would still stand at RANK_32.
  const ranks = Object.fromEntries(
    companies.map(({ guid, round }) => [guid, { name: guid, head: 'a', round }]),
  );
  game.tell((server) => {
    server.player.SetJieQu(district);
    server.player.SetZhuXianId(1);
  });
  // The full set has two lists for each of the five rounds; the short one has five lists in all.
  const round_infos = isShort ? lists.slice(0, 5) : lists;
  network.disptchHanlder(Protocol.MSG_PINGJIANG, { data: JSON.stringify({ ranks, round_infos, jiequ: 1 }) });
  const page: any = await game.open(PageId.SINGER_BATTLE, (battle) => battle.setData(isSkipping));
  // Forgets what opening the page has sent, so that a test sees only the messages its own taps
  // cause.
  game.sent.length = 0;
  const shown = () => steps[page.step].show;
  return { ...game, page, shown, singerMgr };
}

test('whoever loses his first duel sees it, and then the trees of the others go on by themselves', async () => {
  const { page, shown, tap, sees } = await open();
  expect([page.view.box_node.visible, shown()]).toEqual([true, 'announcement']);
  pass(OPENING);
  expect([page.view.box_node.visible, shown()]).toEqual([false, 'announcement']);
  pass(2100);
  expect([shown(), sees('label_next')]).toEqual(['bracket', false]);
  pass(2600);
  expect(shown()).toBe('duel');
  pass(6100);
  expect([shown(), sees('label_next')]).toEqual(['bracketResults', true]);
  // The results of a stage with an own duel have no duration, so even twenty seconds change
  // nothing until the tap.
  pass(20_000);
  await tap('box_nex');
  expect([shown(), page.stage]).toEqual(['announcement', 1]);
  pass(2100);
  expect(shown()).toBe('bracketResults');
  // Without a duel the results take over the 2500 ms of the tree and make way by themselves.
  pass(2600);
  expect([shown(), page.stage]).toEqual(['announcement', 2]);
});

test('a player who looked away for a minute finds one scene on the stage, and can go on', async () => {
  const { page, shown } = await open({ wins: 5 });
  pass(OPENING);
  // A minute is far more than announcement, tree and duel take together (2000 + 2500 + 6000 =
  // 10,500 ms), yet only one panel may be left visible.
  pass(60_000, 60_000);
  expect(Object.values<{ visible: boolean }>(page.panels).filter(({ visible }) => visible)).toHaveLength(1);
  // Longer than those 10,500 ms, so the show has reached the results, where it waits for a tap.
  pass(12_000);
  expect(shown()).toBe('bracketResults');
});

test('the best company gets to its reward, may see the show again, and takes the reward in the end', async () => {
  const { page, shown, tap, tell, sent, root } = await open({ wins: 5, isSkipping: true });
  pass(OPENING);
  expect([shown(), page.view.btn_nex.visible]).toEqual(['standings', false]);
  await tap('box_nex');
  pass(400);
  expect([shown(), page.panels.award.view.label_desc.innerHTML.includes('第一名')]).toEqual(['award', true]);
  // Twice under the best eight: a target that is chosen now still counts this place.
  tell(({ player }) => player.SetWeekTaskType(3));
  const { txt_pro, image_stamp } = page.panels.award.view.view_target;
  expect([txt_pro.text, image_stamp.skin]).toEqual(['1/2', expect.stringContaining('tu_wdc')]);
  await tap('btn_tz');
  pass(1500);
  expect([shown(), page.stage, sent]).toEqual(['announcement', 0, []]);
  // Five stages, the standings, the reward.
  for (let i = 0; i < 6; i++) {
    // Five taps skip the stages; the standings have no visible btn_nex, so the sixth falls back to
    // box_nex.
    await tap('btn_nex').catch(() => tap('box_nex'));
    pass(1500);
  }
  expect(shown()).toBe('award');
  await tap('btn_sure');
  // One message has gone out, the page is closed, and the stage is back at 0.
  expect([sent, root.general.isOpened(PageId.SINGER_BATTLE), app.singerMgr.curStage]).toEqual([
    ...[[['pingjiang_reward']], false, 0],
  ]);
});

test('after midnight the reward lies in the mailbox, and that of the next ceremony is not taken unseen', async () => {
  const { tap, sent, tips } = await open({ wins: 5, isShort: true });
  pass(OPENING + 400);
  // The day changes only once the reward is already on the screen; the tap must then send nothing
  // and show the tip about the mail instead.
  vi.spyOn(app.sync, 'serverTimeBys', 'get').mockReturnValue(app.now + DAY);
  await tap('btn_sure');
  expect([sent, tips]).toEqual([[], ['奖励已通过邮件发放']]);
});

test('whole rounds in one list have nothing to show but the reward', async () => {
  const { shown } = await open({ isShort: true });
  pass(OPENING);
  expect(shown()).toBe('award');
});

test('in the final the player plays his duel before he sees its end; for the third place he does not', async () => {
  const { page, shown, tap } = await open({ wins: 4 });
  pass(OPENING);
  // Each tap skips one stage, so four of them lead from stage 0 to the final, stage 4.
  for (let i = 0; i < 4; i++) {
    pass(600);
    await tap('btn_nex');
  }
  pass(2200);
  expect(shown()).toBe('final');
  // The final has no duration before the duel, so it takes a tap to go on.
  await tap('box_nex');
  expect(shown()).toBe('duel');
  pass(6100);
  expect([shown(), page.panels.final.view.img_point_0.visible]).toEqual(['finalResults', true]);

  // Three wins mean a lost semi-final: the player is in the match for the third place, and
  // withoutDuel turns the step 'final' into 'finalResults'.
  const third = await open({ wins: 3 });
  pass(OPENING);
  for (let i = 0; i < 4; i++) {
    pass(600);
    await third.tap('btn_nex');
  }
  pass(2200);
  expect(third.shown()).toBe('finalResults');
});

test('the first award show is the own one of whoever sees it', async () => {
  const game = await openGame(pages);
  const quest = TemplateStore.data.tb_task.find((one) => one?.type === QuestType.AWARD_SHOW)!;
  game.tell(({ player }) => player.SetZhuXianId(quest.id));
  const page: any = await game.open(PageId.SINGER_BATTLE);
  const [battles, players] = [page.battles, page.players];
  expect([battles.length, players.length, players[0].round]).toEqual([10, 32, Rank.RANK_1]);
  // List 9 is the final, after list 8 for the third place, and the player has been put on the
  // first side.
  expect(battles[9][0].player1.isMain()).toBe(true);
  expect(players[0].records.every(({ name }: { name: string }) => name)).toBe(true);
  pass(OPENING);
  // Jumps straight to the last step, the award.
  page.run(steps.length - 1);
  pass(400);
  expect(game.sees('btn_tz')).toBe(false);
  await game.tap('btn_sure');
  expect(game.sent.at(-1)).toEqual(['buy_add_timer', 3, 0]);
});
