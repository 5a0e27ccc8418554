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

const beside = (hole: Hole) => 192 + hole.reach;
const above = ({ height }: Hole) => -(height + 225);
const tells = (text: string): Hint => ({ box: 'box_1', parts: { txt_desc1: text } });

const besideLeft: Hint = { box: 'box_5', x: beside, y: ({ reach }) => -76 - reach };
const besideRight: Hint = { box: 'box_4' };

const hints: Readonly<Record<number, Hint>> = {
  1: { box: 'box_0', x: beside, y: ({ reach }) => -76.5 - reach },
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

/** The explanation of a type. One of them stands on the side where there is room. */
export function hintFor(type: number, hole: Hole): Hint | undefined {
  if (type === 4) return hole.middle.x < MIDDLE ? besideLeft : besideRight;
  return hints[type];
}
