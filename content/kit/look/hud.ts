/*
 * Describes the pictures of the main screen: buttons, signs, boards, grounds and number fonts.
 * Small factories turn a picture name, a word and a size into layers, the tables call them under
 * full image paths, and the last export merges the tables. Insets run top, right, bottom, left,
 * and many are worked out from the height of the piece. The tables are filled while the module
 * loads, so caption and the other constants must stand above their first use; thing and gate are
 * hoisted, but they still need caption to be set.
 */
import { ink, type ToneName, tones } from '../palette';
import { digitSheet, type Layer, type Skin, skin, tag } from './skin';

/** Words under a thing, as they stand on every button of the main screen. */
const caption = (text: string, size = 25): Layer => ({
  draw: 'text',
  text,
  size,
  color: ['#ffffff', '#fff3d6'],
  edge: ink.outline,
});

/** A thing with its name below it: they lie on the city itself, without a ground of their own. */
function thing(picture: string, text: string, width = 92, height = 92, size = 25): Skin {
  // The strip for the caption grows with its letters. With the defaults it is 33 high: the
  // caption's box runs from 59 to 91, while the picture's box ends at 66. The two overlap by 7,
  // and the caption is listed second so that its outlined words lie over the picture.
  const foot = size + 8;
  return skin(width, height, undefined, [
    { draw: 'picture', picture, size: 0.94, rim: '#ffffff', inset: [2, 0, foot - 7, 0] },
    { ...caption(text, size), inset: [height - foot, 0, 1, 0] },
  ]);
}

/** An event or an offer: its foot stays free for the time that is left. */
const event = (picture: string, text: string): Skin =>
  skin(92, 92, undefined, [
    { draw: 'picture', picture, size: 0.96, rim: '#ffffff', inset: [1, 0, 32, 0] },
    { ...caption(text, 24), inset: [46, 0, 18, 0] },
  ]);

/** The same on a raised plate, for the ways that lead through the game. */
function gate(picture: string, text: string, tone: ToneName, width = 100, height = 108): Skin {
  // Subtracting from the height keeps the upper layers at fixed places: the shadow ends at 98, the
  // plate at 94 and the picture at 84, whatever the height. Only the caption follows the bottom
  // edge, starting at 70 in a piece 108 high and at 66 in one of 104. A height below 98 would turn
  // the shadow's bottom inset negative.
  return skin(width, height, undefined, [
    { draw: 'shadow', inset: [14, 10, height - 98, 10], opacity: 0.45, blur: 2, radius: 30 },
    { draw: 'plate', tone, radius: 30, lip: 7, inset: [4, 6, height - 94, 6] },
    { draw: 'picture', picture, size: 0.8, rim: '#ffffff', inset: [6, 8, height - 84, 8] },
    { ...caption(text, 27), inset: [height - 38, 0, 2, 0] },
  ]);
}

/** A small round sign of what a number counts. */
const sign = (picture: string, tone: ToneName): Skin =>
  skin(46, 46, undefined, [
    { draw: 'plate', tone, radius: 22, lip: 4, inset: [1, 1, 1, 1], gloss: false },
    { draw: 'picture', picture, size: 0.66, dy: -2 },
  ]);

/**
 * The button with three bars draws the same path twice: first 12 wide in the dark edge colour,
 * then 6 wide in white, which leaves an outline of 3 on either side. Both paths must change
 * together and keep this order, or the white would be covered. In the event buttons the caption's
 * box ends at 74 of 92, so 18 stay free below it.
 */
