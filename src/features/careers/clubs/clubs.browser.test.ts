/*
 * Plays through the fan club pages and compares what the player sees and what goes out to the
 * server. The set-up signs three artists with clubs, and a test then changes fields through
 * `game.tell`, taps parts by name and reads `sent`, `tips` or a view. A request by itself does not
 * change those fields, so a test that needs the server's result has to set it. That makes it
 * possible to check the time between a request and its answer.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { app } from '../../../core/app';
import { StarRosterData } from '../../../objects/company/StarRosterData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { TongyongBuyTimesPage } from '../../../ui/popups/purchase/TongyongBuyTimesPage';
import { PageId } from '../../../ui/registry/PageId';
import { StarMgr } from '../../artists/StarMgr';
import { pages as selector } from '../../competitions/pages';
import { PublicRelationsFansAddPage } from '../trips/PublicRelationsFansAddPage';
import { pages } from './pages';

const { MAX_STAR_INI, STAR_INT_STAR_BIT0 } = StarRosterData;
/**
 * Positions of single bits, counted from `STAR_INT_STAR_BIT0` within the stretch of fields that
 * belongs to one artist.
 */
const [HAS_REFRESHED, HAS_CLUB] = [3, 4];
/**
 * Ids of artists. Their fields are kept at the id less one, hence `A - 1` in the tests below.
 */
const [A, B, C] = [15, 16, 18];

let game: Awaited<ReturnType<typeof openFeature>>;
type Told = Parameters<Parameters<typeof game.tell>[0]>[0];

/**
 * Gives the company an artist. An empty `club` makes one without a fan club: the bit is cleared
 * and the three offers are 0, while a named club gets the offers 1, 2 and 3.
 */
function sign({ stars }: Told, id: number, core: number, club = `俱乐部${id}`): void {
  const place = id - 1;
  stars.SetStarId(place, id);
  stars.SetStarName(place, TemplateStore.getArtistTempById(id)!.name);
  stars.SetStarLv(place, 30);
  stars.SetStarTotalFans(place, 10_000);
  stars.SetStarCoreFans(place, core);
  stars.SetStarHyhName(place, club);
  // Artists lie `MAX_STAR_INI` apart, so artist 15, at place 14, has his bits from 14 *
  // `MAX_STAR_INI` + `STAR_INT_STAR_BIT0` on.
  stars.SetBit(place * MAX_STAR_INI + STAR_INT_STAR_BIT0, HAS_CLUB, club !== '');
  for (const offer of [0, 1, 2]) stars.SetStarJourneyId(place, offer, club ? offer + 1 : 0);
}

beforeEach(async () => {
  game = await openFeature({ ...pages, PublicRelationsFansAddPage, TongyongBuyTimesPage }, {}, selector);
  game.tell((told) => {
    told.player.SetCompanyScale(8);
    told.player.SetBanknote(1_000_000);
    told.player.SetDiamond(1000);
    // 14.5 per cent of the fans can be core fans.
    told.player.SetBuildExtendLv(1, 9);
    // The core fans decide the order of the clubs: 300, 200 and 100 put A, B and C at places 0, 1
    // and 2.
    sign(told, A, 300);
    sign(told, B, 200);
    sign(told, C, 100);
  });
});
afterEach(() => game.root.general.closeAll());

/**
 * Looked up anew at every call, so a check after a tap reads the page as it is then.
 */
const detail = () => game.root.general.getPage(PageId.PUB_HYH_PUB_PAGE)!;
const names = () => detail().view.txt_name.text;
/**
 * The page takes a place in the order of the clubs, counted from 0, and not the id of an artist.
 */
const openClub = (place: number) => game.open(PageId.PUB_HYH_PUB_PAGE, (page) => page.setData(place));

test('an artist tapped in the list opens, also after journeys have changed the order of the clubs', async () => {
  await openClub(0);
  expect(names()).toBe('俱乐部15');
  // With 900 core fans C passes A, who has 300, so `list.0` now stands for C, although the page
  // was opened while A came first.
  game.tell(({ stars }) => stars.SetStarCoreFans(C - 1, 900));
  await game.tap('btn_star_list');
  pass(300);
  await game.tap('list.0');
  expect([names(), game.sees('box_tween_open')]).toEqual(['俱乐部18', false]);
  // The page keeps its own order: from the third club on comes the first.
  await game.tap('btn_nex');
  expect(names()).toBe('俱乐部15');
});

test('only an artist chosen from this page gets a fan club, and his price is checked before it is asked for', async () => {
  const { sent, tips, tell } = game;
  tell((told) => sign(told, 19, 0, ''));
  await game.open(PageId.PUB_HYH_MAIN_PAGE);
  // The same event can come from a choice made for another page. Here nobody has asked for an
  // artist yet, so it must leave the page as it was.
  app.starMgr.event(StarMgr.EVENT_SEL_STAR_PAGE_CONFIRM, '[19]');
  expect(game.sees('imgae_head')).toBe(false);
  expect(game.sees('img_red0')).toBe(true);
  await game.tap('btn_create');
  await game.tap('list.0');
  await game.tap('btn_use');
  const { view } = game.root.general.getPage(PageId.PUB_HYH_CREATE_PAGE)!;
  const proposal = `${TemplateStore.getArtistTempById(19)!.name}后援会`;
  expect([view.txt_name.text, view.txt_cost.text]).toEqual([proposal, '免 费']);
  // Three ways to fail, each with its own tip: nothing but blanks, a percent sign that starts no
  // valid code, and signs that are neither characters, letters nor digits.
  const tried = [
    ['   ', '请输入正确粉丝昵称'],
    ['%', '文字中含非法字符，请重新输入~'],
    ['a&b&c', '名称只能为汉字、字母或数字哦~'],
  ];
  for (const [name, tip] of tried) {
    view.txt_name.text = name;
    await game.tap('btn_create');
    expect(tips.at(-1)).toBe(tip);
  }
  // This one passes and is sent as `Ab`: `%41` is the percent code of A, and the one `&` is
  // dropped, whereas the two in `a&b&c` were refused.
  view.txt_name.text = '%41&b';
  await game.tap('btn_create');
  // The second tap comes before the answer and must not ask again, which is why `sent` holds one
  // request.
  await game.tap('btn_create');
  expect(sent).toEqual([['gongguan_create_hyh', 19, 'Ab']]);
  game.answer('OPRATE_GONGGUAN_HYH_SUCCESS');
  pass(2500);
  expect(game.sees('后援会成立啦')).toBe(true);
});

