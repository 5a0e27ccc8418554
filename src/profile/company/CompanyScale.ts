import { app } from '../../core/app';
import { pairsOf } from '../../core/pairs';
import { StringUtil } from '../../core/text/StringUtil';
import { TextHelper } from '../../core/text/TextHelper';
import { HeadType } from '../../objects/HeadType';
import { PlayerData } from '../../objects/player/PlayerData';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';

/** The condition that its row tells by the minute. */
const INCOME = 2;
const LAST_SCENE = 4;
const POLICY_PLACES = [0, 1, 2, 3, 4];
const DISTRICT_TASKS = 12;
/** A system that opens with the district. */
const BY_DISTRICT = 3;
/** A place for a policy that opens with the scale. */
const BY_SCALE = 1;

const conditionLabels = ['', '能力值：', '企业效益：', '最高销量：'];
const bonusTexts: Readonly<Record<number, string>> = {
  5: '艺人全属性：+{0}',
  6: '企业效益：+{0}/时',
  7: '导师全属性：+{0}',
  8: '录制销售额：+{0}%',
};
/** What a company level may ask for, by kind. */
const conditionTexts = [
  '',
  '唱片最高销量：{0}/{1}',
  '艺人拥有数量：{0}/{1}',
  '能力值：{0}/{1}',
  '持续收益：{0}/{1}/小时',
  '市场占领城市数量：{0}/{1}',
  '录制达到传唱：{0}/{1}',
  '录音棚等级达到：{0}/{1}',
  '市场部等级达到：{0}/{1}',
  '偶像团体最大等级：{0}/{1}',
];
const NEEDS_SCALE = 10;

const largest = (values: readonly number[]) => Math.max(0, ...values);

/** What the scale of the company gives, what the next one takes, and what the policies add. */
export class CompanyScale {
  /** The highest scale. */
  static readonly MAX_LV = 35;

  /** The premises of the company, from 1; 0 if its scale has none. */
  get sceneLv(): number {
    return Math.min(this.row?.scene_lv ?? 0, LAST_SCENE);
  }

  protected get row(): Row<'tb_qiye'> | null {
    return TemplateStore.getQiyeTempById(app.player.GetCompanyScale());
  }

  // The way to the next scale.

  /** Whether the challenge of this scale has been won. */
  get isCanTiSheng(): boolean {
    return app.player.GetPlayerBit(PlayerData.BIT_COMPANY_SCALE_LV);
  }

  isCompleteByType(kind: number, target: number): boolean {
    const current = [
      Number.POSITIVE_INFINITY,
      app.player.GetForce(),
      app.player.GetBanknoteBenefit(),
      app.player.GetHistoryMaxSale(),
    ];
    return (current[kind] ?? Number.POSITIVE_INFINITY) >= target;
  }

  /** Whether every condition of this scale is met. */
  get isCanUp(): boolean {
    return !this.missing;
  }

  /** The first condition of this scale that is not met. */
  get missing(): readonly [kind: number, value: number] | undefined {
    return pairsOf(this.row?.condition)
      .map(([kind, value]) => [kind, perHour(kind, INCOME, value)] as const)
      .find(([kind, value]) => !this.isCompleteByType(kind, value));
  }

  get isAllComplete(): boolean {
    const { row } = this;
    const hasNext = !!row && app.player.GetCompanyScale() < CompanyScale.MAX_LV;
    return hasNext && app.player.GetCompanyLv() >= row.limit && this.isCanUp;
  }

  qiyeContextSting(kind: number): string {
    return conditionLabels[kind] ?? '';
  }
  /** A pattern for the value of a bonus. */
  qiyeAddSting(kind: number): string {
    return bonusTexts[kind] ?? '';
  }

  /** The head that a scale gives to a player of this sex. */
  getChangePhotoInfo(scale: number): Row<'tb_head'> | undefined {
    const gender = app.player.GetSex() === PlayerData.SEX_MAN ? 0 : 1;
    return TemplateStore.data.tb_head?.find(
      (row) => row.type === HeadType.SCALE && row.target === scale && row.gender === gender,
    );
  }

  // Company levels, which are another ladder.

