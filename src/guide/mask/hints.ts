import type { Hole } from './Hole';

/** An explanation below the hole: a box of its view, where it stands, and what it says. */
export interface Hint {
  box: `box_${number}`;
  /** Where the scene puts it, if nothing is said here. */
  x?: (hole: Hole) => number;
  y?: (hole: Hole) => number;
  /** Texts and properties of its parts. */
  parts?: Readonly<Record<string, string | { visible?: boolean; x?: number }>>;
}

const MIDDLE = 360;

/** Sheets beside the hole stand on the side with room. */
const onRight = (hole: Hole) => 192 + hole.reach;
const onLeft = (hole: Hole) => -onRight(hole);
const halfway = ({ reach }: Hole) => -76 - reach;
const above = ({ height }: Hole) => -(height + 225);
const tells = (text: string): Hint => ({ box: 'box_1', parts: { txt_desc1: text } });

const besides: Readonly<Record<number, readonly [right: Hint, left: Hint]>> = {
  1: [
    { box: 'box_0', x: onRight, y: halfway },
    {
      box: 'box_4',
      x: onLeft,
      y: halfway,
      parts: { txt_name4: '艺人位置', txt_desc4: '把艺人放在合适的位置，录制效果更好。' },
    },
  ],
  4: [
    { box: 'box_5', x: onRight, y: halfway },
    { box: 'box_4', x: onLeft, y: halfway },
  ],
};

const hints: Readonly<Record<number, Hint>> = {
  2: tells('在这里可以查看格莱美的对应曲风'),
  3: tells('音乐盒可根据卡片曲风和品质创作出对应的唱片'),
  5: { box: 'box_2' },
  6: tells('在这里可以查看艺人技能类型信息'),
  7: {
    box: 'box_3',
    y: ({ reach }) => -200 - 2 * reach,
    parts: {
      txt_tx_name: '唱片曲风',
      txt_tx: '随着唱片难道的提高，会有唱片曲风之外的曲风需求，录制时需要多加注意~',
    },
  },
  8: {
    box: 'box_3',
    y: ({ reach }) => -200 - reach,
    parts: {
      txt_tx_name: '唱片特性',
      txt_tx: '不同曲风的唱片拥有不同的特性，录制时需要注意对唱片特性的利用。',
    },
  },
  9: { box: 'box_6', parts: { box_type: { visible: false } } },
  10: { box: 'box_6', parts: { box_star: { visible: false } } },
  11: {
    box: 'box_7',
    y: above,
    parts: {
      box_7_0: { visible: false },
      box_7_1: { x: 0 },
      txt_desc7_1: '从下方两个市场中选择一个进行海外发行，唱片销量会计入相应市场的排行榜中',
    },
  },
  12: {
    box: 'box_7',
    x: ({ width }) => 200 - width / 2,
    y: above,
    parts: {
      txt_name7_0: '合成结果',
      txt_desc7_0: '此处放置唱片可影响最终合成唱片的曲风',
      txt_desc7_1: '此处放置唱片可影响合成唱片的最终销量',
    },
  },
};

export const hintFor = (type: number, hole: Hole): Hint | undefined =>
  besides[type]?.[hole.middle.x < MIDDLE ? 0 : 1] ?? hints[type];
