import { PlayerData } from '../../objects/player/PlayerData';
import { AssetPath } from '../../ui/registry/AssetPath';
import { QuestType } from '../../ui/registry/QuestType';
import { SystemId } from '../../ui/registry/SystemId';

const { BM_TYPE_LYP, BM_TYPE_GGB, BM_TYPE_FXB, BM_TYPE_TGB } = PlayerData;

export interface Department {
  readonly name: string;
  readonly icon: string;
  readonly title: string;
  /** The room behind its window. */
  readonly place: string;
  /** What its window shows of its own. */
  readonly panel: 'view_luzhi' | 'view_gongguan' | 'view_faxing' | 'view_sw';
  /** The type of the main quests that send the player there. */
  readonly quest: number;
  /** What an extension improves, and the system that it needs. */
  readonly effect: string;
  readonly system?: number;
  /** What its ability is good for. */
  readonly hint: string;
}

const picture = (name: string) => `${AssetPath.ui}bumen/${name}.png`;

/** The departments by type. */
export const departments: Readonly<Record<number, Department>> = {
  [BM_TYPE_LYP]: {
    name: '录音室',
    icon: picture('tu_lyp'),
    title: picture('bt_lys'),
    place: `${AssetPath.ui}tongyong/bg_warm.jpg`,
    panel: 'view_luzhi',
    quest: QuestType.STUDIO,
    effect: '歌曲融合基础销量+{0}',
    system: SystemId.SYS_GE_CREAT,
    hint: '部门能力越高，唱片初始评分越高',
  },
  [BM_TYPE_GGB]: {
    name: '公关部',
    icon: picture('tu_ggb'),
    title: picture('bt_ggb'),
    place: `${AssetPath.ui}yuangong/bg_office.jpg`,
    panel: 'view_gongguan',
    quest: QuestType.PUBLICITY,
    effect: '核心粉丝上限占比+{0}%',
    hint: '部门能力越高，后援会消耗越低',
  },
  [BM_TYPE_FXB]: {
    name: '市场部',
    icon: picture('tu_scb'),
    title: picture('bt_scb'),
    place: `${AssetPath.ui}tongyong/bg_shop.jpg`,
    panel: 'view_faxing',
    quest: QuestType.PUBLISHING,
    effect: '海外发行钞票收益+{0}',
    system: SystemId.SYS_HWFX,
    hint: '部门能力越高，发行唱片获得的钞票越多',
  },
  [BM_TYPE_TGB]: {
    name: '商务部',
    icon: picture('tu_swb'),
    title: picture('bt_swb'),
    place: `${AssetPath.ui}shangwubu/bg_office.jpg`,
    panel: 'view_sw',
    quest: QuestType.BUSINESS,
    effect: '竞拍可额外获得筹码+{0}',
    system: SystemId.SYS_SHANGWU_JP,
    hint: '部门能力越高，品牌预算追加消耗越低',
  },
};
