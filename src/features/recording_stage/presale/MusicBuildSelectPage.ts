/*
 * Lets the player choose the venue for the finished record, with a summary of the record beside
 * the choice. `init` builds the cards from the templates, and `onOpen` fills the summary, ties the
 * buttons to the cards and refreshes them whenever money, VIP level or items change. The choice
 * itself goes through the card to the server.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin } from '../../../ui/display/pictures';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { FansVenueCard } from './FansVenueCard';

const venues = [1, 2, 3] as const;

/** Where the record is sold. */
export class MusicBuildSelectPage extends PageBase {
  override readonly viewName = 'LuZhi2_XZCD1UI';
  protected override _asset = ['luzhi_xzcd', 'luzhi_tongyong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  private cards: FansVenueCard[] = [];

  protected override init(): void {
    this.cards = venues.flatMap((i) => {
      const row = TemplateStore.getFans_venueTempById(i);
      // A venue without a row gives no card at all, so a place in `cards` need not match the venue
      // number.
      return row ? new FansVenueCard(this.view[`view_${i}`], row) : [];
    });
  }

  protected override onOpen(): void {
    const { scope, cards } = this;
    this.initMoneyView();
    this.showRecord();
    for (const card of cards) {
      scope.tap(card.view.btn_zu, () => card.choose());
      scope.add(() => card.clear());
    }
    scope.watch(app.player, ['Diamond', 'Vip'], this.refresh);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.refresh);
    // Locks and prices are set only by `refresh`, so the cards need it once before the first
    // change comes.
    this.refresh();
  }

  private refresh(): void {
    for (const card of this.cards) card.refresh();
  }

  private showRecord(): void {
    const { view } = this;
    const recording = app.musicMgr.getMusicRecordData();
    if (!recording?.cpTemp) return;
    const { posInfo, cpTemp, name, show_score } = recording;
    // An artist who is not found adds 0: fans of 1000, none found and 500 make 1500.
    const fans = posInfo.reduce((sum, artist) => sum + (app.starMgr.getStarById(artist)?.allFans ?? 0), 0);
    view.label_fans.text = TextHelper.sampleNum(fans);
    view.label_name.text = name;
    view.image_style.skin = getMusicLabelSkin(cpTemp.label[0]);
    view.label_desc.text = cpTemp.tips;
    view.image_cp.skin = `${AssetPath.icon}${cpTemp.icon}.jpg`;
    view.label_score.text = `${show_score}`;
  }
}
