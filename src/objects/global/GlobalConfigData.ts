import { fieldClass } from '../fields/fieldClass';

/** When the server opened and merged, and the names of all servers. */
export class GlobalConfigData extends fieldClass('GLOBALCONFIG', {
  fields: {
    INT_OPEN_TIME: 'u32',
    INT_MERGE_TIME: 'u32',
    INT_SYNC_LOG_TIME: 'u32',
    INT_MERGE_END_TIME: 'u32',
    INT_MERGE_FINISH_TIME: 'u32',
    INT_MAIN_TAINING: 'u32',
    STR_MERGE_TO_SERVER_NAME: 'string',
    STR_YU_LIU: 'string[99] as ___YuLiu',
    STR_SERVER_NAME: 'string[9999]',
  },
}) {}
