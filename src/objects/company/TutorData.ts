import { fieldClass } from '../fields/fieldClass';

/** The tutors of the player. Record i belongs to the tutor with id i + 1, engaged or not. */
export class TutorData extends fieldClass(
  'TUTOR',
  {
    record: {
      INT_TUTOR_UINT1: 'u16 TutorId TutorLv',
      INT_TUTOR_UINT2: 'u16 TutorJieJi TutorStudyLevel',
      INT_TUTOR_DEBRIS: 'u32',
      INT_TUTOR_BYTE0: 'u8 TutorStarLv TutorCheerLv',
      INT_TUTOR_ATTRS: 'float[10]',
      INT_TUTOR_EXP: 'u32',
      INT_TUTOR_WEAR_CANG_PIN: 'u16[10]',
      INT_TUTOR_BIT: 'bits',
      INT_TUTOR_FORCE: 'u32',
      INT_TUTOR_UINT3: 'u16 TutorSupportId TutorSupportStarId',
      INT_TUTOR_CHEER_ID: 'u16[4]',
      INT_TUTOR_DIMENSION: 'float[15]',
      STR_TUTOR_NAME: 'string',
    },
    recordSize: [40, 5],
  },
  {
    MAX_TUTOR_INI: 40,
    MAX_TUTOR_STR: 5,
    MAX_TUTOR_CP_POS: 5,
    MAX_TUTOR_ATTR_TYPE: 5,
    MAX_TUTOR_CHEER_NUM: 4,
    // Flags of TUTOR_BIT.
    TUTOR_BIT_RENAME: 0,
    TUTOR_BIT_BUSINESSING: 1,
  },
) {}
