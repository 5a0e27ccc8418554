import { PrestigeEffect } from '../../src/features/artists/clubs';
import { ChapterEffect } from '../../src/features/artists/courses/course';
import { ALL_TOGETHER, DRAFT, STORES } from '../../src/features/competitions/abilities';
import {
  NewsEffect,
  SkillEffect,
  TITLE_RECORDING,
  TypeEffect,
} from '../../src/features/recording/rules/StarEffectCalculator';
import { StaffMgr } from '../../src/features/staff/StaffMgr';
import { MONEY_SKILL, SALES_SKILL } from '../../src/features/store/income';
import { guides } from '../../src/guide/steps/guides';
import { PolicyKind } from '../../src/objects/company/policyKinds';
import { Talent } from '../../src/objects/company/talents';

const staffSkills = Object.entries(StaffMgr).flatMap(([name, kind]) =>
  name.startsWith('STAFF_SKILL_') ? [Number(kind)] : [],
);

const attributes = [0, 1, 2, 3, 4];

/**
 * Columns that say what a row is good for, with all kinds that some rule of the game reads: any other promises players
 * something that never happens. In lists every second number is a kind.
 */
export const kinds: Readonly<Record<string, readonly number[]>> = {
  'tb_artist_skill.skill_type': [
    ...Object.values(SkillEffect),
    ...[...DRAFT.skills, ...STORES.skills],
    ...[SALES_SKILL, MONEY_SKILL, ALL_TOGETHER, ...Object.values(Talent)],
  ],
  'tb_daoshi_skill_level.add': [...DRAFT.tutorSkills, ...STORES.tutorSkills],
  'tb_event.type': Object.values(NewsEffect),
  'tb_learn_add.learn_open': Object.values(ChapterEffect),
  'tb_qiye_policy.policy': Object.values(PolicyKind),
  'tb_role_chenghao.add_attr': attributes,
  'tb_staff_skill.type': staffSkills,
  'tb_star_prestige.effect': Object.values(PrestigeEffect),
  'tb_star_title.skill': [TITLE_RECORDING],
  'tb_style_add.eff_type': Object.values(TypeEffect),
  // 0 is none.
  'tb_task.yindao': [0, ...Object.keys(guides).map(Number)],
};
