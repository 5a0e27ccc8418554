import { fieldClass } from '../fields/fieldClass';

/** The friends of the player and those who want to be. A place without a guid is empty. */
export class SocialData extends fieldClass(
  'SOCIAL',
  {
    fields: {
      INT_FRIEND_SEX: 'u8[200]',
      INT_FRIEND_VIP: 'u8[200]',
      INT_FRIEND_JIE_QU: 'u8[200]',
      INT_FRIEND_BIT: 'bits[6400]',
      INT_APPLY_SEX: 'u8[20]',
      INT_APPLY_VIP: 'u8[20]',
      INT_APPLY_JIE_QU: 'u8[20]',
      INT_APPLY_TIME: 'u32[20]',
      INT_FRIEND_FORCE: 'double[200]',
      INT_APPLY_FORCE: 'double[20]',
      INT_FRIEND_TITLES: 'u8[200]',
      INT_APPLY_TITLES: 'u8[20]',
      STR_FRIEND_NAME: 'string[200]',
      STR_FRIEND_GUID: 'string[200]',
      STR_FRIEND_HEAD: 'string[200]',
      STR_APPLY_NAME: 'string[20]',
      STR_APPLY_GUID: 'string[20]',
      STR_APPLY_HEAD: 'string[20]',
    },
  },
  {
    MAX_FRIEND: 50,
    MAX_APPLY: 20,
    // Flags of a friend: bit 32 × friend + flag of FRIEND_BIT.
    FRIEND_BIT_GIVE: 0,
    FRIEND_BIT_GET: 1,
    FRIEND_BIT_IS_MSG: 2,
    FRIEND_BIT_PARKING: 3,
    FRIEND_BIT_VIP_PARKING: 4,
  },
) {}
