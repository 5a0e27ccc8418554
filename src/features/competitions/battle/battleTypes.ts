import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageId } from '../../../ui/registry/PageId';
import type { BattleRecord } from '../../guild/battle/battleRecord';
import type { AuditionResult } from '../world/fights/DingliuDraftResultPage';

/** What a kind of fight has of its own. */
export interface BattleType {
  /** The picture of its title, if it is not that of the scene. */
  readonly title?: string;
  /** Who can skip it, by a VIP level or a district: the ends of the columns that tell. Everybody, if missing. */
  readonly skip?: 'syyc' | 'qmxx';
  /** After so many victories in a row a fighter leaves. */
  readonly mostWins?: number;
  /** The players behind the fighters are named; the sides show the logos of their guilds. */
  readonly hasOwners?: true;
  readonly hasLogos?: true;
  /** The fight stays on the screen until its result, the page that `end` opens, is closed. */
  readonly staysUnder?: number;
  /** Shows the result. `shield` is what is left of the rival's. */
  readonly end?: (record: BattleRecord, shield: number) => void;
}

const showOutcome =
  (isScale: boolean): BattleType['end'] =>
  ({ fightData: { my_info, target_info: rival }, result, award }, shield) => {
    if (isScale) app.qiyeMgr.qiyeBossData(1, award);
    const outcome = {
      t_guid: rival.own_guid ?? '',
      t_head: rival.own_head ?? '',
      t_name: rival.own_name ?? '',
      t_force: rival.hp,
      t_c_name: rival.name ?? '',
      total_hudun: Math.floor(rival.max_shield ?? 0),
      cur_hudun: Math.floor(shield),
      is_hot: false,
      type: result,
      my_head: '',
      my_name: app.player.GetName(),
      my_force: my_info.hp,
      is_qiye: isScale,
      award,
    };
    app.uiRoot.topUnder.open(PageId.SHANGYEYANCHU_BATTLE_RESULT, (page) => page.setData(outcome));
    app.pvpMgr.sendHandel('updata_hot');
  };

function showMarket({ result, award }: BattleRecord): void {
  const player = app.player;
  const row = TemplateStore.getSczl_hardTempById(player.GetMarkHoldQiShu()) as
    | { difficulty_section?: readonly unknown[] }
    | null
    | undefined;
  const isSczl = !!row?.difficulty_section && player.GetMarkHoldId() >= row.difficulty_section.length;
  app.open(PageId.PVE_CHALLENGE_SETTLE_PAGE, { isWin: result === 1, reward: award, isSczl });
}

/** The kinds of fights by the numbers under which they are opened. */
export const battleTypes: Readonly<Record<number, BattleType>> = {
  0: { skip: 'syyc', end: showOutcome(false) },
  1: {
    title: 'bt_cydbp',
    skip: 'qmxx',
    end: ({ award: reward, result: win, rank }) =>
      app.open(PageId.DRAFT_FIGHT_RESULT_PAGE, { reward, win, rank }),
  },
  2: {
    title: 'bt_cyzd2',
    end: ({ award, result }) => app.open(PageId.GEQU_CREATE_ONEROB_RESULT_PAGE, { award, result }),
  },
  3: { end: showOutcome(true) },
  5: {
    title: 'bt_jituanzhan',
    mostWins: 3,
    hasOwners: true,
    hasLogos: true,
    staysUnder: PageId.GROUP_BATTLE_RESULT_PAGE,
    end: ({ fightData: { my_info, target_info }, result }) =>
      app.open(PageId.GROUP_BATTLE_RESULT_PAGE, my_info, target_info, result),
  },
  6: {
    title: 'bt_dlzz',
    end: (record) => app.open(PageId.DINGLIU_DRAFT_RESULT_PAGE, record as unknown as AuditionResult),
  },
  7: { title: 'bt_dlzz', hasOwners: true },
  8: { title: 'bt_sczl', end: showMarket },
};
