/*
 * Shows four panels, one for each stage with its singer, and closes by itself after a moment.
 * Meanwhile it loads the pictures and the curtain that the concert needs, and lets go of them when
 * its own scope ends.
 */
import { app } from '../../core/app';
import { AssetGroupLoader } from '../../core/assets/AssetGroupLoader';
import { TempletAsset } from '../../core/assets/TempletAsset';
import { getLuzhiStageSkin } from '../../ui/display/pictures';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { CURTAIN, stageFiles } from './stageFiles';

/** Shows who sings which part of the song, just before it begins. */
export class MusicGcPage extends PageBase {
  static readonly MOVE_TIME = 300;
  static readonly OUT_DELAY = 1000;

  override readonly viewName = 'LuZhi2_GCUI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi_gc.atlas`];
  protected override _isTweenOpen = false;

  protected override onOpen(): void {
    app.uiRoot.top.close(PageId.LOCK_MASK);
    this.prepareStage();
    const { distribution = [] } = app.musicMgr.getMusicRecordData() ?? {};
    for (let stage = 0; stage < 4; stage++) {
      // Panels count from 1 and stages from 0: stage 0 is shown in view_1.
      const panel = this.view[`view_${stage + 1}`];
      panel.image_stage.skin = getLuzhiStageSkin(stage);
      panel.image_ava1.skin = app.starMgr.getStarIcon(distribution[stage]);
      // A panel has room for three heads, but a stage has one singer here.
      panel.image_ava2.visible = false;
      panel.image_ava3.visible = false;
      panel.ani1.play(0, false);
    }
    // 300 + 1000: the page stays for 1300 ms.
    this.scope.play([[MusicGcPage.MOVE_TIME + MusicGcPage.OUT_DELAY, this.close]]);
  }

  /** The stage opens right after this page: its files come meanwhile. */
  private prepareStage(): void {
    const pictures = new AssetGroupLoader();
    pictures.load(stageFiles);
    const curtain = TempletAsset.Get(`${AssetPath.scene_sk_ani}${CURTAIN}.sk`);
    // Pairs with the release below; each retain needs exactly one, or the count of users goes
    // wrong.
    curtain.retain();
    this.scope.add(() => {
      pictures.clear();
      curtain.release();
    });
  }
}
