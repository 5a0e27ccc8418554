import { app } from '../../core/app';
import { PageId } from '../../ui/registry/PageId';
import { isGuided } from '../../ui/root/gates';
import { HudPart } from '../HudPart';

/** The half hour after the awards have been given. */
const GIVEN = 2;

/** The award show: the player's place in it, and the ceremony that he is called to. */
export class Ceremony extends HudPart {
  updateSinger(): void {
    const { img_wsb, clip_glm } = this.view;
    const rank = app.singerMgr.myRank;
    img_wsb.visible = rank <= 0;
    clip_glm.visible = rank > 0;
    clip_glm.value = `第${rank}名`;
  }

  /** A second has passed. The ceremony opens as soon as nothing else is in its way. */
  tick(): void {
    const { singerMgr } = app;
    if (!singerMgr) return;
    const isOpen = singerMgr.isGetAward && singerMgr.getSingerAwardOpen(app.now);
    const [state, , theme, , index] = isOpen ? singerMgr.getSingerAwardState() : [];
    singerMgr.isSingerAwardSend = state === GIVEN && !isGuided() && !singerMgr.getWatchedPJ(index);
    if (!singerMgr.isSingerAwardSend || !theme || app.uiRoot.general.getTopKey() !== undefined) return;
    singerMgr.isSingerAwardSend = false;
    app.uiRoot.general.open(PageId.PJ_ENTER_PAGE);
  }
}
