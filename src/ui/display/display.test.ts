/*
 * Checks the texts, pictures, star rows and ways of this folder without an engine: plain objects
 * stand for views, and a small set of managers stands for the app. The ways report what they do
 * through one shared list, `opened`, which the fake page root and the fake tips write to and `go`
 * empties before each call. `held` says which pages count as open already, and a few template rows
 * are laid out afresh before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { type AppServices, setApp } from '../../core/app';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageId } from '../registry/PageId';
import * as pictures from './pictures';
import { showArtistStars, showEmptyStars, showRecordStars } from './stars';
import * as texts from './texts';
import { gotoOrderPageByPath } from './ways';

// The calls run while this table is built, before `beforeEach` sets any rows, so only codes that
// need no template row can stand here. Most cases sit at an edge: attribute 9 is the last in per
// cent with a name of its own, and rank 31 lies just past the last place.
test.each([
  [texts.getMusicLabel(9), ''],
  [texts.getAttrTetByType(6), '舞蹈'],
  [texts.getAttrDesByType(9), '魅力{0}{1}%'],
  [texts.getAttrDesByType(10), '全属性{0}{1}'],
  [texts.getAttrDesByType(11), '全属性{0}{1}%'],
  [texts.getAttrDesByType(12), ''],
  [texts.getAttrLabel(7), '未知属性7'],
  [texts.getGLMRank(3), '四强'],
  [texts.getGLMRank(31), ''],
  [pictures.getSkinByAttrType(5), ''],
  [pictures.getArtistRateImg(8), 'ui/tongyong/pzk_yr2.png'],
  [pictures.getLuzhiStageSkin(0), 'ui/luzhi_gc/tu_gc4_1.png'],
  [pictures.getLuzhiStageSkin(4), ''],
  [pictures.getGLMJBIcon(1), 'ui/ribaozhoubao_ty/tu_jb5.png'],
  [pictures.getGLMJBIcon(0), 'ui/ribaozhoubao_ty/tu_jb.png'],
  [pictures.getEquipPosSkin(9), 'ui/xuanzejiangli/tu_zb1.png'],
])('%#: a code becomes %s', (found, wanted) => {
  expect(found).toBe(wanted);
});

const star = () => ({ visible: true, skin: '' });
/**
 * The view starts hidden, so a later `visible` of true proves that the function showed it. At 34
 * for each star, the width matches the room that `stars.ts` reckons with.
 */
const row = (count: number) => {
  const stars = Object.fromEntries(Array.from({ length: count }, (_, i) => [`star${i}`, star()]));
  return { ...stars, visible: false, width: 34 * count, box_stars: { numChildren: count } } as any;
};
/**
 * Lists the pictures of the visible stars in order; the other fields of the view drop out by their
 * names.
 */
const seen = (view: any) =>
  Object.entries<any>(view).flatMap(([name, { visible, skin }]) =>
    name.startsWith('star') && visible ? [skin.replace('ui/tongyong/', '')] : [],
  );

// Six stars are one star of the second colour: the first place gets xing1_2, the four others keep
// xing1_1 because empty places are asked for, and the offset is 34 * 4 / 2 = 68.
test.each([
  [0, 85, []],
  [5, 0, Array(5).fill('xing1_1.png')],
  [6, 68, ['xing1_2.png', ...Array(4).fill('xing1_1.png')], true],
  [20, 0, Array(5).fill('xing1_4.png')],
])('an artist with %i stars', (stars, offset, shown, showEmpty = false) => {
  const view = row(5);
  expect([showArtistStars(view, stars, true, showEmpty), seen(view), view.visible]).toEqual([
    offset,
    shown,
    true,
  ]);
});

// Nine places are cut to the six that the row has, which leaves nothing to shift. Two stars then
// take 2 * 34 = 68.
test('a row shows no more places than it has, and none for a record without stars', () => {
  const view = row(6);
  expect([showEmptyStars(view, 9, true), view.box_stars.x]).toEqual([0, 0]);
  showRecordStars(view, 2, 2);
  expect([view.box_stars.width, view.box_stars.right]).toEqual([68, 0]);
  showRecordStars(view, 0);
  expect(view.visible).toBe(false);
});

