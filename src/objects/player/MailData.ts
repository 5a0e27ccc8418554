import { fieldClass } from '../fields/fieldClass';

/** The mailbox. A place without a title holds no mail. */
export class MailData extends fieldClass(
  'MAIL',
  {
    record: {
      INT_MAIL_BYTE: 'u8 MailState',
      INT_MAIL_BEGIN_TIME: 'u32',
      INT_MAIL_END_TIME: 'u32',
      STR_MAIL_TITLE: 'string',
      STR_MAIL_DETAIL: 'string',
      STR_MAIL_ITEMS: 'string',
    },
    recordSize: [5, 3],
  },
  {
    MAX_MAIL: 100,
    MAX_MAIL_INI: 5,
    MAX_MAIL_STR: 3,
    MAIL_STATE_NEW: 0,
    MAIL_STATE_OPEN: 1,
    /** Its attachments are collected. */
    MAIL_STATE_NULL: 2,
  },
) {}
