/*
 * Decides what a tap on a song of the day leads to: its finished recording, the studio, the
 * details for a new one, or the place where an obstacle has to be cleared first. chooseSong()
 * tests one condition after another and the first that holds wins, so the details open only when
 * nothing stands in the way. leadTo() serves the detours: it goes to the other place and closes
 * the festival page.
 */
import { app } from '../../../core/app';
import { GuidePlace } from '../../../ui/registry/GuidePlace';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { isOpen } from '../../../ui/root/gates';
import type { OfferedRecord } from '../../recording/data/choices';
import { MusicMgr } from '../../recording/MusicMgr';
import { isRecording, isStudioBusy, recordingOf } from '../festivalDay';
import { SONGS } from '../rules';

const general = () => app.uiRoot.general;

/** Leads the player away from the festival. */
export function leadTo(place: number, text = ''): void {
  if (text) app.showTip(text);
  app.guideMgr.gotoPage(place);
  general().close(PageId.MUSIC_FESTIVAL_MAIN_PAGE);
}
export const leadToStudio = (): void => leadTo(GuidePlace.STUDIO);

/** The player wants to record a song of the day, or to see what he has recorded. */
export function chooseSong(record: OfferedRecord, recorded: number): void {
  // The song in the studio has to be tested before isStudioBusy(), which is true for it as well;
  // the other way round the player would get a tip instead of being led there.
  const { uiRoot, businessMgr, faxingMgr, musicMgr } = app;
  const recording = recordingOf(record.id);
  if (recorded >= SONGS) app.showTip('每日最多可录制3首音乐节曲目哦');
  else if (recording) app.open(PageId.MUSIC_FESTIVAL_COVERXQ_PAGE, recording);
  else if (isRecording(record.id)) leadToStudio();
  else if (isStudioBusy()) {
    uiRoot.top.close(PageId.LOCK_MASK);
    app.showTip('尚有未完成录制的曲目，请确认后再试');
  } else if (businessMgr.isMaxContract())
    uiRoot.alert(
      '当前商务部存储的商务合同已达上限， 请先前往商务部进行商务合作后再进行录制操作~',
      () => {
        general().open(PageId.BUSINESS_MAIN_PAGE);
        general().close(PageId.MUSIC_FESTIVAL_MAIN_PAGE);
      },
      '立即前往',
    );
  else if (!faxingMgr.isCanLuZhi) leadTo(GuidePlace.RELEASES, '唱片库列表已满,请前往发行！');
  else if (!faxingMgr.isCanLuZhi2 && isOpen(SystemId.SYS_HWFX))
    leadTo(GuidePlace.OVERSEAS, '海外发行列表已满,请前往发行！');
  else musicMgr.openRecordDetail(record, MusicMgr.TYPE_YYJ);
}
