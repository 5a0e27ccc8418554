import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { RecordChoice } from '../data/choices';
import { MusicMgr } from '../MusicMgr';

/** A record that sells worse than this part of a good sale could still gain in its store. */
const SLOW_SALE = 0.8;

/** What the next recording will offer: a song for each idea, also those that only a higher VIP level opens. */
export function offeredStyles(): RecordChoice[] {
  const player = app.player;
  const own = TemplateStore.getVipTempById(player.GetVip())?.record_random_num ?? 0;
  const most = TemplateStore.data.tb_vip?.at(-1)?.record_random_num ?? 0;
  const styles: RecordChoice[] = [];
  for (let place = 0; place < Math.min(MusicMgr.MAX_COUNT, most); place++) {
    const id = player.GetRecordFixedId(place);
    if (!id) continue;
    const style = new RecordChoice();
    style.id = id;
    style.isLock = place >= own;
    if (style.isLock) style.unLockVip = player.getMusicRecordVip(place + 1);
    style.isMenDian = isInStore(id) && app.musicMgr.getMenDianRate(id, false) < SLOW_SALE;
    styles.push(style);
  }
  return styles;
}

/** The first place of a store has the number 0. */
const isInStore = (id: number) => app.pveMgr.getMendianIdByCpId(id) !== null;
