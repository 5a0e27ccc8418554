import { fieldClass } from '../fields/fieldClass';

/** The last chat lines of the guild and its log. */
export class JituanChatData extends fieldClass(
  'JITUANCHAT',
  {
    fields: {
      INT_JI_TUAN_CHAT_TYPE: 'u8[52]',
      INT_JI_TUAN_CHAT_SEX: 'u8[52]',
      INT_JI_TUAN_CHAT_TIME: 'u32[50]',
      INT_JI_TUAN_CHAT_VIP: 'u8[52]',
      INT_JI_TUAN_CHAT_LEVEL: 'u32[50]',
      INT_JI_TUAN_CHAT_MAX_ID: 'u32',
      INT_JI_TUAN_LOG_MAX_ID: 'u32',
      INT_JI_TUAN_CHAT_NOTICE_LV: 'u8[52]',
      STR_JI_TUAN_CHAT_MSG: 'string[50]',
      STR_JI_TUAN_CHAT_NAME: 'string[50]',
      STR_JI_TUAN_CHAT_GUID: 'string[50]',
      STR_JI_TUAN_CHAT_HEAD: 'string[50]',
      STR_JI_TUAN_LOG: 'string[50]',
    },
  },
  {
    MAX_JITUAN_CHAT: 50,
    // Kinds of log entries.
    JITUAN_LOG_TYPE_LT: 0,
    JITUAN_LOG_TYPE_RM: 1,
    JITUAN_LOG_TYPE_JX: 2,
    JITUAN_LOG_TYPE_GG: 3,
    JITUAN_LOG_TYPE_JR: 4,
    JITUAN_LOG_TYPE_TC: 5,
    JITUAN_LOG_TYPE_TR: 6,
    JITUAN_LOG_TYPE_GM: 7,
    JITUAN_LOG_TYPE_SJ: 8,
    JITUAN_LOG_TYPE_CJ: 9,
    JITUAN_LOG_TYPE_ZC: 10,
    JITUAN_LOG_TYPE_KJ: 11,
    JITUAN_LOG_TYPE_XSMC: 12,
    JITUAN_LOG_TYPE_XSCJ: 13,
    JITUAN_LOG_TYPE_HDL5: 14,
    JITUAN_LOG_TYPE_HDL6: 15,
    JITUAN_LOG_TYPE_KHG: 16,
    JITUAN_LOG_TYPE_HG_KX: 17,
    JITUAN_LOG_TYPE_HG_JL: 18,
    JITUAN_LOG_TYPE_HG_JS: 19,
    JITUAN_LOG_TYPE_MAX: 19,
  },
) {
  /** The player may join another guild: hook and listeners stay. An owner clears here what it has derived. */
  override onBaseDeleted(): void {
    this.resetValues();
  }
}
