import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';

/** The kinds of what the guild develops, which are the tabs of their page too. */
export const BUILDING = 0;
export const POLICY = 1;

export interface Entry {
  readonly type: typeof BUILDING | typeof POLICY;
  readonly id: number;
}

/** A policy that nobody has to publish. */
const SILENT = 1;
const HUNDREDTHS = 100;

/** Every building from 0 on. */
export function buildings(): Entry[] {
  const list: Entry[] = [];
  for (let id = 0; TemplateStore.getGroup_build_develop_sort(id, 0); id++) list.push({ type: BUILDING, id });
  return list;
}

export const listedPolicies = () =>
  (TemplateStore.data.tb_jt_policy ?? []).filter(({ effect }) => effect !== SILENT);

export const policies = (): Entry[] => listedPolicies().map(({ id }) => ({ type: POLICY, id }));

/** How something stands, and what its next step takes. */
export interface Step {
  readonly icon: string;
  readonly name: string;
  readonly describe: string;
  readonly value: number;
  /** The building has its highest level, or the policy is published. */
  readonly isDone: boolean;
  /** A building, and the level that it must have. */
  readonly condition: readonly number[];
  readonly cost: readonly number[];
}

/** Undefined when the tables don't know the level that a building has. */
export function stepOf({ type, id }: Entry): Step | undefined {
  const { groupMgr } = app;
  if (type === POLICY) {
    const row = TemplateStore.getJt_policyTempById(id);
    return row ? { ...row, value: row.award / HUNDREDTHS, isDone: groupMgr.GetPolicyFlag(id) } : undefined;
  }
  const level = groupMgr.GetJiTuanBuildLv(id);
  const row = TemplateStore.getGroup_build_develop_sort(id, level);
  if (!row) return undefined;
  const isDone = !TemplateStore.getGroup_build_develop_sort(id, level + 1);
  return { ...row, name: `${row.name}Lv.${level}`, value: row.val, isDone };
}

export const isMet = ([building, level]: readonly number[]): boolean =>
  building === undefined || app.groupMgr.GetJiTuanBuildLv(building) >= level;
