import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import { TemplateStore } from '../../templates/TemplateStore';
import { showJieQu } from '../../ui/display/composites';
import { ownHead } from '../../ui/display/headPicture';
import { PageId } from '../../ui/registry/PageId';
import { HudPart } from '../HudPart';

/** From here on the income is written with a unit, which is wider than a digit. */
const WITH_UNIT = 100_000;
const DIGIT = 13;
/** A longer income takes the room of the banknote behind it. */
const MOST_DIGITS = 6;

/** The player and his company: who he is, how far he has come, what he earns. */
export class PlayerBar extends HudPart {
  /** What was shown last, 0 for nothing yet. */
  private oldForce = 0;
  private _oldXy = 0;
  private _curJieQu = 0;

  override open(): void {
    this._curJieQu = app.player.GetJieQu();
  }

  updatePlayerInfo(): void {
    const { label_Name, image_Head, clip_Vip, txt_lv, pro_qiye, view_gm, txt_city, txt_jiequ } = this.view;
    const player = app.player;
    label_Name.text = TextHelper.getPlayerName(player.GetName());
    const head = ownHead();
    if (head) image_Head.skin = head;
    else player.showPlayerImage(0, image_Head);
    clip_Vip.value = player.GetVip();
    const level = TemplateStore.getLvTempById(player.GetCompanyLv());
    txt_lv.text = `LV.${level?.id ?? ''}`;
    pro_qiye.value = level?.integral ? player.GetJieQuJiFen() / level.integral : 0;
    const scale = TemplateStore.getQiyeTempById(player.GetCompanyScale());
    if (scale) {
      showJieQu(view_gm, player.GetCompanyScale());
      txt_city.text = app.province + app.city;
      txt_jiequ.text = scale.name;
      txt_jiequ.y = txt_city.text ? 4 : 14;
    }
    this.hud.refresh('ability', 'dots', 'questionnaire');
  }

  /** A rise is celebrated, but not over a recruitment: that waits for the next change, unless `isForced`. */
  updataAbility(isForced = false): void {
    const { clip_nl, clip_xy, image_xy } = this.view;
    const { topUnder } = app.uiRoot;
    const player = app.player;
    const [force, income] = [player.GetForce(), player.GetBanknoteBenefit()];
    const isRecruiting = recruitments.some((page) => app.uiRoot.general.isOpened(page));

    clip_nl.value = TextHelper.sampleNum(force);
    if (!isRecruiting || isForced) {
      if (this.oldForce !== 0 && this.oldForce < force) topUnder.showAbility(this.oldForce, force);
      this.oldForce = force;
    }
    const text = TextHelper.sampleNum(income);
    clip_xy.value = text;
    image_xy.x = DIGIT * text.length + (income >= WITH_UNIT ? 60 : 53);
    image_xy.visible = text.length <= MOST_DIGITS;
    if (!isRecruiting) {
      if (this._oldXy !== 0 && this._oldXy < income) topUnder.showDollarSpeed(this._oldXy, income);
      this._oldXy = income;
    }
    this.hud.refresh('playerDot', 'rankingRush');
  }

  /** Points that the company can collect on its way to the next level. */
  updatePlayerRed(): void {
    this.view.img_point.visible = app.qiyeMgr.updateJiFenRed();
  }

  /** Much depends on the district that the company has reached. */
  updateBlock(): void {
    const district = app.player.GetJieQu();
    if (district === this._curJieQu) return;
    this._curJieQu = district;
    this.hud.refresh('playerBar', 'rankingRush', 'hall', 'saleTarget', 'playerDot');
    this.hud.offers.initLeftBtn();
  }
}

const recruitments = [PageId.SELECT_CARD, PageId.KAICHANG_SELECT_STAR];