  /** How far the player is with what a company level asks for. */
  GetQiYeLvConditionNum(kind: number): number {
    const { musicRecordMgr, pveMgr, teamMgr } = app;
    switch (kind) {
      case 1: {
        const best = app.player.GetMaxMusicSaleId();
        return best > 0 ? musicRecordMgr.GetMusicTotalSale(best - 1) : 0;
      }
      case 2:
        return app.starMgr.starListUnsort.length;
      case 3:
        return app.player.GetForce();
      case 4:
        return app.player.GetBanknoteBenefit();
      case 5:
        return pveMgr.GetStorePveId() ?? 0;
      case 6:
        return [2, 3, 4, 5].reduce((sum, quality) => sum + app.player.GetRecordQualityCount(quality), 0);
      case 7:
        return app.player.GetbuildLv(0);
      case 8:
        return app.player.GetbuildLv(2);
      case 9:
        return largest(teamMgr.teams.map(({ lv }) => lv) ?? []);
      case NEEDS_SCALE:
        return app.player.GetCompanyScale();
      default:
        return 0;
    }
  }

  getConditionDesc(kind: number, target: number): string {
    if (kind === NEEDS_SCALE) return `企业规模：${TemplateStore.getQiyeTempById(target)?.name ?? ''}`;
    const current = TextHelper.sampleNum(this.GetQiYeLvConditionNum(kind));
    return StringUtil.substitute(conditionTexts[kind], current, TextHelper.sampleNum(target));
  }

  /** The player's value in a line of the ability contest. */
  getValue(line: number): number {
    const { starMgr, staffMgr } = app;
    switch (line) {
      case 1:
        return largest(starMgr.starListUnsort.map(({ starForce }) => starForce));
      case 2:
        return app.tutorMgr.TutorMaxForce[0]?.force ?? 0;
      case 3: {
        const best = staffMgr.getMaxStaffAbility();
        return best ? staffMgr.getStaffAbilityByIndex(best) : 0;
      }
      case 4:
        return largest(starMgr.starListUnsort.map(({ allFans }) => allFans));
      case 5:
        return this.GetQiYeLvConditionNum(1);
      default:
        return 0;
    }
  }

  // Districts.

  /** The systems that open with a district. */
  haveUnLock(district: number): number[] {
    return (TemplateStore.data.tb_open ?? [])
      .filter(({ condition, rank }) => condition === BY_DISTRICT && rank === district)
      .map(({ id }) => id)
      .filter((system) => system !== SystemId.SYS_LINGGAN && system !== SystemId.SYS_YGZM);
  }

  /** Whether a task of the district can be claimed. */
  updateJiFenRed(): boolean {
    return Array.from({ length: DISTRICT_TASKS }, (_, i) => i).some((i) => {
      const row = TemplateStore.getTask_duanweiTempById(app.player.GetJieQuTaskId(i));
      if (!row || row.jiequ !== app.player.GetJieQu()) return false;
      const own = app.player.GetJieQuTaskVal(i);
      const value = [own, app.player.GetBanknoteBenefit(), app.player.GetForce()][row.type] ?? own;
      const target = Array.isArray(row.number) ? row.number[0] : row.number;
      return value >= target && app.player.GetJieQuTaskCount(i) < row.time;
    });
  }

  // Policies.

  /** What the policies in force add to something, by its kind. */
  getPolicyAdd(kind: number): number {
    return POLICY_PLACES.map((place) =>
      TemplateStore.getQiye_policyTempById(app.player.GetCompanyPolicyPos(place)),
    )
      .filter((row) => row?.policy === kind)
      .reduce((sum, row) => sum + row!.number, 0);
  }

  isHavePolicy(policy: number): boolean {
    return POLICY_PLACES.some((place) => app.player.GetCompanyPolicyPos(place) === policy);
  }

  /** Whether a place is free, and filling it costs nothing. */
  checkPolicyEmpty(): boolean {
    if (!isOpen(SystemId.SYS_QYGM_ZC)) return false;
    if (app.player.GetCompanyPolicyFreeTime() > app.now) return false;
    return POLICY_PLACES.some((place) => {
      const [by, scale] = TemplateStore.getQiye_posTempById(place + 1)?.open ?? [];
      const isReached = by === BY_SCALE && app.player.GetCompanyScale() >= scale;
      return isReached && app.player.GetCompanyPolicyPos(place) === 0;
    });
  }

  /** Whether the player has a policy that he has not seen. */
  checkNewPolicy(): boolean {
    if (!isOpen(SystemId.SYS_QYGM_ZC)) return false;
    return (TemplateStore.data.tb_qiye_policy ?? []).some(
      ({ id }) => app.player.GetCompanyPolicyId(id - 1) && !app.clientDataRemoteMgr.getNewPolicyState(id),
    );
  }
}

/** Incomes are kept for a minute and shown for an hour. `income` is the kind that is one. */
export const perHour = (kind: number, income: number, value: number): number =>
  kind === income ? value * 60 : value;