const buttons: Record<string, Skin> = {
  // The row at the foot of the screen.
  'ui/hud/btn_yiren.png': gate('microphone', '艺人', 'pink'),
  'ui/hud/btn_daoshi.png': gate('musical-score', '导师', 'violet'),
  'ui/hud/btn_yuangong.png': gate('necktie', '员工', 'blue'),
  'ui/hud/btn_zhaomu.png': gate('glowing-star', '招募', 'amber'),
  'ui/hud/btn_shanghui.png': gate('handshake', '商会', 'green'),
  'ui/hud/btn_beibao.png': gate('backpack', '背包', 'orange'),
  'ui/hud/btn_yuanqu.png': gate('ferris-wheel', '园区', 'blue'),
  'ui/hud/btn_gongsi.png': gate('office-building', '公司', 'pink'),
  'ui/hud/btn_renwu.png': thing('clipboard', '任务', 84, 90),
  'ui/hud/btn_zhuangxiu.png': thing('couch-and-lamp', '装修', 88, 90),
  // Behind the menu button.
  'ui/hud/btn_haoyou.png': thing('busts-in-silhouette', '好友', 80, 86),
  'ui/hud/btn_youjian.png': thing('closed-mailbox-with-raised-flag', '邮件', 80, 86),
  'ui/hud/btn_baozhi.png': thing('rolled-up-newspaper', '日报', 80, 86),
  'ui/hud/btn_duihuan.png': thing('admission-tickets', '兑换', 80, 86),
  'ui/hud/btn_shezhi.png': thing('gear', '设置', 80, 86),
  'ui/hud/btn_gonggao.png': thing('loudspeaker', '公告', 80, 86),
  'ui/hud/btn_gengduo.png': skin(80, 84, undefined, [
    { draw: 'shadow', inset: [12, 6, 2, 6], opacity: 0.45, blur: 2, radius: 28 },
    { draw: 'plate', tone: 'violet', radius: 28, lip: 7, inset: [2, 4, 6, 4] },
    {
      draw: 'path',
      path: 'M25 27H55M25 39H55M25 51H55',
      stroke: tones.violet.edge,
      width: 12,
    },
    { draw: 'path', path: 'M25 27H55M25 39H55M25 51H55', stroke: '#ffffff', width: 6 },
  ]),
  // Events and offers.
  'ui/hud/btn_1hddt.png': event('party-popper', '活动'),
  'ui/hud/btn_1qrzl.png': event('spiral-calendar', '七日'),
  'ui/hud/btn_1yysd.png': event('musical-notes', '盛典'),
  'ui/hud/btn_1jijin.png': event('money-bag', '基金'),
  'ui/hud/btn_1libao.png': event('wrapped-gift', '礼包'),
  'ui/hud/btn_1chongbang.png': event('rocket', '冲榜'),
  'ui/hud/btn_2phb.png': event('trophy', '排行榜'),
  'ui/hud/btn_1shangcheng.png': event('shopping-cart', '商城'),
  'ui/hud/btn_1xyzm.png': event('shooting-star', '心愿'),
  'ui/hud/btn_1djzy.png': event('headphone', 'DJ之夜'),
  'ui/hud/btn_2wjdc.png': event('memo', '问卷'),
  'ui/hud/btn_shouchong.png': event('gem-stone', '首充'),
  'ui/hud/btn_yueka.png': event('tear-off-calendar', '月卡'),
  'ui/hud/btn_xinshou.png': event('balloon', '新人'),
  'ui/hud/btn_1xslb.png': event('hourglass-not-done', '限时'),
  'ui/hud/btn_yanhui.png': thing('clinking-glasses', '宴席'),
  'ui/hud/btn_hongbao.png': thing('red-envelope', '红包'),
  'ui/hud/btn_xiaoxi.png': thing('love-letter', '私信'),
  'ui/hud/btn_yugao.png': thing('locked-with-key', '预告', 88, 90),
  'ui/hud/btn_ceshi.png': skin(72, 40, undefined, [
    { draw: 'shape', fill: ['#2b1648', '#1c0d33'], radius: 14, alpha: 0.5 },
    { draw: 'text', text: '测试', size: 22, alpha: 0.8 },
  ]),
  'ui/hud/btn_shousuo.png': skin(72, 44, undefined, [
    { draw: 'shape', fill: ['#2b1648', '#1c0d33'], radius: 20, alpha: 0.72, inset: [4, 8, 4, 8] },
    { draw: 'glyph', glyph: 'arrow', color: '#ffe08f', size: 0.7 },
  ]),
};

