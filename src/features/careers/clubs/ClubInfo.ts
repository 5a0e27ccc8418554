/*
 * Fills the fan club view from an artist's data. What depends only on the company, the grade of
 * the public relations and the discount, is written once in the constructor, while show can be
 * called again for each artist or change. The presents go through a reward row that lives as long
 * as this object, so end has to be called to clear it.
 */
import { app } from '../../../core/app';
import { ratio, whole } from '../../../core/math/rounding';
import { TextHelper } from '../../../core/text/TextHelper';
import type { ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { UIColor } from '../../../ui/registry/UIColor';
import {
  clubLevel,
  fansNeeded,
  hasGift,
  mostJourneys,
  ownCompany,
  PUBLIC_RELATIONS,
} from '../../artists/clubs';
import type { StarData } from '../../artists/StarData';
import { inFansColor, showArtist, showProgress } from './clubLook';

const { sampleNum, getLimitStr } = TextHelper;
/** From here on the share of the core fans is called the most, in per cent. */
const MOST = 50;
const GIFTS = 2;
/** The room around the presents, by how many there are. */
const giftRooms = [0, 118, 226];

/** What a level of the club gives. */
export const giftOf = ({ hyhLvGift }: StarData): readonly number[] =>
  TemplateStore.getHyh_levelTempById(hyhLvGift)?.reward ?? [];

/** How a fan club stands: its level, its fans, and the presents that wait. */
export class ClubInfo {
  private readonly gifts: RewardRow;

  constructor(private readonly view: ViewOf<'HouYuanHui_HYHXQUI'>) {
    this.gifts = new RewardRow(view.box_reward, 'view{0}', 0, GIFTS);
    this.showForce();
  }

  end(): void {
    this.gifts.clear();
  }

  show(star: StarData): void {
    const { view } = this;
    // The artist must have a club level; there is no fallback for one without.
    const level = clubLevel(star)!;
    const { starId, starLv, starAllName, hyhName, coreLv, coreFans, allFans, jourTimes } = star;
    showArtist(view, star);
    view.img_lights.skin = inFansColor('tu_hai', starId);
    view.img_banner.skin = inFansColor('tu_hengfu', starId);
    view.txt_name.text = getLimitStr(hyhName, 14);
    view.txt_lv.text = `Lv.${sampleNum(starLv)} ${getLimitStr(starAllName, 10)}`;
    view.txt_effect.text = `1.唱片销量额外增加${sampleNum(level.add_sale)}\n2.粉丝到场率${sampleNum(level.rate)}%`;
    view.txt_core_lv.text = `${coreLv}`;
    showProgress(view.pro_jd, star);
    view.txt_pro.text = `${sampleNum(coreFans)}/${sampleNum(fansNeeded(star))}`;
    // The bar is measured against the company's share of all fans, not against all of them, so it
    // fills earlier than the percentage below suggests.
    view.pro_trans.value = ratio(coreFans, allFans * ownCompany.share);
    view.txt_core.text = sampleNum(coreFans);
    view.txt_all.text = sampleNum(allFans);
    // Without any fans the division would give NaN, so the share is 0.
    const percent = allFans > 0 ? (100 * coreFans) / allFans : 0;
    // The limit is tested before rounding: 300 core fans of 600 give 50 and the word Max, while
    // 49.6 goes without it however it is rounded.
    view.txt_per.text = `${percent >= MOST ? 'Max' : ''}占比:${whole(percent)}%`;
    view.txt_times.text = `完成次数:${jourTimes}/${mostJourneys(star)}`;
    this.showGifts(star);
  }

  private showGifts(star: StarData): void {
    const { view_box, box_reward } = this.view;
    const { wei } = view_box;
    if (!hasGift(star)) wei.gotoAndStop(0);
    else if (!wei.isPlaying) wei.play(0, true);
    const gift = giftOf(star);
    this.gifts.update(gift);
    // The reward holds two numbers for each present, so a length of 4 means two presents and a
    // width of 226. More than two still get that width, and none gives 0.
    box_reward.image_bg.width = giftRooms[Math.min(gift.length / 2, GIFTS)];
  }

  /** The better the public relations are, the less a journey costs. */
  private showForce(): void {
    const { view } = this;
    // The grade selects both the text and its colour.
    const { grade, discount } = ownCompany;
    view.label_state.text = app.player.getBumenForceStr(PUBLIC_RELATIONS, grade);
    view.label_state.color = UIColor.COLOR_GRADES[grade];
    view.txt_cost_dec.text = `-${sampleNum(discount)}`;
  }
}
