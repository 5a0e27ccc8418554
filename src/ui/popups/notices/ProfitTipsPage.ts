/*
 * Fills a page with up to six lines, each giving a stage, a reward percentage and a mark for
 * whether the player has got there. `setData` only stores the mode; `onOpen` looks it up in
 * `modes`, has the lines built from a template table and writes them into the view. A mode set
 * after that does not change the page by itself.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../page/PageBase';
import { AssetPath } from '../../registry/AssetPath';

/** Which rewards are explained, and where the player has asked. */
export const ProfitTipMode = { MD: 0, XGDD: 1, TG: 2, MQTZ: 3 } as const;

const LINES = 6;
const STAGES = 10;
const PLAIN = 100;

interface Mode {
  readonly text: string;
  readonly title: string;
  readonly lines: () => readonly Line[];
}
interface Line {
  readonly stage: string;
  readonly percent: number;
  readonly isReached: boolean;
}

/** Stages come in chapters of ten. */
function avenueStage(id: number): string {
  // Without a row the name is worked out from the id: 10 gives 1-10 and 11 gives 2-1. Taking one
  // off before the remainder keeps the tenth stage from becoming 0.
  const row = TemplateStore.getStarlightTempById(id);
  const chapter = row?.highest_id ?? Math.ceil(id / STAGES);
  return `${chapter}-${row?.checkpoint ?? ((id - 1) % STAGES) + 1}`;
}

/**
 * The player must be past the stage in `level_limit`; standing at it is not enough.
 */
const gigs = (): Line[] =>
  (TemplateStore.data.tb_award_coefficient ?? [])
    .filter(({ award_coefficient }) => award_coefficient !== PLAIN)
    .map(({ award_coefficient: percent, level_limit: [stage] }) => ({
      stage: avenueStage(stage),
      percent,
      isReached: app.player.GetAosId() > stage,
    }));

/**
 * Names the city before the limit, since that is the one to pass. With a limit of 5 the line shows
 * city 4 and counts as reached once `pveId` is 5.
 */
const songs = (): Line[] =>
  (TemplateStore.data.tb_music_coefficient ?? [])
    .filter(({ award_coefficient }) => award_coefficient !== PLAIN)
    .map(({ award_coefficient: percent, level_limit: [city] }) => ({
      stage: app.pveMgr.getProvinceIdAndCityId(city - 1).join(''),
      percent,
      isReached: app.pveMgr.pveId >= city,
    }));

const modes: Readonly<Record<number, Mode>> = {
  [ProfitTipMode.MD]: {
    text: '通过指定关卡后，可获得名曲挑战奖励增益！',
    title: 'bt_mqtz',
    lines: songs,
  },
  [ProfitTipMode.XGDD]: {
    text: '通过指定关卡后，可获得艺人通告奖励增益！',
    title: 'bt_mxtg',
    lines: gigs,
  },
  [ProfitTipMode.TG]: {
    text: '通过星光大道指定关卡后，可获得艺人通告奖励增益！',
    title: 'bt_sysm',
    lines: gigs,
  },
  [ProfitTipMode.MQTZ]: {
    text: '通过门店经营指定关卡后，可获得名曲挑战奖励增益！',
    title: 'bt_sysm',
    lines: songs,
  },
};

/** How far the player must come for better rewards, and how far he is. */
export class ProfitTipsPage extends PageBase {
  override readonly viewName = 'ShouYiShuoMing_TIPSUI';
  /**
   * Matches no mode, which leaves the description empty and hides all the lines.
   */
  private mode = -1;

  setData(mode: number): void {
    this.mode = mode;
  }

  protected override onOpen(): void {
    const { view } = this;
    const mode = modes[this.mode];
    const lines = mode?.lines() ?? [];
    view.txt_desc.text = mode?.text ?? '';
    if (mode) view.image_title.skin = `${AssetPath.ui}shouyishuoming/${mode.title}.png`;
    // Goes through all the rows of the view, so those without a line are hidden. Lines after the
    // sixth are not shown.
    for (let i = 0; i < LINES; i++) {
      const line = lines[i];
      view[`box_line${i}`].visible = !!line;
      if (!line) continue;
      view[`label_level${i}`].text = line.stage;
      view[`label_add${i}`].text = `${line.percent}%`;
      view[`label_state${i}`].visible = !line.isReached;
      view[`image_state${i}`].visible = line.isReached;
    }
  }
}