/** The rounds of the world draft. */
const rounds: Record<string, Skin> = {
  ...Object.fromEntries(
    ['crown', 'trophy', '1st-place-medal'].map((picture, i) => [
      `ui/hud/tu_bp${i + 1}.png`,
      skin(80, 80, undefined, [{ draw: 'picture', picture, size: 0.86, rim: '#ffffff' }]),
    ]),
  ),
  ...Object.fromEntries(
    ['32强', '16强', '8强', '半决赛', '决赛'].map((name, i) => [
      `ui/hud/tu_bpd${i + 1}.png`,
      skin(96, 32, undefined, [caption(name, 24)]),
    ]),
  ),
};

/**
 * The small dot is a white disc of 28 with a red plate inset by 2 on each side, which leaves a
 * thin white ring. Pieces made by sign get a plate of 44 × 44 with radius 22, a full circle; the
 * two of 64 × 64 stand without a plate.
 */
const signs: Record<string, Skin> = {
  'ui/hud/tu_tips1.png': skin(28, 28, undefined, [
    { draw: 'shape', fill: '#ffffff', radius: 14 },
    { draw: 'plate', tone: 'red', radius: 12, lip: 3, inset: [2, 2, 2, 2] },
  ]),
  'ui/hud/btn_1renwu.png': sign('bullseye', 'amber'),
  'ui/hud/btn_1renwu3.png': sign('chart-increasing', 'green'),
  'ui/hud/tu_nengli.png': sign('high-voltage', 'violet'),
  'ui/hud/tu_xiaoyi.png': sign('chart-increasing', 'green'),
  'ui/hud/tu_gelaimei.png': sign('trophy', 'violet'),
  'ui/hud/tu_liaotian.png': sign('speech-balloon', 'blue'),
  'ui/hud/tu_laba.png': sign('megaphone', 'pink'),
  'ui/hud/tu_youjian2.png': skin(64, 64, undefined, [
    { draw: 'picture', picture: 'closed-mailbox-with-raised-flag', size: 0.92, rim: '#ffffff' },
  ]),
  'ui/hud/tu_ribao2.png': skin(64, 64, undefined, [
    { draw: 'picture', picture: 'rolled-up-newspaper', size: 0.92, rim: '#ffffff' },
  ]),
};

/** The name of a building on its own board; a closed one has a lock on it. */
const board = (name: string, isLocked = false): Skin =>
  skin(150, 44, undefined, [
    { draw: 'plate', tone: isLocked ? 'gray' : 'violet', radius: 18, lip: 5, inset: [2, 4, 2, 4] },
    ...(isLocked
      ? [{ draw: 'glyph', glyph: 'lock', size: 0.6, edge: tones.gray.edge, inset: [0, 106, 6, 8] } as const]
      : []),
    {
      draw: 'text',
      text: name,
      size: 24,
      dx: isLocked ? 13 : 0,
      dy: -3,
      edge: tones[isLocked ? 'gray' : 'violet'].edge,
    },
  ]);

/** What stands in the park and in the international area, by the ends of the names of controls and pictures. */
export const places = {
  yyj: '音乐节',
  xgdd: '星光大道',
  gwzb: '全民选秀',
  xhyc: '名曲挑战',
  cjxt: '艺人招募',
  yrtg: '艺人通告',
  sczl: '门店经营',
  dl: '世界选秀',
  zq: '证券交易',
};

/**
 * Each place yields two pictures, an open board and a locked one: yyj gives mc_yyj.png and
 * suo_yyj.png with the same name on them. The nine places make 18 entries, and a new one in places
 * brings both of its boards along. On a locked board the lock has a box 36 wide at the left, so
 * the name moves 13 to the right.
 */
