/*
 * Lets the player found a group in a slot: a name is proposed, a first member picked, the price
 * shown, and one request sent when everything fits. The slot and the group have to be set before
 * the page opens, as opening reads both. The chosen artist, the typed name and the price meet only
 * when the create button is pressed. The answer comes by one of two ways: a refusal opens the form
 * for another try, while a change of the groups that fills the slot closes the page and starts the
 * celebration.
 */
import { app } from '../../../../core/app';
import { MathUtil } from '../../../../core/math/MathUtil';
import { TextHelper } from '../../../../core/text/TextHelper';
import { EngineEvent } from '../../../../engine';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { showGenres } from '../../../../ui/display/composites';
import type { EffectSprite } from '../../../../ui/effects/EffectSprite';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { UIColor } from '../../../../ui/registry/UIColor';
import { askForMember } from '../askForMember';
import { groupPicture, showMember, stageLight } from '../showMember';
import { TeamMgr } from '../TeamMgr';

const MAX_LETTERS = 6;
const settings = () => TemplateStore.getTt_configTempById(1);

/** One of the names that the game knows, another than the last one. */
function proposal(last = ''): string {
  // Leaving out the last name makes each press on the random button bring a different one. If no
  // other name is left, the lookup finds nothing and the last one stays.
  const names = TemplateStore.data.tb_tt_name.map(({ name }) => name).filter((name) => name !== last);
  return names[MathUtil.randomRange(0, names.length - 1)] ?? last;
}

/** Founds a group: with its first member, and under its name. */
export class TeamCreatePage extends PageBase {
  override readonly viewName = 'TuanTiZhaoShengBan_TTZJUI';
  protected override _asset = [`${AssetPath.atlas_ui}tuantizhaoshengban.atlas`];
  private readonly founding = this.scope.asking();
  private index = 0;
  private group = 0;
  /**
   * The name proposed on opening. An untouched field is told by it on focus, and it returns after
   * an empty input or a refusal.
   */
  private defaultName = '';
  /** 0 while nobody is chosen. */
  private founder = 0;
  private light!: EffectSprite;

  /**
   * The slot counts from 0; the group is the id of its template.
   */
  setData(index: number, group: number): void {
    this.index = index;
    this.group = group;
  }

  protected override onOpen(): void {
    const { scope, view } = this;
    const { input_name, view_member: member } = view;
    this.light = stageLight(member);
    scope.add(() => this.light.destroy());
    this.defaultName = proposal();
    input_name.maxChars = MAX_LETTERS;
    input_name.text = this.defaultName;
    scope.listen(input_name, EngineEvent.FOCUS, this.onFocus);
    scope.listen(input_name, EngineEvent.BLUR, this.onBlur);
    scope.listen(app.teamMgr.handel, TeamMgr.CHANGED, this.onChange);
    scope.result('OPRATE_TEAM_STAR_NAME', this.onRefused);
    const row = TemplateStore.getTt_groupTempById(this.group);
    // Without a template the member and the price are hidden and no button is wired below, so
    // nothing can be founded.
    for (const part of [member, view.image_cost, view.label_cost]) part.visible = !!row;
    if (!row) return;
    scope.tap(member.box_view, this.choose);
    scope.tap(view.btn_random, this.propose);
    scope.tap(view.btn_create, this.found);
    // The price may be in items or in diamonds, so both redraw it and its colour.
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.showCost);
    scope.watch(app.player, 'Diamond', this.showCost);
    if (row.photo_2) view.image_banner.skin = groupPicture(row.photo_2, 'jpg');
    showGenres(view, row.type);
    this.showCost();
    this.showFounder();
  }

  /**
   * The table holds flat pairs of item and count, one pair for each slot: slot 1 reads the entries
   * 2 and 3. Without settings the list is empty.
   */
  private get cost(): readonly number[] {
    return settings()?.cost.slice(2 * this.index, 2 * this.index + 2) ?? [];
  }

  private showCost(): void {
    const { label_cost, image_cost } = this.view;
    // A missing pair gives a count of 0, which is shown as free and needs no item.
    const [item, count = 0] = this.cost;
    label_cost.text = count > 0 ? TextHelper.sampleNum(count) : '免 费  ';
    const isEnough = count <= 0 || app.itemMgr.getMaterialCount(item) >= count;
    label_cost.color = isEnough ? UIColor.COLOR_WHITE : UIColor.COLOR_RED;
    image_cost.visible = count > 0;
    if (count > 0)
      image_cost.skin = `${AssetPath.icon}${TemplateStore.getItemTempById(item)?.icon ?? ''}.png`;
  }

  private showFounder(): void {
    const { view_member: member } = this.view;
    const star = this.founder ? app.starMgr.getStarById(this.founder) : null;
    for (const unused of [member.btn_buy, member.box_cost, member.image_type]) unused.visible = false;
    member.box_add.visible = !star;
    member.box_info.visible = !!star;
    if (!star) return;
    showMember(member, star, '能力:{0}');
    this.light.play();
  }

  private choose(): void {
    const genres = TemplateStore.getTt_groupTempById(this.group)?.type ?? [];
    const selection = { data: app.teamMgr.getTraineById(this.group), starIds: [], pos: 0 };
    askForMember(selection, genres, (artist) => {
      // The picker can answer with nobody, or after the view is gone; the earlier choice then
      // stays.
      if (!artist || !this.view) return;
      this.founder = artist;
      this.showFounder();
    });
  }

  private propose(): void {
    const { input_name } = this.view;
    input_name.text = proposal(input_name.text);
  }

  private onFocus(): void {
    const { input_name } = this.view;
    // Only the untouched proposal is cleared for typing; a name of the player's own stays to be
    // edited.
    if (input_name.text === this.defaultName) input_name.text = '';
  }
  private onBlur(): void {
    const { input_name } = this.view;
    if (!input_name.text) input_name.text = this.defaultName;
  }

  /**
   * The checks run in order and the first that fails ends the press, so the request goes out only
   * when all have passed. Fans of nobody count as 0, which is why a missing founder is told first.
   * The server counts slots from 1, so slot 0 is sent as 1.
   */
  private found(): void {
    const { founder, group, index } = this;
    const name = this.view.input_name.text.trim();
    const fans = app.starMgr.getStarById(founder)?.allFans ?? 0;
    if (!founder) app.showTip('选择一个团体成员吧！');
    else if (fans < (settings()?.fans ?? 0)) app.showTip('艺人粉丝数不足~');
    else if (!app.itemMgr.checkItemCount(this.cost)) return;
    else if (!app.starMgr.checkNickName(name)) app.showTip('名称只能为汉字、字母或数字哦~');
    else this.founding.ask(true, () => app.network.call_temp_star_creation(founder, group, index + 1, name));
  }

  private onRefused(): void {
    // Without this the founding would still count as asked, and the corrected name could not be
    // sent.
    this.founding.answered();
    this.view.input_name.text = this.defaultName;
    app.showTip('文字中含非法字符，请重新输入~');
  }

  /** The group is there: it is celebrated, and the news tell of it. */
  private onChange(): void {
    const { index, group } = this;
    // The event tells of changes to any group. Only when this slot holds the group asked for has
    // the founding succeeded.
    if (app.teamMgr.getTeamByIndex(index)?.id !== group) return;
    // The news open once the celebration is closed; by then this page is gone, so the callbacks
    // use the local slot.
    const { general } = app.uiRoot;
    general.open(
      PageId.TEAM_UP_PAGE,
      (page) => page.setData(null, index),
      () => app.open(PageId.TEAM_PHONE_TIP_PAGE, index),
    );
    this.close();
  }
}
