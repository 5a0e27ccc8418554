import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import type { PlayerData } from '../../../objects/player/PlayerData';
import { Scope } from '../../../ui/page/Scope';

/** What a lineup is for. */
export interface Contest {
  /** What the player has chosen before, if that counts. */
  readonly stored?: (player: PlayerData) => string;
  /** Artists fight by one of their attributes, with what helps them in the stores. */
  readonly isOfStores?: true;
  readonly title: string;
  readonly button?: string;
  /** The best for it, by the attribute that counts. */
  readonly best: (attribute: number) => readonly number[];
  /** What the player reads while places are empty that must not be. */
  readonly incomplete?: string;
  readonly save: (lineup: string) => void;
  /** Whoever has opened the page closes it. */
  readonly staysOpen?: true;
  /** The picker lists artists in their order, and can hide those who stand there. */
  readonly hidesPlaced?: true;
}

const byAttribute = (attribute: number) =>
  app.starMgr.getStarSortByAttr(attribute).map(({ starId }) => starId);

/** The server answers within this time, or not at all. */
const PATIENCE = 3000;
const saving = new Scope({});

/** The page has closed when the answer comes. */
function saveWorldTeam(lineup: string): void {
  const player = app.player;
  const tell = () => {
    if (player.GetWorldDraftTeamInfo() !== lineup) return;
    saving.end();
    app.showTip('保存成功！~');
  };
  saving.end();
  saving.watch(player, 'WorldDraftTeamInfo', tell);
  saving.play([[PATIENCE, () => saving.end()]]);
  app.network.call_world_draft_team(lineup);
  tell();
}

/** By their numbers, which those who open the page know. */
export const contests: Readonly<Record<number, Contest>> = {
  // The draft of the world.
  1: {
    stored: (player) => player.GetWorldDraftTeamInfo(),
    title: 'xingguangdadao/bt_szzr',
    button: '保存阵容',
    best: () => app.starMgr.starList.map(({ starId }) => starId),
    save: saveWorldTeam,
    hidesPlaced: true,
  },
  // The star avenue.
  2: {
    stored: (player) => player.GetAosStarList(),
    isOfStores: true,
    title: 'xingguangdadao/bt_szzr',
    best: byAttribute,
    incomplete: '需要上阵{0}个艺人',
    save: (lineup) => app.network.call_aos_select_team(lineup, ''),
  },
  // The centre of the stage.
  3: {
    isOfStores: true,
    title: 'xingguangdadao/bt_szzr',
    best: byAttribute,
    incomplete: '需要上阵5个明星',
    save: (lineup) => app.network.call_c_select_team(lineup, ''),
    staysOpen: true,
  },
  // The draft of the country.
  4: {
    stored: (player) => player.GetDraftStarList(),
    title: 'jingjichang/bt_xxzr',
    best: () => readList<number>(app.starMgr.getStarSortByForce(5)),
    save: (lineup) => app.network.call_draft_select_team(lineup, '[]'),
  },
};
