/*
 * Checks what the reward previews compute and how their page lays it out, using a few small
 * template tables. Before each test the popups are opened anew, the city goes back to 5 and the
 * three tables are replaced. Some tests read `previews` through the two helpers below, others open
 * the page and look at its tabs and its panel.
 */
import { beforeEach, expect, test } from 'vitest';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openPopups } from '../../../testing/openPopups';
import { PageId } from '../../registry/PageId';
import { Preview, previews } from './stageRewards';

let popups: Awaited<ReturnType<typeof openPopups>>;
let city: number;

beforeEach(async () => {
  city = 5;
  popups = await openPopups({
    pveMgr: {
      // A getter, so that a test can move the player to another city after the popups are open.
      get pveId() {
        return city;
      },
      getProvinceIdAndCityId: (id: number) => ['省', `${id}`],
    },
  });
  // City 5 lies in both 1-10 and 4-8, which makes them one stage; 11-20 is the first range to
  // begin above it and so the next stage.
  const band = (quality: number, first: number, last: number) => ({
    quality,
    mqtz_company_lv: [first, last],
    mqtz_company_show: [2, quality],
    mqtz_box_show: [1, quality],
    mqtz_box_describe: '说明',
    yrtg_company_lv: [first, last],
    yrtg_company_show: [2, 10 * quality],
  });
  TemplateStore.data.tb_musci_show = [band(1, 1, 10), band(2, 4, 8), band(3, 11, 20)] as any;
  TemplateStore.data.tb_tgbox_award = [
    { level_limit: [1, 10], max_box: 3, award1: [1, 1], award2: [1, 2], award3: [1, 3] },
  ] as any;
  TemplateStore.data.tb_box_award = [
    { level_limit: [1, 10], award: [1, 1] },
    { level_limit: [11, 20], award: [1, 2] },
  ] as any;
});

const stages = (kind: number) =>
  previews[kind].stages().map(({ isNow, limit, lines }) => [isNow, limit, ...lines.map(({ name }) => name)]);
const chests = (kind: number) =>
  previews[kind].chests().map(({ title, limit, reward }) => [title, limit, ...reward]);

test('famous songs go by the city: bands that overlap join, and behind the last one nothing comes', () => {
  // The limit comes from the first row of the joined bands, hence 10 and not 8.
  expect(stages(Preview.MQTZ)).toEqual([
    [true, '省10前', 'N级名曲', 'R级名曲'],
    [false, '省20前', 'SR级名曲'],
  ]);
  expect(chests(Preview.MQTZ)).toEqual([
    ['当前阶段评分奖励内容', '到达省1', 1, 1],
    ['下一阶段评分奖励内容', '到达省11', 1, 3],
  ]);
  // City 15 lies in the last band and no band begins above it, so only the current stage is left.
  // City 99 lies in none.
  city = 15;
  expect(stages(Preview.MQTZ)).toEqual([[true, '省20前', 'SR级名曲']]);
  city = 99;
  expect(stages(Preview.MQTZ)).toEqual([]);
});

test('gigs show the next chest of the day and the one after it', () => {
  const { tell } = popups;
  tell((server) => server.SetCompanyLv(50));
  // The count in each award equals the number of its chest, so the fourth element tells which
  // chest is shown. With 2 taken, chest 3 is next and there is no award4; with 3 taken, the number
  // stays at max_box.
  const taken = [0, 1, 2, 3].map((count) => {
    tell((server) => server.SetTongGaoBoxId(count));
    return chests(Preview.TG).map(([, , , number]) => number);
  });
  expect(taken).toEqual([[1, 2], [2, 3], [3], [3]]);
});

test('karaoke opens with its chests and has no stages', async () => {
  popups.tell((server) => server.SetCompanyLv(4));
  const { view } = await popups.open(PageId.COMMON_REWARDSHOW, (page) =>
    page.setData(Preview.QMKG, false, true),
  );
  expect([view.btn_tab.selectedIndex, view.btn_tab.item0.visible, view.panel.numChildren]).toEqual([
    1,
    false,
    2,
  ]);
  expect(chests(Preview.QMKG).map(([title]) => title)).toEqual([
    '当前阶段K歌奖励内容',
    '下一阶段K歌奖励内容',
  ]);
});

test('each tab has as many rows as there are, also after another one', async () => {
  const { view } = await popups.open(PageId.COMMON_REWARDSHOW, (page) => page.setData(Preview.MQTZ));
  const rows = () =>
    Array.from({ length: view.panel.numChildren }, (_, i) => {
      const { y, height } = view.panel.getChildAt(i);
      return [y, height];
    });
  // The first row has two lines, 73 + 196 + 14 = 283, and the second begins 20 below it. With one
  // line it is 73 + 98 + 14 = 185.
  expect(rows()).toEqual([
    [0, 283],
    [303, 185],
  ]);
  // The city changes while the page is open: switching tabs reads the data again.
  city = 15;
  view.btn_tab.selectedIndex = 1;
  expect(rows()).toEqual([[0, 474]]);
  city = 5;
  view.btn_tab.selectedIndex = 0;
  expect(rows().length).toBe(2);
});