const boards: Record<string, Skin> = Object.fromEntries(
  Object.entries(places).flatMap(([end, name]) => [
    [`ui/hud/mc_${end}.png`, board(name)],
    [`ui/hud/suo_${end}.png`, board(name, true)],
  ]),
);

/**
 * Extra layers come after the main picture and so lie over it. In the piece of 220, insets of 120
 * from the top and the left give the chart a box of 100 × 100 in the lower right corner.
 */
const sticker = (size: number, picture: string, ...extra: Layer[]): Skin =>
  skin(size, size, undefined, [{ draw: 'picture', picture, size: 0.86, rim: '#ffffff' }, ...extra]);

/** Pictures of the pages around the main screen. */
const pages: Record<string, Skin> = {
  'ui/xinwen/tu_zhibo.png': tag('直播', 'red', 96, 46),
  'ui/xinwen/tu_taibiao.png': skin(230, 60, undefined, [
    { draw: 'shape', fill: ['#2b1648', '#1c0d33'], radius: 26, alpha: 0.7 },
    { draw: 'picture', picture: 'television', size: 0.74, inset: [0, 172, 0, 8] },
    { draw: 'text', text: '星光新闻台', size: 26, dx: 24, color: ['#ffffff', '#ffe9b8'] },
  ]),
  'ui/xinwen/tu_jiangbei.png': sticker(300, 'trophy'),
  'ui/gonggao/tu_laba.png': sticker(120, 'megaphone'),
  'ui/shezhi/tu_yinyue.png': sticker(64, 'musical-notes'),
  'ui/shezhi/tu_yinxiao.png': sticker(64, 'speaker-high-volume'),
  'ui/duanweitisheng/tu_dalou.png': sticker(220, 'office-building', {
    draw: 'picture',
    picture: 'chart-increasing',
    size: 0.9,
    rim: '#ffffff',
    inset: [120, 0, 0, 120],
  }),
};

/**
 * The strip behind the foot row leaves its top 14 empty, then has a golden line from 14 to 18 and
 * a faint light one from 20 to 22. Both lines lie within the first 40, the top number of its
 * border string. A number after a slash in a colour is its opacity, so the ground at the top fades
 * from .75 to nothing.
 */
const grounds: Record<string, Skin> = {
  /** Leads from one area to another; the marker lies around the one that is shown. */
  'ui/hud/btn_qy_yq.png': gate('ferris-wheel', '园区', 'green', 92, 104),
  'ui/hud/btn_qy_gj.png': gate('globe-showing-asia-australia', '国际', 'blue', 92, 104),
  'ui/hud/tu_xuanzhong.png': skin(104, 104, undefined, [
    { draw: 'shape', fill: 'none', stroke: '#fff3b0', width: 10, radius: 36, alpha: 0.7 },
    { draw: 'shape', fill: 'none', stroke: '#ff8a1e', width: 5, radius: 34, inset: [2, 2, 2, 2] },
  ]),
  /** Behind the row at the foot. */
  'ui/hud/di_dibu.png': skin(80, 122, '40,20,40,20', [
    { draw: 'shape', fill: ['#5d3b98', '#3b2470', '#2a1854'], inset: [14, 0, 0, 0] },
    { draw: 'shape', fill: ['#ffe08f', '#f5a52e'], inset: [14, 0, 104, 0] },
    { draw: 'shape', fill: '#ffffff', inset: [20, 0, 100, 0], alpha: 0.16 },
  ]),
  /** Behind the player and his numbers, so that they can be read over any city. */
  'ui/hud/di_dingbu.png': skin(16, 120, '0,4,0,4', [{ draw: 'shape', fill: ['#1c0d33/.75', '#1c0d33/0'] }]),
  'ui/hud/di_renwu.png': skin(96, 64, '28,40,32,40', [
    { draw: 'shadow', inset: [8, 4, 1, 4], opacity: 0.4, blur: 2, radius: 28 },
    {
      draw: 'shape',
      fill: ['#5a3d94', '#3d2672'],
      stroke: '#ffd77a',
      width: 3,
      radius: 28,
      inset: [1, 2, 5, 2],
    },
    { draw: 'shape', fill: '#ffffff', radius: 10, inset: [7, 24, 46, 24], alpha: 0.14 },
  ]),
  'ui/hud/di_caidan.png': skin(96, 96, '40,40,40,40', [
    { draw: 'shape', fill: ['#4a3182', '#2c1a58'], stroke: '#ffd77a', width: 3, radius: 30, alpha: 0.94 },
  ]),
};

