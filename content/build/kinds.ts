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
import { Story } from '../../src/guide/quest/Story';
import { guides } from '../../src/guide/steps/guides';
import { PolicyKind } from '../../src/objects/company/policyKinds';
import { Talent } from '../../src/objects/company/talents';

const staffSkills = Object.entries(StaffMgr).flatMap(([name, kind]) =>
  name.startsWith('STAFF_SKILL_') ? [Number(kind)] : [],
);

const attributes = [0, 1, 2, 3, 4];
/** Where an artist wears something, and the parts of a car. */
const places = [0, 1, 2, 3, 4];

/** Columns that name rows of one table or another, by the number in another column of theirs. */
export const choices: Readonly<
  Record<string, { by: string; tables: Readonly<Record<string, readonly number[]>> }>
> = {
  'tb_item.pos': {
    by: 'type',
    tables: {
      tb_artist: [2, 3, 12, 26],
      tb_daoshi: [8, 9],
      tb_daoshi_cangpin: [10],
      tb_equip: [11],
      tb_changpian: [15, 23],
      tb_staff: [19],
      tb_car: [28],
      tb_album_fragment: [29],
      tb_role_chenghao: [33],
    },
  },
  'tb_item.shop_id': { by: 'type', tables: { tb_clothe: [26] } },
  'tb_task.story': {
    by: 'guid_type',
    tables: { tb_guide_msg: [Story.TALK, Story.LAST_TALK], tb_talk: [Story.CALL, Story.LAST_CALL] },
  },
};

/**
 * Columns that say what a row is good for, with all kinds that some rule of the game reads: any other promises players
 * something that never happens. In lists every second number is a kind, or each where the name ends in "[]".
 */
export const kinds: Readonly<Record<string, readonly number[]>> = {
  'tb_artist_skill.skill_type': [
    ...Object.values(SkillEffect),
    ...[...DRAFT.skills, ...STORES.skills],
    ...[SALES_SKILL, MONEY_SKILL, ALL_TOGETHER, ...Object.values(Talent)],
  ],
  'tb_car.attr[]': attributes,
  'tb_car.refit[]': places,
  'tb_daoshi_skill_level.add': [...DRAFT.tutorSkills, ...STORES.tutorSkills],
  'tb_equip.pos': places,
  'tb_event.type': Object.values(NewsEffect),
  'tb_learn_add.learn_open': Object.values(ChapterEffect),
  'tb_qiye_policy.policy': Object.values(PolicyKind),
  'tb_role_chenghao.add_attr': attributes,
  'tb_staff_skill.type': staffSkills,
  'tb_star_prestige.effect': Object.values(PrestigeEffect),
  'tb_star_title.skill': [TITLE_RECORDING],
  'tb_style_add.eff_type': Object.values(TypeEffect),
  // All kinds of prestige together, or one of them.
  'tb_star_title.title_id': [0, 1, 2, 3],
  // 0 is none.
  'tb_task.yindao': [0, ...Object.keys(guides).map(Number)],
  'tb_zhuangxiu.pos': places.map((place) => place + 1),
};
