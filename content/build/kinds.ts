import { ChapterEffect } from '../../src/features/artists/courses/course';
import { ALL_TOGETHER, DRAFT, STORES } from '../../src/features/competitions/abilities';
import { SkillEffect, TypeEffect } from '../../src/features/recording/rules/StarEffectCalculator';
import { StaffMgr } from '../../src/features/staff/StaffMgr';
import { MONEY_SKILL, SALES_SKILL } from '../../src/features/store/income';
import { PolicyKind } from '../../src/objects/company/policyKinds';
import { Talent } from '../../src/objects/company/talents';

const staffSkills = Object.entries(StaffMgr).flatMap(([name, kind]) =>
  name.startsWith('STAFF_SKILL_') ? [Number(kind)] : [],
);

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
  'tb_learn_add.learn_open': Object.values(ChapterEffect),
  'tb_qiye_policy.policy': Object.values(PolicyKind),
  'tb_staff_skill.type': staffSkills,
  'tb_style_add.eff_type': Object.values(TypeEffect),
};
