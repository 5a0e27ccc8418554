/*
 * Announces that two companies have changed places in a ranking, or that the player has entered
 * it. setData stores who, which way and at what place, and the mode decides the rest in onOpen. A
 * change shows both companies, the arrow and a rise or fall animation; an entry shows the own
 * company alone, with fireworks.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { headOf } from '../../../ui/display/headPicture';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { Member } from '../festivalDay';

const { ui, atlas_ui } = AssetPath;
const CHANGE = 0;

/** The player has overtaken somebody in a ranking, was overtaken, or has come into it. */
export class MusicFestivalRankChangePage extends PageBase {
  override readonly viewName = 'YinYueJie_PMBHUI';
  protected override _asset = [`${atlas_ui}paiming.atlas`];
  protected override _isTweenOpen = false;
  private own: Member | undefined;
  private rival: Member | undefined;
  private hasRisen = false;
  private place = 0;
  private mode = CHANGE;

  /** With a mode other than 0 the player is new in the ranking. */
  setData(own?: Member, rival?: Member, hasRisen = false, place = 0, mode = CHANGE): void {
    Object.assign(this, { own, rival, hasRisen, place, mode });
  }

  protected override onOpen(): void {
    const { view, scope, own, rival, hasRisen, place } = this;
    const isChange = this.mode === CHANGE;
    const fireworks = view.addChild(new FireworksEffect());
    fireworks.position.set(view.width / 2, view.height / 3);
    scope.add(() => fireworks.clear());
    scope.tap(view.btn_sure, this.close);
    view.view_0.visible = !!own;
    view.view_1.visible = isChange && !!rival;
    view.img_arrow.visible = isChange;
    // Picture 1 is for a rise, 3 for a fall and 2 for an entry.
    view.img_title.skin = `${ui}yinyuejie/tu_zi${isChange ? (hasRisen ? 1 : 3) : 2}.png`;
    if (own) this.fill(0, own, place);
    // The two are neighbours: with place 2 the rival stands at 3 after a rise and at 1 after a
    // fall.
    if (isChange && rival) this.fill(1, rival, hasRisen ? place + 1 : place - 1);
    if (isChange) (hasRisen ? view.up : view.down).play(0, false);
    else if (own) fireworks.Play();
  }

  /**
   * The side picks view_0 or view_1, so both need parts with the same names.
   */
  private fill(side: 0 | 1, { guid, head, name, vip, jiequ, sale }: Member, place: number): void {
    const box = this.view[`view_${side}`];
    box.img_head.skin = headOf(guid, head);
    box.label_name.text = TextHelper.getPlayerName(name);
    box.view_vip.font_lv.value = `${vip}`;
    box.label_level.text = `销量评级：${jiequ}`;
    box.label_rank.text = `${place}`;
    box.label_sale.text = TextHelper.sampleNum(sale);
  }
}
