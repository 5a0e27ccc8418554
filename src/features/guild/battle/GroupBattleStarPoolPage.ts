import { app } from '../../../core/base/app';
import { StringUtil } from '../../../core/base/text/StringUtil';
import { TextHelper } from '../../../core/base/text/TextHelper';
import { EngineEvent, Handler, type PointerInput, timer } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistIdentifyImg } from '../../../ui/display/pictures';
import { PageBase } from '../../../ui/page/PageBase';
import { popIn } from '../../../ui/page/services/popIn';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { followGuild } from '../followGuild';
import type { GroupFightStar } from '../records/GroupMember';
import { arrangementText, placeStar } from './arrangement';
import { GroupBattlePoolRow } from './GroupBattlePoolRow';

const SIZE = 0.9;

/** Puts one of all members' artists into a place of the guild's line-up. */
export class GroupBattleStarPoolPage extends PageBase {
  override readonly viewName = 'JiTuanZhan_MDGLUI';
  protected override _asset = [`${AssetPath.atlas_ui}jituan_shz.atlas`];
  private place = 0;
  private stars: readonly GroupFightStar[] = [];
  private chosen = -1;
  private endPop: (() => void) | undefined;

  /** The place, from 1 on. */
  setData(place: number): void {
    this.place = place;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    followGuild(this, scope);
    if (!this.place) {
      this.close();
      return;
    }
    view.list.itemRender = GroupBattlePoolRow;
    view.list.selectEnable = false;
    view.list.mouseHandler = Handler.create(this, this.onStar);
    view.check_0.selected = true;
    scope.tap(view.box_check, this.toggle);
    scope.tap(view.btn_sure, this.confirm);
    scope.add(() => this.endPop?.());
    this.showStars();
  }

  private toggle(): void {
    const { check_0 } = this.view;
    check_0.selected = !check_0.selected;
    this.showStars();
  }

  private showStars(): void {
    const { view } = this;
    this.endPop?.();
    this.stars = app.groupMgr.getGroupFightStarsPool(!view.check_0.selected);
    view.box_empty.visible = this.stars.length === 0;
    this.choose(-1);
    this.endPop = popIn(view.list, SIZE);
    timer.callLater(this, this.chooseFirst);
  }

  private chooseFirst(): void {
    this.choose(this.stars.length > 0 ? 0 : -1);
  }

  private onStar({ type }: PointerInput, index: number): void {
    if (type === EngineEvent.CLICK && this.stars[index]) this.choose(index);
  }

  private choose(index: number): void {
    const { view, stars } = this;
    const star = stars[index];
    this.chosen = index;
    view.list.array = stars.map((one, i) => ({ star: one, isSelected: i === index }));
    view.box_info.visible = !!star;
    if (!star) return;
    const row = TemplateStore.getArtistTempById(star.starID);
    view.label_name.text = star.starName;
    view.image_type.skin = getArtistIdentifyImg(row?.identity ?? 0);
    view.label_force.text = StringUtil.substitute('艺人能力：{0}', TextHelper.sampleNum(star.force));
    view.label_owner.text = StringUtil.substitute('归属玩家：{0}', star.playerName);
    view.image_star.skin = row ? `${AssetPath.icon}${row.icon}.png` : '';
  }

  /** The others stand as they do now, whoever has placed them meanwhile. */
  private confirm(): void {
    const star = this.stars[this.chosen];
    if (!star) return;
    const places = placeStar(app.groupMgr.getGroupFightStars(), this.place, star);
    app.network.call_jituan_fight_buzhen(arrangementText(places));
    this.close();
  }
}
