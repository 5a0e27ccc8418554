import { app } from '../../../core/app';
import { rowOfLevel } from '../../../templates/rowOfLevel';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getStrQualityByType } from '../../display/texts';

/** Items and their counts in turn. */
type Rewards = readonly number[];

/** What the player's stage gives, or the next one. */
export interface Stage {
  isNow: boolean;
  /** What the stage is called while the player is in it. */
  caption?: string;
  limit: string;
  lines: readonly { name: string; reward: Rewards }[];
}

/** The chest of a stage. */
export interface Chest {
  isNow: boolean;
  title: string;
  limit: string;
  reward: Rewards;
  text?: string;
}

interface Kind {
  stages(): Stage[];
  chests(): Chest[];
}

/** What can be previewed: famous songs, by city; gigs and karaoke, by the level of the company. */
export const Preview = { MQTZ: 0, TG: 1, QMKG: 2 } as const;

const songs: Kind = {
  stages: () =>
    songBands().map(({ isNow, rows }) => ({
      isNow,
      caption: '当前进度',
      limit: `${cityName(rows[0].mqtz_company_lv[1])}前`,
      lines: rows.map((row) => ({ name: `${grade(row)}级名曲`, reward: row.mqtz_company_show })),
    })),
  chests: () =>
    songBands().map(({ isNow, rows: [row] }) => ({
      isNow,
      title: `${isNow ? '当前' : '下一'}阶段评分奖励内容`,
      limit: `到达${cityName(row.mqtz_company_lv[0])}`,
      reward: row.mqtz_box_show,
      text: row.mqtz_box_describe,
    })),
};

const gigs: Kind = {
  stages: () =>
    bandsOf(TemplateStore.data.tb_musci_show, 'yrtg_company_lv', companyLevel()).map(({ isNow, rows }) => ({
      isNow,
      limit: levels(rows[0].yrtg_company_lv),
      lines: rows.map((row) => ({ name: `${grade(row)}级通告`, reward: row.yrtg_company_show })),
    })),
  /** The next chest of the day, and the one after it. */
  chests() {
    const row = rowOfLevel(TemplateStore.data.tb_tgbox_award, companyLevel())!;
    const next = Math.min(app.player.GetTongGaoBoxId() + 1, row.max_box);
    return [next, next + 1]
      .filter((chest) => row[`award${chest}`]?.length)
      .map((chest) => ({
        isNow: chest === next,
        title: '当前阶段评分奖励内容',
        limit: levels(row.level_limit),
        reward: row[`award${chest}`],
        text: `今日最多可获得${row.max_box}个宝箱`,
      }));
  },
};

const karaoke: Kind = {
  stages: () => [],
  chests() {
    const { tb_box_award: rows } = TemplateStore.data;
    const now = rows.indexOf(rowOfLevel(rows, companyLevel())!);
    return rows.slice(now, now + 2).map(({ level_limit, award }, i) => ({
      isNow: i === 0,
      title: `${i === 0 ? '当前' : '下一'}阶段K歌奖励内容`,
      limit: levels(level_limit),
      reward: award,
    }));
  },
};

export const previews: Readonly<Record<number, Kind>> = {
  [Preview.MQTZ]: songs,
  [Preview.TG]: gigs,
  [Preview.QMKG]: karaoke,
};

const companyLevel = () => app.player.GetCompanyLv();
const levels = ([first, last]: readonly number[]) => `企业等级${first}-${last}`;
const cityName = (city: number) => app.pveMgr.getProvinceIdAndCityId(city).join('') ?? '';
const grade = ({ quality }: Row<'tb_musci_show'>) => getStrQualityByType(quality + 1);

function songBands() {
  const rows = TemplateStore.data.tb_musci_show.filter((row) => row.mqtz_company_show?.length);
  return bandsOf(rows, 'mqtz_company_lv', app.pveMgr.pveId);
}

/** The rows whose range holds the progress of the player, and those of the next range. Ranges may overlap. */
function bandsOf(
  rows: readonly Row<'tb_musci_show'>[],
  range: 'mqtz_company_lv' | 'yrtg_company_lv',
  progress: number,
) {
  const next: number | undefined = rows.find((row) => row[range][0] > progress)?.[range][0];
  return [progress, next]
    .map((value, i) => ({
      isNow: i === 0,
      rows: rows.filter(({ [range]: [first, last] }) => value && first <= value && value <= last),
    }))
    .filter((band) => band.rows.length > 0);
}
