/*
 * Takes a picture of each popup in the table and writes it as a PNG. The sample game gets real
 * files, a player with fixed values and a stage of the wanted height; then each entry is opened,
 * filled, drawn, copied to a canvas, saved and closed before the next. VITE_H sets the height and
 * VITE_ONLY picks entries by name. Nothing is compared, so the run fails only when a step throws
 * or time runs out.
 */
import { expect, test, vi } from 'vitest';
import { commands } from 'vitest/browser';
import { app } from '../../../core/base/app';
import { EventDispatcher, Handler, loader, stage } from '../../../engine';
import { PageId } from '../../registry/PageId';
import { loaded, pass } from '../../testing/openUi';
import { BuyTimes } from '../purchase/buyTypes';
import { Preview } from '../preview/stageRewards';
import { openPopups } from './openPopups';

/**
 * Name, page and the function that fills it. The name picks the entry in VITE_ONLY, becomes part
 * of the file name and, for 'gig' and 'choose3', triggers an extra step in the loop, so it must be
 * unique.
 */
const shots: [string, number, (page: any) => void][] = [
  ['alert', PageId.ONEBUTTONEALERT, (p) => p.setInfo("提升至<span style='color:#ff8501'>VIP4</span>，可额外获得<span style='color:#ff8501'>3次</span>购买次数！", null, null, '提升')],
  ['recharge', PageId.ONEBUTTONEALERT, (p) => p.setInfo('需要buling~buling的钻石才可以如你所愿噢~', null, null, '前往充值')],
  ['two', PageId.TWO_BUTTON_ALERT, (p) => p.setInfo('本次创作尚未完成，放弃后进度不会保留，确认放弃吗？', '放 弃', null, '继 续')],
  ['rules', PageId.TONGYONG_TIPS, (p) => p.setDataId(33)],
  ['terms', PageId.TONGYONG_TIPS, (p) => p.setData(terms, 'ui/tongyong/bt_tishi.png', 1)],
  ['times2', PageId.TONGYONG_BUY_TIMES, (p) => p.setData(BuyTimes.TYPE_XUNHUI)],
  ['times10', PageId.TONGYONG_BUY_TIMES, (p) => p.setData(BuyTimes.TYPE_STAFFEMPLOY)],
  ['source', PageId.ITEM_GET_TUJING, (p) => p.setData(5, null, null, 120)],
  ['sourceShop', PageId.ITEM_GET_TUJING, (p) => p.setData(4, [5, 2, 33], null, 120)],
  ['prop', PageId.PROP_GET_WAY, (p) => p.setData(5532)],
  ['buy', PageId.ITEM_TIPS_SY, (p) => p.setMusicData(104, 5, 100, 12)],
  ['choose3', PageId.BEIBAO_SELECTREWARD, (p) => p.setData(123, 12)],
  ['yyb', PageId.EXCHANGE_YYB_PAGE, () => {}],
  ['tip', PageId.COMMON_BUY_TIP_PAGE, (p) => p.setData('您已经拥有该导师，确认要重复购买吗？重复的导师将根据品质转化为导师深化材料', [14, 1200], [104, 20])],
  ['limit', PageId.TIPS_OPEN_LIMIT_PAGE, (p) => p.setData(5, 4)],
  ['card', PageId.TIPS_OPEN_LIMIT_PAGE, (p) => p.setData(0, 4, 2)],
  ['next', PageId.SYSTEMOPEN_RIGHTNOW, () => {}],
  ['skill1', PageId.SKILL_ADD_EFF, (p) => p.setData([2], 9)],
  ['skill3', PageId.SKILL_ADD_EFF, (p) => p.setData([2, 7, 12], 9)],
  ['skill5', PageId.SKILL_ADD_EFF, (p) => p.setData([2, 7, 12, 9, 20], 9)],
  ['stages', PageId.COMMON_REWARDSHOW, (p) => p.setData(Preview.TG)],
  ['gig', PageId.COMMON_REWARDSHOW, (p) => p.setData(Preview.TG)],
  ['karaoke', PageId.COMMON_REWARDSHOW, (p) => p.setData(Preview.QMKG, false, true)],
];
/**
 * May stand below the table that uses it, because the fill functions read it only when their page
 * opens, and by then the test has loaded the text.
 */
