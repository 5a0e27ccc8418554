import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { AssetPath } from '../../../ui/registry/AssetPath';

export const FundType = { STAFF: 1, ARTIST: 2, TUTOR: 3, CAR: 4 } as const;
/** The golden and the red grade of a fund. */
export const [GOLD, RED] = [0, 1] as const;
export type Grade = typeof GOLD | typeof RED;
export const FUND_DAYS = 14;
/** The marks of each fund begin with a word of their own. */
const MARKS = 32;

export type FundRow = Row<'tb_star_jijin'>;

/** Whom the funds of a grade can be for, in the issue that runs now. */
export const fundRows = (type: number, grade: Grade): FundRow[] =>
  TemplateStore.data.tb_star_jijin.filter(
    (row) => row?.time === app.player.JiJinQiShu(type) && row.type === type && row.star_type === grade + 1,
  );

/** Whom the player has chosen, or else the first. */
export function chosenRow(rows: readonly FundRow[], type: number, grade: Grade): FundRow | undefined {
  const order = grade === RED ? app.player.JiJinOrderIdRed(type) : app.player.JiJinOrderIdGold(type);
  return rows.find((row) => row.order === order) ?? rows[0];
}

const slotOf = ({ type, star_type }: FundRow): number => 2 * (type - 1) + star_type - 1;
export const isFundBought = (row: FundRow): boolean => app.player.GetJiJinBuyTime(slotOf(row)) > 0;

/** The first day whose reward waits for the player, 0 for none. */
export function dayToClaim(row: FundRow, today: number): number {
  for (let day = 1; day <= Math.min(today, FUND_DAYS); day++)
    if (!app.player.GetJiJinAwardBit(MARKS * slotOf(row) + day - 1)) return day;
  return 0;
}

export const rewardOfDay = (row: FundRow, day: number): readonly number[] | undefined =>
  row[`reward${day}` as 'reward1'];

interface Target {
  readonly name: string;
  /** The path of the head, or of the car. */
  readonly picture: string;
}

const { icon, ui } = AssetPath;

const targets: Readonly<Record<number, (id: number) => Target | null>> = {
  [FundType.STAFF](id) {
    const row = TemplateStore.getStaffTempById(id);
    return row && { name: row.name, picture: `${icon}${row.icon}.png` };
  },
  [FundType.ARTIST](id) {
    const row = TemplateStore.getArtistTempById(id);
    return row && { name: row.name, picture: `${icon}${row.icon}.png` };
  },
  [FundType.TUTOR](id) {
    const row = TemplateStore.getDaoshiTempById(id);
    return row && { name: row.name, picture: `${icon}${row.figure}.png` };
  },
  [FundType.CAR](id) {
    const row = TemplateStore.getCarTempById(id);
    return row && { name: row.name, picture: `${ui}chezi/${row.photo}.png` };
  },
};

/** Whom a fund is for. */
export const targetOf = ({ type, star_id }: FundRow): Target | null | undefined => targets[type]?.(star_id);
