/*
 * Draws the cells for artists, tutors and staff in the lists of the reset panel. The list assigns
 * a Choice to dataSource, the shared base stores it and calls the show of the subclass, and a tap
 * passes the person to the choose callback. The red mark follows the same idle rules of recycleMgr
 * as the dots on the tabs.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { getArtistRateImg, getSkinByAttrType } from '../../../ui/display/pictures';
import { showArtistStars } from '../../../ui/display/stars';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StarData } from '../../artists/StarData';
import type { StaffMember } from '../../staff/StaffMember';
import type { Tutor } from '../../tutors/Tutor';

const { ui, icon } = AssetPath;
const [ARTIST_NAME, TUTOR_NAME] = [8, 10];

/** Somebody whom the player can choose. */
export interface Choice<Person> {
  readonly person: Person;
  choose(person: Person): void;
}

/**
 * Holds what the three cells share; a subclass only has to draw a person.
 */
abstract class ResetCell<Person> extends ItemViewBase {
  private choice: Choice<Person> | undefined;

  protected override onCreate(): void {
    // Reads the choice at the moment of the tap, so a cell that was given another person passes on
    // the current one.
    this.scope.tap(this.view, () => this.choice?.choose(this.choice.person));
  }

  override get dataSource(): Choice<Person> | undefined {
    return this.choice;
  }
  override set dataSource(choice: Choice<Person>) {
    this.choice = choice;
    this.show(choice.person);
  }

  /**
   * Runs at each assignment to dataSource, possibly for a cell that showed somebody else, so it
   * has to set everything that depends on the person.
   */
  protected abstract show(person: Person): void;
}

export class ResetStarCell extends ResetCell<StarData> {
  override readonly viewName = 'component.HuiShouT_HH1UI';

  protected show(star: StarData): void {
    const { view } = this;
    const { quality, identity } = star.starTemp!;
    const name = TextHelper.getLimitStr(star.starName, ARTIST_NAME);
    view.image_Star.skin = app.starMgr.getStarIcon(star.starId);
    view.img_type.skin = `${ui}tongyong/tu_sf${identity}.png`;
    view.image_bg.skin = `${ui}tongyong/tu_di_yr${quality}.png`;
    view.label_Name.text = `${name} Lv.${star.starLv}`;
    showArtistStars(view.view_star, star.starXing);
    // Set both ways, because the cell may have hidden its stars for the artist before.
    view.view_star.visible = star.starXing > 0;
    view.image_red.visible = app.recycleMgr.isIdleStar(star);
  }
}

export class ResetTutorCell extends ResetCell<Tutor> {
  override readonly viewName = 'component.ZhenRongT_DSUI';

  protected override onCreate(): void {
    // Registers the tap; without it the cell could not be chosen.
    super.onCreate();
    const { view } = this;
    // Set once, since show leaves these parts alone.
    for (const mark of [view.image_sel, view.image_add, view.image_lining, view.box_attr])
      mark.visible = false;
    view.txt_ability.visible = true;
  }

  protected show(tutor: Tutor): void {
    const { view } = this;
    view.image_tutor.skin = `${icon}${tutor.temp?.icon}.png`;
    view.image_quality.skin = getArtistRateImg(tutor.quality);
    view.image_bg.skin = `${ui}tongyong/tu_di_ds${tutor.quality}.png`;
    view.txt_ability.text = `能力:${TextHelper.sampleNum(tutor.force)}`;
    // The name is converted first and cut afterwards, so the limit applies to what is displayed.
    view.txt_name.text = TextHelper.getLimitStr(TextHelper.getPlayerName(tutor.name), TUTOR_NAME);
    view.image_major_attr.skin = getSkinByAttrType(tutor.major_attr);
    view.image_red.visible = app.recycleMgr.isIdleTutor(tutor);
  }
}

export class ResetStaffCell extends ResetCell<StaffMember> {
  override readonly viewName = 'component.HuiShouT_HH3UI';

  protected show(staff: StaffMember): void {
    const { view } = this;
    // Takes the staff member itself, not an index.
    const ability = TextHelper.sampleNum(app.staffMgr.getStaffAbilityByIndex(staff));
    view.img_head.skin = `${icon}${staff.temp?.icon}.png`;
    view.txt_name.text = `Lv.${staff.lv} ${staff.temp?.name}`;
    view.txt_rate.text = `能力：${ability}`;
    view.image_quality.skin = getArtistRateImg(staff.quality);
    showArtistStars(view.view_star, staff.star);
    view.image_red.visible = app.recycleMgr.isIdleStaff(staff);
  }
}
