/*
 * Plays fights, their result pages and the artist picker through opened pages, with time moved on
 * by hand through pass. The function open puts Result classes in the place of the six result
 * pages; they keep the arguments of setData in told, so a test can check what a fight handed over.
 * The shared record is a victory in a single round, and the number given with it selects the entry
 * of battleTypes. The picker tests go through openPicker, which fills in three artists from the
 * server's side and gathers what a confirmation emits.
 */
import { expect, test } from 'vitest';
import { app } from '../../core/app';
import { openFeature } from '../../testing/openFeature';
import { pass } from '../../testing/openUi';
import { PageBase } from '../../ui/page/PageBase';
import { pages as popups } from '../../ui/popups/pages';
import { PageId } from '../../ui/registry/PageId';
import { StarMgr } from '../artists/StarMgr';
import type { BattleRecord } from '../guild/battle/battleRecord';
import { battleTypes } from './battle/battleTypes';
import { pages } from './pages';
import type { PveEditSelStarPage } from './selector/PveEditSelStarPage';

/** Keeps what it was told. */
class Result extends PageBase {
  override readonly viewName = 'LaoBanShi_XinUI';
  told: unknown[] = [];
  /**
   * The arguments are kept as a list, so told[0] is the first one even if a page is given several.
   */
  setData(...told: unknown[]): void {
    this.told = told;
  }
}
const results = {
  GequCreateOnerobResultPage: class extends Result {},
  DraftFightResultPage: class extends Result {},
  GroupBattleResultPage: class extends Result {},
  DingliuDraftResultPage: class extends Result {},
  PveChallengeSettlePage: class extends Result {},
  ShangyeyanchuBattleResultPage: class extends Result {},
};

/**
 * What is given in more comes last and so overrides the defaults, for example the two stars.
 */
const artist = (id: number, hp: number, more = {}) => ({ id, name: '甲', stars: 2, hp, ...more });
const one = { hp: 50, max_hp: 50, star_list: [artist(15, 50)] };
/** A round in which a genre beats the other. */
const record: BattleRecord = {
  result: 1,
  award: [1, 5],
  rank: 7,
  fightData: {
    total_round: 1,
    my_info: { ...one, staff_list: [3], staff_add: 0.29 },
    target_info: { ...one, hp: 20, star_list: [artist(16, 20)], own_name: '乙' },
    fight: [
      {
        self_member: artist(15, 30, { sub_hp: 20, win: 1, kezhi_type: 1 }),
        rival_member: artist(16, 0, { sub_hp: 20, win: 0, kezhi_type: 2 }),
      },
    ],
  },
};
const ENTRANCE = 1800;

const open = () => openFeature(pages, {}, { ...results, TipsOpenLimitPage: popups.TipsOpenLimitPage });

// Kind 2 ends with GEQU_CREATE_ONEROB_RESULT_PAGE. The texts at the start come from the record:
// one artist on the list gives 1/1, and a staff_add of 0.29 is shown as +29%.
test('a fight is played to its end, and its result follows once', async () => {
  const game = await open();
  const { view } = await game.open(PageId.SHANGYEYANCHU_BATTLE_PAGE, (page) => page.setData(record, 2));
  expect([view.btn_skip.visible, view.label_left0.text, view.label_add0.text]).toEqual([
    false,
    '剩余：1/1',
    '能力：+29%',
  ]);
  pass(ENTRANCE);
  pass(1400);
  // The rival's single artist is on the stage now, so none of his side is left to come: 0/1.
  expect([view.box_up.visible, view.box_fight1.visible, view.label_left1.text]).toEqual([
    true,
    true,
    '剩余：0/1',
  ]);
  pass(2700);
  // The bars show the hp after the round against max_hp: 50 less a sub_hp of 20 leaves 30 of 50,
  // and the rival's 20 less 20 leaves 0 of 50.
  expect([view.label_bar0.text, view.label_bar1.text, view.label_hurt1.text]).toEqual([
    '30/50',
    '0/50',
    '-20',
  ]);
  pass(1500);
  const result = game.root.general.getPage(PageId.GEQU_CREATE_ONEROB_RESULT_PAGE) as Result | undefined;
  expect([game.root.general.isOpened(PageId.SHANGYEYANCHU_BATTLE_PAGE), result?.told]).toEqual([
    false,
    [{ award: [1, 5], result: 1 }],
  ]);
});

// The end of each kind is called directly, without a playback. The expected values follow from the
// record: t_force is the rival's hp of 20, my_force the player's 50, and a result of 1 becomes
// isWin.
test.each([
  [0, 'SHANGYEYANCHU_BATTLE_RESULT', { is_qiye: false, t_force: 20, my_force: 50 }],
  [1, 'DRAFT_FIGHT_RESULT_PAGE', { reward: [1, 5], win: 1, rank: 7 }],
  [3, 'SHANGYEYANCHU_BATTLE_RESULT', { is_qiye: true, type: 1 }],
  [6, 'DINGLIU_DRAFT_RESULT_PAGE', { result: 1 }],
  [8, 'PVE_CHALLENGE_SETTLE_PAGE', { isWin: true, reward: [1, 5], isSczl: false }],
] as const)('a fight of type %i ends with %s', async (type, name, told) => {
  const { root } = await open();
  battleTypes[type].end!(record, 0);
  // Kinds 0 and 3 open their result in topUnder, the others through app.open, so both layers are
  // searched.
  const page = [root.topUnder, root.general].map((layer) => layer.getPage(PageId[name])).find(Boolean);
  expect((page as unknown as Result).told[0]).toMatchObject(told);
});

