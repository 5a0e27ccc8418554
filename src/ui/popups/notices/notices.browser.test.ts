/*
 * Opens three of the notice pages with chosen player data and compares their texts, sizes and
 * closing times. The popups are set up anew before each test. Where a page asks a manager, the
 * test puts a stub with known answers on `app`, so the expected choice can be worked out by hand.
 */
import { beforeEach, expect, test } from 'vitest';
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openPopups } from '../../../testing/openPopups';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../registry/PageId';

let popups: Awaited<ReturnType<typeof openPopups>>;

beforeEach(async () => {
  popups = await openPopups();
});

test('a closed feature names its VIP level or its month card, and the district that opens it too', async () => {
  const { open, tell, root } = popups;
  // With 25 points and ten to the yuan, a gap of 10 yuan is the rounded-up tenth of what is
  // missing. The points needed for VIP5 are read from the row of level 4.
  tell((server) => server.SetVipJiFen(25));
  const seen: unknown[] = [];
  // Each case is VIP level, district and card. A district of 0 or none hides the second line, and
  // a card makes the level irrelevant.
  const cases = [[5], [5, 4], [2, 0], [0, 4, 1], [0, 0, 2]] as [number, number?, number?][];
  for (const values of cases) {
    const { view } = await open(PageId.TIPS_OPEN_LIMIT_PAGE, (page) => page.setData(...values));
    const { label_desc0, label_desc1, btn_1 } = view;
    const text = label_desc0.innerHTML.replaceAll(/<[^>]+>/g, '');
    seen.push([text, label_desc1.visible && label_desc1.text, btn_1.label]);
    root.general.closeAll();
  }
  const district = TemplateStore.getJiequTempById(4)!.name;
  expect(seen).toEqual([
    ['只要再投资10元就可升至VIP5,即可使用该功能', false, '前 往'],
    ['只要再投资10元就可升至VIP5,即可使用该功能', `达到VIP5或${district}开启该功能`, '前 往'],
    // He has more points already than the level needs.
    ['只要再投资0元就可升至VIP2,即可使用该功能', false, '前 往'],
    ['拥有超值月卡即可使用该功能', `获得超值月卡或达到${district}开启该功能`, '购 买'],
    ['拥有至尊月卡即可使用该功能', false, '购 买'],
  ]);
});

test('the next system is the first in the list, and without one the page closes at once', async () => {
  const row = (id: number, rank_show: number) => ({
    ...TemplateStore.getOpenTempById(id)!,
    id,
    rank_show,
    task: 2,
  });
  // Two systems share rank 2, so the id decides and 11 comes before 12, although it stands last
  // here.
  let systems = [row(8, 3), row(12, 2), row(11, 2)];
  Object.assign(app, { guideMgr: { init() {}, guid_id: 0, getSystemOpen: () => systems } });
  const { view } = await popups.open(PageId.SYSTEMOPEN_RIGHTNOW);
  const quest = `完成主线任务:${TemplateStore.getTaskTempById(2)!.describe}`;
  expect([view.lab_name.text, view.lab_des_2.text]).toEqual(['全民选秀', quest]);
  popups.root.general.closeAll();
  // The stub reads this variable at each call, so the next page to open finds an empty list.
  systems = [];
  const page = await popups.open(PageId.SYSTEMOPEN_RIGHTNOW);
  pass(16);
  expect(page.isOpened).toBe(false);
});

test('the skills that help are named for a moment, with a related type where the own one gives nothing', async () => {
  // The artists of the sample game have skills of the types 1, 7, 9 and 12.
  Object.assign(app, {
    pveMgr: {
      // Type 12 helps with every artist, type 9 only with artist 3. Activity 9 tries its own type
      // first, then 12 and 13.
      getSkillAdd: (artist: number, type: number) => (type === 12 || (artist === 3 && type === 9) ? 5 : 0),
    },
    starMgr: {
      // The index is one below the artist's number, so 4 means artist 5, whose fourth skill is not
      // learned.
      getStarByIndex: (index: number) => ({ starSpellLv: index === 4 ? [1, 1, 1, 0] : [1, 1, 1, 1] }),
      getStarById: () => undefined,
      getStarIcon: () => '',
      getStarSkillDesc: (artist: number, skill: number) => `${artist}:${skill}`,
    },
  });
  const page = popups.root.general.open(PageId.SKILL_ADD_EFF, (opened) => opened.setData([2, 3, 5], 9))!;
  const { view } = page;
  const texts = [view.label_desc0, view.label_desc1, view.label_desc2, view.label_desc3].map(
    (text) => text.innerHTML,
  );
  const skillOf = (artist: number, place: number) =>
    `${artist}:${TemplateStore.getArtistTempById(artist)!.skill[place]}`;
  // Artist 2 gets nothing from type 9 and falls back to 12, while artist 3 stays with 9. Artist 5
  // could only use the skill he has not learned, and the fourth slot has no artist.
  expect(texts).toEqual([skillOf(2, 3), skillOf(3, 2), '', '']);
  // The height follows the number of artists, not of skills, so artist 5 counts and his head is
  // seen.
  expect([view.image_back.height, view.view_Head2.visible, view.view_Head3.visible]).toEqual([
    228,
    true,
    false,
  ]);
  // The page stays for 1500 ms and takes 300 ms to leave: it is open at 1780 and closed by 1820.
  pass(1780, 20);
  expect(page.isOpened).toBe(true);
  pass(40, 20);
  expect(page.isOpened).toBe(false);
});
