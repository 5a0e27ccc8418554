/*
 * Shows the outcome of a trip: a row for each artist whose fans roll from the old count to the new
 * one, and up to two rewards below. setData has to run before opening, or the page closes at once.
 * The artists are drawn first, because the number of rows shown sets the place of the rewards and
 * the height of the panel. Later the gained numbers fade out.
 */
import { app } from '../../../core/app';
import { ratio } from '../../../core/math/rounding';
import { TextHelper } from '../../../core/text/TextHelper';
import { timer, tween, type ViewOf } from '../../../engine';
import { readPairs } from '../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getItemIcon } from '../../../ui/display/pictures';
import { FireworksEffect } from '../../../ui/effects/FireworksEffect';
import { PageBase } from '../../../ui/page/PageBase';
import { NumberRoller } from '../../../ui/page/tools/NumberRoller';
import { PolicyBadge } from '../../../ui/popups/PolicyBadge';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { FANS_POLICY } from '../../artists/clubs';
import { PLACES } from './trips';

/** What a trip has brought an artist. */
interface Gain {
  readonly star_id: number;
  readonly old_fans: number;
  readonly add_fans: number;
}

/**
 * Slot i takes its item from index 2 * i of the flat reward list and the count from the index
 * after it.
 */
const REWARDS = [0, 1];
const ROLL = 1000;
/**
 * Counted from opening, so the gains stay readable for two seconds after the one-second roll.
 */
const READ = 3000;
const FADE = 300;
/** The room for an artist, for the rewards, and for the title above them. */
const [ARTIST, REWARD, HEAD] = [150, 124, 106];

/** What a trip has brought: fans for the artists, and things for the company. */
export class PublicRelationResultPage extends PageBase {
  override readonly viewName = 'YiRenDongTai_JSUI';
  protected override _asset = [`${AssetPath.atlas_ui}yirendongtai.atlas`];
  private gains: readonly Gain[] | undefined;
  private reward: readonly number[] = [];

  /** What the server tells of a trip that has ended. */
  setData({ star_list, reward }: { readonly star_list?: unknown; readonly reward?: unknown }): void {
    // A list of the wrong type becomes an empty one, and the page still opens without artists.
    // Dropping a bad entry moves the later ones up a place.
    this.gains = Array.isArray(star_list) ? star_list.filter((gain) => gain && typeof gain === 'object') : [];
    this.reward = readPairs(reward);
  }

  protected override onOpen(): void {
    const { view, scope, gains } = this;
    if (!gains) {
      this.close();
      return;
    }
    const fireworks = view.addChild(new FireworksEffect());
    fireworks.Play();
    scope.add(() => fireworks.clear());
    // The filter is run for its effect: showArtist fills or hides the row of each place and says
    // whether it is shown.
    const shown = PLACES.filter((place) => this.showArtist(view[`view_star_${place}`], gains[place]));
    this.showReward(shown.length);
    timer.once(READ, this, this.fadeGains);
  }

  private showArtist(part: ViewOf<'YiRenDongTai_JSUI'>['view_star_0'], gain: Gain | undefined): boolean {
    // A place without a gain is looked up as artist 0. Without a template the row is hidden and is
    // not counted.
    const row = TemplateStore.getArtistTempById(gain?.star_id ?? 0);
    part.visible = !!row;
    if (!row || !gain) return false;
    const { pro_fans, pro_fans_preview, lab_fans, lab_fans_add, lab_name, view_star } = part;
    // Missing or unreadable counts become 0, which keeps NaN out of the sums below.
    const [old, add] = [Number(gain.old_fans) || 0, Number(gain.add_fans) || 0];
    const top = app.pubrelMgr.fansTopData(row.id);
    // With 900 old fans, 150 new ones and a top of 1000 the sum is 1050, so the label says full in
    // red instead of +150.
    const isFull = old + add >= top;
    view_star.image_mask.visible = false;
    view_star.img_head.skin = `${AssetPath.icon}${row.icon_1}.png`;
    lab_name.text = row.name;
    // The preview bar stands at the new share from the start, while pro_fans begins at the old
    // share and grows towards it.
    pro_fans_preview.value = ratio(old + add, top);
    pro_fans.value = ratio(old, top);
    tween.to(pro_fans, { value: ratio(old + add, top) }, ROLL);
    lab_fans_add.text = isFull ? '(已满)' : `+${TextHelper.sampleNum(add)}`;
    lab_fans_add.color = isFull ? UIColor.COLOR_COST_RED : UIColor.COLOR_DARK_GREEN;
    NumberRoller.runNum_1(lab_fans, this, old, old + add, ROLL);
    const policy = new PolicyBadge(part.view_zc);
    policy.init(FANS_POLICY);
    // The fade of lab_fans_add is started later by fadeGains, but it is cleared here too, so no
    // tween goes on changing a label after the scope has ended.
    this.scope.add(() => {
      policy.clear();
      tween.clearAll(pro_fans);
      tween.clearAll(lab_fans_add);
    });
    return true;
  }

  private fadeGains(): void {
    for (const place of PLACES) tween.to(this.view[`view_star_${place}`].lab_fans_add, { alpha: 0 }, FADE);
  }

  private showReward(artists: number): void {
    const { view, reward } = this;
    const top = view.view_star_0.y;
    const hasReward = reward.length > 0;
    view.box_staff.visible = hasReward;
    // Two artists put the rewards 2 * 150 + 4 = 304 below the first row and make the panel 106 +
    // 300 + 124 = 530 high.
    view.box_staff.y = top + artists * ARTIST + 4;
    view.img_panel.height = HEAD + artists * ARTIST + (hasReward ? REWARD : 0);
    for (const i of REWARDS) {
      const item = reward[2 * i];
      // A reward list with one pair leaves slot 1 undefined, and its box is hidden.
      view[`box_${i}`].visible = item !== undefined;
      if (item === undefined) continue;
      view[`img_${i}`].skin = `${AssetPath.icon}${getItemIcon(item)}.png`;
      view[`lab_${i}`].text = `x${TextHelper.sampleNum(reward[2 * i + 1])}`;
    }
  }
}