test('another name is paid for, and has come once the artist has it', async () => {
  await openClub(0);
  await game.tap('btn_rename');
  const { view } = game.root.general.getPage(PageId.PUB_HYH_RENAME_PAGE)!;
  // The field is still empty, so this tap brings the tip and sends nothing.
  await game.tap('btn_sure');
  view.lb_content.text = '新名字';
  await game.tap('btn_sure');
  // Some other field of the artist changes first. That is no answer to the new name, so the page
  // has to stay open.
  game.tell(({ stars }) => stars.SetStarCoreFans(A - 1, 301));
  expect([game.tips, game.sees('btn_sure')]).toEqual([['昵称不能为空'], true]);
  game.tell(({ stars }) => stars.SetStarHyhName(A - 1, '新名字'));
  expect([game.tips.at(-1), game.sees('btn_sure'), names()]).toEqual(['修改成功', false, '新名字']);
  expect(game.sent).toEqual([['gongguan_rename_hyh', A, '新名字']]);
});

test('a journey takes an offer, runs, room for fans and banknotes, in this order', async () => {
  const { tell, tips, sent } = game;
  await openClub(0);
  pass(500);
  tell(({ stars }) => stars.SetStarJourneyId(A - 1, 0, 0));
  await game.tap('btn_public');
  // The first place is empty, so the second is chosen.
  expect(sent.splice(0)).toEqual([['gongguan_journey', A, 1]]);
  game.answer('OPRATE_GONGGUAN_JOURNEY', { fans: 12, title: 0 });
  expect(game.sees('+12')).toBe(true);
  game.root.general.close(PageId.PUBLIC_RELATIONS_FANS_ADD_PAGE);
  pass(1000);
  tell(({ stars }) => {
    for (const offer of [1, 2]) stars.SetStarJourneyId(A - 1, offer, 0);
  });
  await game.tap('btn_public');
  expect([tips.pop(), game.sees('暂无行程')]).toEqual(['暂无行程', true]);
  tell(({ stars }) => stars.SetStarMileage(A - 1, 5));
  await game.tap('btn_quick');
  expect(tips.pop()).toContain('后可快捷发布');
  await game.tap('btn_public');
  expect([tips.pop(), game.root.general.isOpened(PageId.TONGYONG_BUY_TIMES)]).toEqual(['次数不足', true]);
  game.root.general.close(PageId.TONGYONG_BUY_TIMES);
  // 1450 of 10,000 fans are exactly the 14.5 per cent allowed, so the limit itself already
  // refuses. The tip shows it as a whole number, 14.
  tell(({ stars }) => stars.SetStarCoreFans(A - 1, 1450));
  await game.tap('btn_public');
  // The earlier `splice` emptied `sent`, so the empty list proves that none of the refused taps
  // since then reached the server.
  expect([tips.pop(), sent]).toEqual(['核心粉丝数量不能超过粉丝群体数量的14%', []]);
});

test('whoever leaves at once makes the journey that was chosen, too', async () => {
  // The test before leaves this field alone and gets a mere tip from `btn_quick`.
  game.tell(({ player }) => player.SetJieQu(9));
  await openClub(0);
  pass(500);
  await game.tap('btn_quick');
  await game.tap('view_active_1');
  await game.tap('btn_quick');
  // The order counts: the running journey is ended first, and then the chosen offer, counted from
  // 0, is sent.
  expect(game.sent).toEqual([
    ['gongguan_fast_journey', A],
    ['gongguan_journey', A, 1],
  ]);
});

test('new journeys are free once, and a gift is asked for once', async () => {
  const { tell, sent } = game;
  // A core level above the last gift taken means that a gift waits in the box.
  tell(({ stars }) => stars.SetStarCoreLv(A - 1, 1));
  await openClub(0);
  const { view } = detail();
  expect(view.txt_refresh_cost.text).toBe('免费');
  await game.tap('btn_refresh');
  tell(({ stars }) => {
    // The bit ends the free turn, so the price becomes 20, and the new offer answers the first
    // request, so that the next tap may ask again.
    stars.SetBit((A - 1) * MAX_STAR_INI + STAR_INT_STAR_BIT0, HAS_REFRESHED, true);
    stars.SetStarJourneyId(A - 1, 0, 7);
  });
  expect(view.txt_refresh_cost.text).toBe('20');
  pass(400);
  await game.tap('btn_refresh');
  await game.tap('view_box');
  await game.tap('view_box');
  expect(sent).toEqual([
    ['gongguan_refresh', A],
    ['gongguan_refresh', A],
    ['star_core_fans_gift', A],
  ]);
  // Now the gift level has caught up with the core level: a tap shows what the box holds and sends
  // nothing, so three requests remain.
  tell(({ stars }) => stars.SetStarHyhLvGift(A - 1, 1));
  await game.tap('view_box');
  expect([sent.length, view.box_reward.visible]).toEqual([3, true]);
});