/**
 * The width allows one cell of the given step for each character, so the sheet string alone
 * decides how wide the picture becomes. The height is 1.3 times the letter size, rounded: size 22
 * gives 29.
 */
const numbers = (size: number, color: readonly string[], sheet: string, step: number): Skin =>
  skin(sheet.length * step, Math.round(size * 1.3), undefined, [
    { draw: 'letters', letters: sheet, size, color, edge: ink.outline },
  ]);

/** Ability and income: digits stand close, and the units behind them take more room. */
const amounts = (size: number, step: number): Skin => {
  // Eleven digit cells, counting the point, stand before three unit cells. With a step of 32 the
  // picture is 448 wide; the digits fill 0 to 352 and the units run from 356 to 452. That is still
  // three full cells, only moved 4 to the right, which is why their right inset is -4. The units
  // are also drawn 2 smaller than the digits.
  const [digits, units] = ['0123456789.', '万亿兆'];
  const look = { draw: 'letters', color: ['#ffffff', '#ffe9b8'], edge: ink.outline } as const;
  const width = (digits.length + units.length) * step;
  return skin(width, Math.round(size * 1.3), undefined, [
    { ...look, letters: digits, size, inset: [0, units.length * step, 0, 0] },
    { ...look, letters: units, size: size - 2, inset: [0, -4, 0, digits.length * step + 4] },
  ]);
};

/** The place on a ranking: narrow digits between two wide signs, each of which leans away from them. */
const place = (size: number, step: number): Skin => {
  // The sheet holds ten digits, then 第, then 名. With size 21 and step 30, end is 300 and lean is
  // 4.5, the spare room on one side of a centred sign. 第 gets the box 295.5 to 325.5 and 名 the box
  // 334.5 to 364.5, each still 30 wide. In a line such as 第5名 the first therefore moves left and
  // the last right, which opens a gap around the digits. A size above the step would make lean
  // negative and reverse this.
  const digits = '0123456789';
  const look = { draw: 'letters', size, color: ['#ffffff', '#ffe9b8'], edge: ink.outline } as const;
  const [end, lean] = [digits.length * step, (step - size) / 2];
  return skin((digits.length + 2) * step, Math.round(size * 1.3), undefined, [
    { ...look, letters: digits, inset: [0, 2 * step, 0, 0] },
    { ...look, letters: '第', inset: [0, step + lean, 0, end - lean] },
    { ...look, letters: '名', inset: [0, -lean, 0, end + step + lean] },
  ]);
};

/**
 * The arguments are the letter size and the cell width. Whatever cuts these sheets into characters
 * has to use the same widths and order: changing a step or a character moves the cells behind it.
 */
const fonts: Record<string, Skin> = {
  'ui/hud/font_shuzi.png': amounts(23, 32),
  'ui/hud/font_mingci.png': place(21, 30),
  'ui/hud/font_vip.png': numbers(22, ['#fffbe0', '#ffd24a'], digitSheet, 14),
};

/**
 * The seven tables have no key in common, so their order does not matter now. If a path were
 * repeated, the later table would win without any error.
 */
export const hudSkins: Record<string, Skin> = {
  ...buttons,
  ...rounds,
  ...signs,
  ...boards,
  ...pages,
  ...grounds,
  ...fonts,
};