// Kind 0 ties skipping to a condition. The first tap just brings the limit tip and the fight goes
// on; once the district is 24, the same tap closes the fight and opens the result.
test('a skip ends everything at once; some fights only let those skip who may', async () => {
  const { open: openPage, tap, player, root, tell } = await open();
  const page = await openPage(PageId.SHANGYEYANCHU_BATTLE_PAGE, (opened) => opened.setData(record, 0));
  pass(ENTRANCE + 1500);
  await tap('btn_skip');
  expect([page.isOpened, root.general.isOpened(PageId.TIPS_OPEN_LIMIT_PAGE)]).toEqual([true, true]);
  root.general.close(PageId.TIPS_OPEN_LIMIT_PAGE);
  tell(({ player: server }) => server.SetJieQu(24));
  expect(player.GetJieQu()).toBe(24);
  await tap('btn_skip');
  expect([page.isOpened, root.topUnder.isOpened(PageId.SHANGYEYANCHU_BATTLE_RESULT)]).toEqual([false, true]);
});

// Kind 5 has staysUnder, so the skipped fight remains open below its result and closes together
// with it. A battle page that never got a record closes by itself.
test('guilds see the result above the fight; without a record there is nothing to see', async () => {
  const { open: openPage, tap, root } = await open();
  const empty = await openPage(PageId.SHANGYEYANCHU_BATTLE_PAGE);
  pass(50);
  expect(empty.isOpened).toBe(false);
  const page = await openPage(PageId.SHANGYEYANCHU_BATTLE_PAGE, (opened) => opened.setData(record, 5));
  pass(ENTRANCE);
  await tap('btn_skip');
  expect(page.isOpened).toBe(true);
  root.general.close(PageId.GROUP_BATTLE_RESULT_PAGE);
  expect(page.isOpened).toBe(false);
});

/**
 * Opens the picker for a player with artists 5, 15 and 16, whose forces are 100, 900 and 500. The
 * artists have to be there before the page opens, and fill has to give the page its mode and
 * lineup.
 */
async function openPicker(fill: (page: PveEditSelStarPage) => void) {
  const game = await open();
  game.tell(({ stars }) => {
    for (const [id, force] of [
      [5, 100],
      [15, 900],
      [16, 500],
    ]) {
      // The setters count from 0 and ids from 1, so artist 5 is written to index 4.
      stars.SetStarId(id - 1, id);
      stars.SetStarForce(id - 1, force);
      stars.SetStarStars(id - 1, 1);
      stars.SetStarLv(id - 1, 10);
    }
  });
  const chosen: string[] = [];
  app.starMgr.on(StarMgr.EVENT_SEL_STAR_PAGE_CONFIRM, chosen, (ids: string) => chosen.push(ids));
  const page = await game.open(PageId.PVE_EDIT_SEL_STAR_PAGE, fill);
  // Read anew at each call, because the rows change when the filter is switched.
  const shown = () => page.view.list.array.map(({ star, isPlaced }) => [star.starId, isPlaced]);
  return { ...game, page, chosen, shown };
}

test('whoever stands in the lineup is refused or hidden; a second tap takes a choice back', async () => {
  const { page, chosen, shown, tap, tips } = await openPicker((picker) => picker.setData(5, 1, [15], 2));
  // The row is looked up at the moment of the tap; an index kept from before box_check could point
  // to another artist.
  const at = (id: number) => `list.${shown().findIndex(([one]) => one === id)}`;
  expect(page.view.txt_ability.innerHTML).toBe('明星能力:900');
  await tap(at(15));
  expect(tips).toEqual(['已经上阵了哦']);
  await tap(at(16));
  expect(page.view.txt_ability.innerHTML).toBe('明星能力:500');
  await tap(at(16));
  await tap('box_check');
  expect(shown().map(([id]) => id)).not.toContain(15);
  await tap(at(5));
  await tap('btn_use');
  expect([chosen, page.isOpened]).toEqual([['[5]'], false]);
});

// The rows come as 900, 500 and 100. Row 1 is artist 16, who is marked as placed but can still be
// chosen here, and his 500 are shown as 600.
test('a mix counts the genre and the record, and marks who sings already', async () => {
  const { page, shown, tap } = await openPicker((picker) => picker.setDataApBest([16], 99, 20));
  expect(shown()).toEqual([
    [15, false],
    [16, true],
    [5, false],
  ]);
  await tap('list.1');
  expect(page.view.txt_ability.innerHTML).toBe('明星能力:600');
});

// Artist 16 moves from the third place to the empty second one and leaves a 0 behind, so [5,0,16]
// becomes [5,16,0]. This mode sends the team itself, and therefore no confirmation event is
// expected.
test('the world draft stores its team at once, and nobody stands in it twice', async () => {
  const { sent, tap, chosen, shown } = await openPicker((picker) => picker.setData(15, 1, [5, 0, 16], 1));
  await tap(`list.${shown().findIndex(([id]) => id === 16)}`);
  await tap('btn_use');
  expect([sent, chosen]).toEqual([[['world_draft_team', '[5,16,0]']], []]);
});
