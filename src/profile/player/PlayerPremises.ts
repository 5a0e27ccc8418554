import { app } from '../../core/app';
import type { CompanyBuilding } from '../../map/buildings/CompanyBuilding';
import { PlayerData } from '../../objects/player/PlayerData';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';
import { PlayerStanding } from './PlayerStanding';

const { BM_TYPE_LYP, BM_TYPE_GGB, BM_TYPE_FXB, BM_TYPE_TGB } = PlayerData;
const departments = [BM_TYPE_LYP, BM_TYPE_GGB, BM_TYPE_FXB, BM_TYPE_TGB] as const;
const MAX_EXTENSION = 35;

const rewards = ['奖励较少', '奖励一般', '奖励较多', '奖励超多', '奖励爆棚'];
const scores = ['评分较低', '评分一般', '评分较高', '评分超高', '评分爆棚'];
const costs = ['消耗极大', '消耗较大', '消耗一般', '消耗较少', '消耗微小'];
/** What a better grade of a department's force changes. */
const grades: Record<number, readonly string[]> = {
  [BM_TYPE_LYP]: scores,
  [BM_TYPE_FXB]: rewards,
  [BM_TYPE_TGB]: rewards,
};

/** Whether the player could pay, without leading him anywhere. */
const affordable = (cost: readonly number[]) => app.itemMgr.checkItemCount(cost, 1, false, false);
const buildingOf = (type: number): CompanyBuilding | undefined => app.gameMgr.getBuildingByType(type);

/** The buildings of the company, their furniture, and the force of the departments in them. */
export class PlayerPremises extends PlayerStanding {
  /** Whether a building can rise to its next level now. */
  getBuildingUpStateById(building: number): boolean {
    const row = TemplateStore.getBumen_lvTempById(this.GetbuildLv(building - 1));
    return !!row && this.GetCompanyScale() >= row.limit && this.GetBanknote() >= row.cost[1];
  }

  /** Whether a building can be extended now. */
  getBuildingKuoJian(building: number): boolean {
    const extension = this.GetBuildExtendLv(building - 1);
    const row = TemplateStore.getBumen_buildTempById(extension);
    if (!row || (extension >= MAX_EXTENSION && row.proportion === 100)) return false;
    const cost: number[] | undefined = row[`cost${building}`];
    return !!cost && affordable(cost) && this.GetCompanyScale() >= row.limit;
  }

  /** Whether the furniture shop has something that the player lacks and can pay. */
  getCanBuyFurniture(): boolean {
    if (!isOpen(SystemId.SYS_JIAJU)) return false;
    return (TemplateStore.data.tb_zhuangxiu ?? []).some(
      ({ id, build_type, open, cost }) =>
        (buildingOf(build_type)?.level ?? 0) > 0 &&
        this.GetCompanyScale() >= open[0] &&
        this.GetListedId() >= open[1] &&
        !this.GetBuildFurnitureFlag(id) &&
        cost?.length > 0 &&
        affordable(cost),
    );
  }

  /** Whether a piece of furniture stands in its department. */
  isUseFurniture(furniture: number): boolean | undefined {
    const row = TemplateStore.getZhuangxiuTempById(furniture);
    if (!row) return undefined;
    return Object.values(buildingOf(row.build_type)?.furnituresDic ?? {}).includes(furniture);
  }

  /** Whether the decoration of a department can rise to its next level now. */
  getUpgradeBeautiful(): boolean {
    if (!isOpen(SystemId.SYS_JIAJU_UP)) return false;
    return departments.some((type) => {
      const level = this.GetBuildDecorateLv(type - 1);
      const row = this.getBeautifulTemp(type, level);
      if (!row || !this.getBeautifulTemp(type, level + 1)) return false;
      return this.GetCompanyScale() >= row.limit && affordable(row.cost);
    });
  }

  getBeautifulTemp(type: number, level: number): Row<'tb_zhuangxiu_lv'> | undefined {
    return TemplateStore.data.tb_zhuangxiu_lv?.find((row) => row.type === type && row.lv === level);
  }

  // The force of a department has five grades, from 0. Each company scale has thresholds of its own.

  getBumenForceArr(): readonly number[] {
    return TemplateStore.getQiye_zongheTempById(this.GetCompanyScale())?.bumen_nengli ?? [];
  }

  getBumenForceIdx(type: number): number {
    const force = this.GetBuMenFight(type - 1);
    const thresholds = this.getBumenForceArr();
    let grade = thresholds.length - 1;
    while (grade > 0 && force < thresholds[grade]) grade--;
    return Math.max(grade, 0);
  }

  getBumenForceStr(type: number, grade: number): string {
    return (grades[type] ?? costs)[grade] ?? '';
  }

  /** What the force of a department brings at a grade: a reward, a score, or what it takes off a price. */
  getBumenForceAward(type: number, grade: number): number {
    const config = TemplateStore.getQiye_configTempById(1);
    if (!config) return 0;
    const scale = this.GetCompanyScale();
    const { scb_reward_add = 0, ggb_cost_decrease = 0 } =
      TemplateStore.getQiye_zongheTempById(scale) ?? ({} as Partial<Row<'tb_qiye_zonghe'>>);
    const rate = (config.work_number[grade] ?? 0) / 100;
    const force = this.GetBuMenFight(type - 1);
    switch (type) {
      case BM_TYPE_FXB:
        return Math.floor(scb_reward_add * force * rate);
      case BM_TYPE_TGB:
        return config.swb_reward_add ? Math.floor((force / config.swb_reward_add) * rate) : 0;
      case BM_TYPE_GGB:
        return Math.floor(ggb_cost_decrease * force * rate);
      case BM_TYPE_LYP: {
        const coefficient = TemplateStore.getLz2_guochangTempById(scale)?.record_score_coefficient ?? 0;
        return Math.floor(force * coefficient * rate);
      }
      default:
        return 0;
    }
  }
}
