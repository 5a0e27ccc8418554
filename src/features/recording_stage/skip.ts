import { app } from '../../core/app';
import { SoundMgr } from '../../core/assets/SoundMgr';
import type { PlayTime } from '../../core/PlayTime';
import { HtmlUtil } from '../../core/text/HtmlUtil';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageId } from '../../ui/registry/PageId';
import { UIColor } from '../../ui/registry/UIColor';
import { openPage } from '../../ui/root/openPage';
import { gates } from '../recording/gates';

const orange = (text: string) => HtmlUtil.addHtmlColor(text, UIColor.COLOR_ORANGE);

/** Whether players of this level see the button at all. */
export const isSkipShown = (): boolean =>
  app.player.GetJieQu() >= (TemplateStore.getLz_configTempById(1)?.show_skip ?? 0);

/** The song is over: the music of the company comes back. */
export function endSong(): void {
  app.soundMgr.stopMusic();
  app.soundMgr.playMusic(SoundMgr.MUSIC_BACKGROUND);
}

/** Ends the recording as if all had been played. Returns whether the player may do that. */
export function skipStage(): boolean {
  if (!gates.isOpenLZSkip) return false;
  endSong();
  app.musicMgr.skipRecord();
  return true;
}

/** Tells the player how he may skip. The game waits while he reads, and while he looks at the card. */
export function offerSkip(time: PlayTime): void {
  const { open_lzdg = 0 } = TemplateStore.getOpen_configTempById(1) ?? {};
  const district = TemplateStore.getJiequTempById(open_lzdg)?.name ?? '';
  const text = `购买${orange('超值月卡')}或达到${orange(district)}开启该功能`;
  time.stop('alert');
  app.uiRoot.alert(
    text,
    () => showCard(time),
    '前往购买',
    null,
    true,
    () => time.go('alert'),
  );
}

function showCard(time: PlayTime): void {
  const { ACTIVITY_YK_PAGE } = PageId;
  time.stop('card');
  openPage(ACTIVITY_YK_PAGE);
  const page = app.uiRoot.general.getPage(ACTIVITY_YK_PAGE);
  if (page) page.listenOnce('close', time, () => time.go('card'));
  else time.go('card');
}
