import { expect, test } from 'vitest';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import type { TestClient } from '../../game/TestClient';
import { enter, enterGrown } from '../../game/testServer';

test('x', async () => {
  const c = await enterGrown('x');
  console.log(await c.ask('record_ready'), c.data.GetRecordMusicState(), [0,1,2,3,4,5,6,7].map(i=>c.data.GetRecordFixedId(i)), c.data.GetDisk(), c.data.GetVip());
  await c.ask('record_brew', '');
  console.log(c.data.GetRecordMusicState(), c.data.GetRecordRandomInfo(0));
  await c.ask('record_select_mucic', 0, '我的歌', 0);
  console.log(c.data.GetRecordMusicState(), c.data.GetRecordInfo());
  const id = c.data.GetRecordingMusicId();
  await c.ask('record_select_star', JSON.stringify(Array((await import('../../game/tables')).TemplateStore.getChangpianTempById(id)!.star_number).fill(1)), 0, 0);
  console.log(c.data.GetRecordMusicState(), c.data.GetRecordResultInfo(), c.data.GetRecordTutorSkill());
  await c.ask('record_select_tutor', '[1]');
  await c.ask('record_start', '{"perfect":[9,9,9,9]}', 0,0,0);
  console.log(c.data.GetRecordMusicState(), c.data.GetRecordResultInfo());
  await c.ask('record_media', '[1]');
  await c.ask('record_select_house', 1);
  console.log(c.data.GetRecordMusicState(), c.data.GetRecordResultInfo());
  console.log(await c.ask('record_result'), c.data.GetRecordMusicState());
});
