import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import type { ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import type { BattleFighter } from '../../guild/battle/battleRecord';

export const FIGHTER_CARD = 'component.ShangYeYanChuT_ZD2UI';
export type FighterCard = ViewOf<typeof FIGHTER_CARD>;

const NAME_LENGTH = 6;
/** What fits a queue. It runs from right to left, so its cells are mirrored once more. */
const [WIDTH, SIZE] = [109, 0.65];

/** Shows an artist or the shield of a venue; nobody hides the card. `force` is what he can do now. */
export function showFighter(card: FighterCard, fighter?: BattleFighter, force = fighter?.hp ?? 0): void {
  card.visible = !!fighter;
  if (!fighter) return;
  const isShield = fighter.id === 0;
  const quality = TemplateStore.getArtistTempById(fighter.id)?.quality ?? 0;
  card.image_shield.visible = isShield;
  for (const part of [card.image_star, card.image_quality, card.view_stars, card.label_name])
    part.visible = !isShield;
  const amount = TextHelper.sampleNum(Math.max(force, 0));
  card.label_force.text = StringUtil.substitute(isShield ? '场馆护盾：{0}' : '能力：{0}', amount);
  if (isShield) return;
  card.image_star.skin = app.starMgr.getStarIcon(fighter.id);
  card.image_quality.skin = getArtistRateImg(quality);
  card.label_name.text = TextHelper.getPlayerName(fighter.name).slice(0, NAME_LENGTH);
  showArtistStars(card.view_stars, fighter.stars);
}

/** Somebody who waits in the queue of his side, or the empty room behind the last. */
export class BattleFighterCell extends ItemViewBase {
  override readonly viewName = FIGHTER_CARD;

  protected override onCreate(): void {
    this.view.x = WIDTH;
    this.view.scale.set(-SIZE, SIZE);
  }

  override set dataSource(fighter: BattleFighter | null) {
    showFighter(this.view, fighter ?? undefined);
  }
}
