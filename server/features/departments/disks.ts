import { now } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';

/** So many disks of the recording studio come by themselves, each after a time of its own. */
const DISKS = 3;

on('get_record_card', ({ data }) => {
  const pauses: number[] = TemplateStore.getConfigTempById(1)!.lz_cd_time;
  const count = data.GetRecordReplyCount();
  if (data.GetDisk() >= DISKS || count >= pauses.length || data.GetRecordReplyTime() > now()) return;
  data.SetDisk(data.GetDisk() + 1);
  data.SetRecordReplyCount(count + 1);
  data.SetRecordReplyTime(now() + (pauses[count + 1] ?? 0));
});

everyDay(({ data }) => data.SetRecordReplyCount(0));
