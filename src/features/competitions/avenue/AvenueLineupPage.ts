/*
 * Edits the places of one of two line-ups, which setData chooses before the page opens. onOpen
 * works out how many places can be used and hands the saved list to the base class, which holds
 * the line-up and gets its texts and its picking from the overrides here. Places are filled one at
 * a time through the picker or all at once with the best artists. Nothing reaches the server until
 * save.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { getSkinByAttrType } from '../../../ui/display/pictures';
import { getAttrLabel } from '../../../ui/display/texts';
import { showRules } from '../../../ui/root/showRules';
import type { StarData } from '../../artists/StarData';
import { LineupPageBase } from '../lineup/LineupPageBase';
import { SkillNotice } from '../lineup/SkillNotice';
import { pickArtist } from '../selector/pickArtist';
import { abilityBy, currentStage, totalBy } from './lineup';

const CENTRE = 1;
const PLACES = 5;
const POLICY = 11;
const SKILLS = 9;
const RULES = 20;
const LOCKED = '尚未解锁';

/** The five places of a line-up for the star avenue, or for the centre of the stage. */
export class AvenueLineupPage extends LineupPageBase {
  protected override readonly notice = new SkillNotice(SKILLS, (id) => app.pveMgr.getStarPveSkillAdd(id));
  private isCentre = false;
  private attribute = 0;
  /**
   * Counted from the left: places from this index on are locked.
   */
  private unlocked = PLACES;

  setData(type: number, attribute: number): void {
    this.isCentre = type === CENTRE;
    this.attribute = attribute;
  }

  protected override onOpen(): void {
    const { view, scope, isCentre, attribute } = this;
    const player = app.player;
    // The avenue opens as many places as the stage has rivals. With three rivals, the places 3 and
    // 4 are locked; with no stage left, all five are.
    this.unlocked = isCentre ? PLACES : (currentStage()?.rivals.length ?? 0);
    view.btn_challenge.visible = isCentre;
    view.btn_sure.visible = !isCentre;
    view.image_attr.visible = true;
    view.image_attr.skin = getSkinByAttrType(attribute);
    view.image_tip.mouseEnabled = true;
    scope.tap(view.image_tip, showRules, [RULES]);
    scope.tap(view.btn_onekey, () => this.fill(this.best()));
    scope.tap(view.btn_challenge, this.save);
    scope.tap(view.btn_sure, this.save);
    // After a save for the centre this closes the page, once the state or the buff has changed.
    if (isCentre) scope.watch(player, ['CState', 'CBuffId'], this.close);
    this.begin(isCentre ? player.GetCStarList() : player.GetAosStarList(), POLICY);
    for (let i = this.unlocked; i < PLACES; i++) {
      const place = this.place(i);
      place.image_add.visible = false;
      place.txt_lock.visible = true;
      place.txt_lock.text = LOCKED;
    }
  }

  private best(): number[] {
    const stars = app.starMgr.getStarSortByAttr(this.attribute);
    // Locked places get nobody, and with too few artists the result is shorter than the unlocked
    // places.
    return stars.slice(0, this.unlocked).map(({ starId }) => starId);
  }

  private written(value: number): string {
    return `${getAttrLabel(this.attribute)}:${TextHelper.sampleNum(value)}`;
  }

  protected override abilityText({ starId }: StarData): string {
    return this.written(Math.floor(abilityBy(starId, this.attribute)));
  }

  protected override totalText(): string {
    return this.written(totalBy(this.lineup, this.attribute));
  }

  protected override pick(place: number): void {
    if (place >= this.unlocked) {
      app.showTip(LOCKED);
      return;
    }
    pickArtist(
      (picker) => picker.setDataAttr(this.attribute, this.lineup),
      (artist) => this.put(place, artist),
    );
  }

  private save(): void {
    const { lineup, isCentre, unlocked } = this;
    const artists = JSON.stringify(lineup);
    // A 0 is an empty place. With three places unlocked, [15, 0, 17] is turned down, while zeros
    // in the locked places do not matter.
    if (lineup.slice(0, unlocked).includes(0)) {
      app.showTip(isCentre ? '需要上阵5个明星' : `需要上阵${unlocked}个艺人`);
      return;
    }
    if (isCentre) {
      // The page stays open here, unlike for the avenue; the watch in onOpen closes it.
      app.network.call_c_select_team(artists, '');
      return;
    }
    app.network.call_aos_select_team(artists, '');
    this.close();
  }
}