// Ways.

const opened: unknown[][] = [];
/**
 * Pages that are open already, by number. The services read it at each call, so a test may simply
 * assign a new object.
 */
let held: Record<number, object> = {};
const services = {
  uiRoot: {
    general: {
      open(page: number, fill?: (page: object) => void) {
        opened.push([page]);
        // Only a page that is not held gets filled. What it is told joins the entry of its
        // opening, so one entry reads as page, then arguments.
        if (!held[page]) fill?.({ setData: (...told: unknown[]) => opened.at(-1)!.push(...told) });
      },
      getPage: (page: number) => held[page],
    },
    alert: (_text: string, confirm: () => void) => confirm(),
  },
  showTip: (text: string) => opened.push([text]),
  objectMgr: { mainPlayerData: { GetMarkHoldTime: () => 1 } },
  guideMgr: { getSysopen: () => true },
  starMgr: { starListSortWithFans: [], starListSortByHyh: [], checkHaveCreateHyh: () => false },
  activityMgr: { isHaveDaiYuan: false, getYysdDataByType: () => null, getMassesRankTime: () => -1 },
};

function go(way: number, more: object = {}): unknown[][] {
  // The spread is shallow: a manager given in `more` replaces the whole default one and must bring
  // every member that the way uses.
  setApp({ ...services, ...more } as unknown as AppServices);
  opened.length = 0;
  gotoOrderPageByPath(way);
  // A copy, since the next call empties the shared list while earlier results still wait to be
  // compared.
  return [...opened];
}

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  held = {};
  // Way 1 leads to page 1000, way 2 to page 1001 and so on, except for the two rows changed below.
  const tb_tujing = Array.from({ length: 90 }, (_, i) => ({ id: i + 1, class: [i + 1000], system: 0 }));
  Object.assign(tb_tujing[1], { class: [180, 7], system: 9 });
  tb_tujing[2].class = [];
  TemplateStore.setData({ tb_tujing } as any);
});

test('a way leads to the page of its row, and tells it what stands there', () => {
  const closed = { guideMgr: { getSysopen: () => false } };
  // In turn: a plain row, one with a second number, the same with its system closed, a row without
  // a page, and no row.
  expect([go(1), go(2), go(2, closed), go(3), go(500)]).toEqual([[[1000, 0]], [[180, 7]], [], [], []]);
  held = { 180: {} };
  expect(go(2)).toEqual([[180]]);
});

test('some ways are taken as the game is at that time', () => {
  const tab = (page: number) => ({
    [page]: { view: {}, selectTabOut: (tab: number) => opened.push(['tab', tab]) },
  });
  const updateMusicProcess = vi.fn();
  go(13, { musicMgr: { updateMusicProcess } });
  expect(updateMusicProcess).toHaveBeenCalledOnce();
  expect(go(66)).toEqual([[PageId.STAFF_MAIN_PAGE, 1]]);
  expect(go(63)).toEqual([[PageId.SEVENDAY_TARGET_PAGE]]);
  held = tab(PageId.SEVENDAY_TARGET_PAGE);
  expect(go(63)).toEqual([['tab', 0]]);
  expect(go(67)).toEqual([['不在活动时间']]);
  expect(go(83)).toEqual([['活动未开启~']]);
  expect([go(87), go(88)]).toEqual([[], []]);
});

test('the way to the fan clubs founds the first one', () => {
  const star = { starId: 7 };
  const starMgr = { starListSortByHyh: [], starListSortWithFans: [star], checkHaveCreateHyh: () => false };
  expect(go(61)).toEqual([['暂无可以创建的粉丝群体']]);
  expect(go(61, { starMgr })).toEqual([[PageId.PUB_HYH_CREATE_PAGE, star, false]]);
  // A club that exists wins over an artist who could still found one.
  expect(go(61, { starMgr: { ...starMgr, starListSortByHyh: [star] } })).toEqual([
    [PageId.PUB_HYH_MAIN_PAGE],
  ]);
});
