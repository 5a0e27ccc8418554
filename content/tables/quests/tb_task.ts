import { itemIds } from '../ids';
import { table } from '../table';

const { diamond, coin, banknote, disk, training } = itemIds;

/** Kinds of main quests: where each is done follows from it. */
const Kind = { RECORD: 5, CHESTS: 63, POLICIES: 65, SCALE: 67 } as const;
/** A quest can begin with the banner of a chapter. */
const CHAPTER = 4;

interface Quest {
  id: number;
  type: number;
  target: number;
  /** The goal stands in place of "{0}". */
  shuoming: string;
  describe: string;
  reward: number[];
  yindao?: number;
  guid_type?: number;
  story?: number[];
}

/** The main quests in their order. Each leads only to what the game has. */
const quests: Quest[] = [
  {
    id: 1,
    type: Kind.RECORD,
    target: 1,
    shuoming: '录制{0}张唱片',
    describe: '公司的第一张唱片！好音乐，值得被更多人听见。',
    reward: [coin, 1000, diamond, 50, disk, 2],
  },
  {
    id: 2,
    type: Kind.CHESTS,
    target: 1,
    shuoming: '打开{0}个活跃宝箱',
    describe: '完成每日任务获得活跃度，活跃度足够就能打开宝箱。',
    reward: [coin, 1500, diamond, 50],
    yindao: 133,
    guid_type: CHAPTER,
    story: [1],
  },
  {
    id: 3,
    type: Kind.SCALE,
    target: 2,
    shuoming: '企业规模提升到{0}级',
    describe: '公司小有起色，去老板室提升企业规模吧！',
    reward: [banknote, 5000, diamond, 80],
    yindao: 67,
  },
  {
    id: 4,
    type: Kind.POLICIES,
    target: 1,
    shuoming: '制定{0}项企业政策',
    describe: '老板室里可以制定企业政策，为公司选好发展的方向吧！',
    reward: [coin, 3000, training, 10, diamond, 100],
    yindao: 69,
  },
  {
    id: 5,
    type: Kind.CHESTS,
    target: 5,
    shuoming: '打开{0}个活跃宝箱',
    describe: '每日任务和每周任务都能带来活跃度，五个宝箱等您打开！',
    reward: [coin, 5000, diamond, 150, disk, 5],
  },
];

export default table(
  quests.map((quest) => ({ extra: 0, yindao: 0, guid_type: 0, story: [], condition: [], ...quest })),
  { reward: 'pairs' },
  { sparse: true },
);