let terms = '';

test('shots', async () => {
  const height = Number(import.meta.env.VITE_H ?? 1280);
  // Names separated by commas; empty ones are dropped, so 'alert,' picks one entry. With no names
  // left, everything is drawn.
  const only = (import.meta.env.VITE_ONLY ?? '').split(',').filter(Boolean);
  const { tell, open, root } = await openPopups({
    pveMgr: { pveId: 5, getProvinceIdAndCityId: (id: number) => ['浙江', `杭州${id}`], getSkillAdd: () => 5 },
    starMgr: {
      getStarByIndex: () => ({ starSpellLv: [1, 1, 1, 1] }),
      getStarById: () => ({ starXing: 3 }),
      getStarIcon: (id: number) => `ui/icon/star_${id}.png`,
      getStarSkillDesc: () => "预售销量<span style='color:#98ff6f'>+12%</span>",
    },
    guideMgr: Object.assign(new EventDispatcher(), { guid_id: 0, getSysopen: () => true, getSystemOpen: () => [{ id: 4, name: '艺人招募', describe: '寻找未来的巨星', icon: 'tu_xt4', task: 4, rank_show: 1 }] }),
  });
  terms = await (await fetch('/build/game/common/yonghuxieyi.txt')).text();
  // From here on the loader fetches real files, so this has to come before the loads below.
  // `loader.source` must be a mock already for this to work.
  vi.mocked(loader.source).mockImplementation((address) => fetch(`/build/game/common/${address}`));
  stage.setSize(720, height);
  // Height beyond 1280 is split between top and bottom: 1600 gives 160 each, 1280 gives 0.
  const margin = (height - 1280) / 2;
  Object.assign(app, { top_offsetY: margin, bottom_offsetY: margin });
  root.resize(720, height);
  // The handlers do nothing, as loaded() below waits for the font and the atlases together.
  for (const file of ['ttf/ZiTi.ttf', 'res/atlas/ui/icon.atlas', 'res/atlas/ui/tongyong.atlas']) loader.load(file, Handler.create(null, () => {}));
  await loaded();
  tell((server) => {
    server.SetVip(3);
    server.SetDiamond(900);
    server.SetDollar(12000);
    server.SetCompanyLv(25);
    server.SetVipJiFen(100);
    server.SetMingQuBuyCount(1);
    server.SetBuyStaffTaskCount(3);
  });
  for (const [name, id, fill] of shots) {
    if (only.length && !only.includes(name)) continue;
    await open(id as any, fill);
    await loaded();
    pass(1000, 50);
    // 'gig' is filled just like 'stages' and differs only by this second tab. The choice needs the
    // open page, and may ask for more resources, hence the second wait.
    if (name === 'gig') root.general.getPage(PageId.COMMON_REWARDSHOW)!.view.btn_tab.selectedIndex = 1;
    if (name === 'choose3') root.general.getPage(PageId.BEIBAO_SELECTREWARD)!.view.list_reward.selectedIndex = 1;
    await loaded();
    pass(300, 50);
    stage.frame();
    // Copied right after the frame with no await in between, so nothing can change the stage
    // before its picture is taken.
    const copy = document.createElement('canvas');
    copy.width = 720;
    copy.height = height;
    const context = copy.getContext('2d')!;
    // A plain ground for the parts of the stage that are transparent.
    context.fillStyle = '#4a3a6a';
    context.fillRect(0, 0, 720, height);
    context.drawImage(stage.canvas, 0, 0);
    // Cuts off the head of the data URL; writeFile wants the bare base64 text.
    const data = copy.toDataURL('image/png').split(',')[1];
    // The height is part of the name, as in alert.1280.png, so runs with different heights do not
    // overwrite each other.
    await commands.writeFile(`/work/main/build/cache/pop/${name}.${height}.png`, data, { encoding: 'base64' } as any);
    // Otherwise the next picture would show this page too.
    root.general.closeAll();
    pass(100, 50);
  }
  expect(1).toBe(1);
}, 120_000);
