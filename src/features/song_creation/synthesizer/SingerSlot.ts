/*
 * Shows one singer's place and works out what he is worth there. Seating an artist stores his id
 * first, because the ability getter looks him up by it, then fills the view and starts a counter
 * that climbs from his own strength to his ability in this place. Whoever drops a slot while the
 * counter may be climbing has to call clear.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { tween, type ViewOf } from '../../../engine';
import { GRASSROOTS } from '../../../objects/artists';
import { getMusicLabelSkin } from '../../../ui/display/pictures';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { abilityIn } from './ability';

const folder = `${AssetPath.ui}hechengqi/`;
const RISE = { DELAY: 800, TIME: 1000 } as const;

const abilityText = (value: number) => `能力：${TextHelper.sampleNum(value)}`;

/** A place in the line-up of a new record. */
export class SingerSlot {
  /** Who stands there, 0 for nobody. */
  star = 0;
  /**
   * An object and not a bare number, since the tween changes its property and clear finds the
   * tween by it.
   */
  private readonly count = { value: 0 };

  constructor(
    private readonly view: ViewOf<'HeChengQi_KSLZUI'>['view_star_0'],
    /** The genre that the place asks for, 0 for any. */
    readonly limit: number,
    private readonly force_add: number,
  ) {
    view.image_limit.visible = view.image_limit_type.visible = limit > 0;
    if (limit) view.image_limit_type.skin = getMusicLabelSkin(limit);
    this.set(0);
  }

  /** What the artist brings here. */
  get ability(): number {
    const singer = app.starMgr.getStarById(this.star);
    return singer ? abilityIn(singer, this.limit, this.force_add) : 0;
  }

  /** Seats an artist, whose ability then rises by what the record adds. Tells whether there is something to see. */
  set(artist: number): boolean {
    const { view, count } = this;
    const star = artist ? app.starMgr.getStarById(artist) : null;
    this.star = artist;
    // Stops the climb of the former artist, which would otherwise go on writing his numbers over
    // the new text.
    this.clear();
    view.box_detail.visible = artist > 0;
    view.image_add.visible = artist === 0;
    if (!star) return false;
    const tutor = star.guideTutorId ? app.tutorMgr.getTutorById(star.guideTutorId) : null;
    view.ani1.play(0, false);
    view.view_head.img_head.skin = app.starMgr.getStarIcon(artist);
    view.txt_name.text = TextHelper.getPlayerName(star.starAllName) || star.starName;
    view.image_tutor.visible = !!tutor;
    if (tutor?.temp) view.image_tutor.skin = `${folder}tu_ds${tutor.temp.stars}.png`;
    // The genre asked for comes first, then the artist's own first one, then 1.
    view.image_rail.skin = `${folder}tu_sb${this.limit || star.starTemp?.best[0] || 1}.png`;
    const isNobody = artist === GRASSROOTS;
    view.txt_ability.color = isNobody ? UIColor.COLOR_RED : UIColor.COLOR_WHITE;
    view.txt_ability.text = isNobody ? '无属性加成' : abilityText(star.starForce);
    if (isNobody) return false;
    count.value = star.starForce;
    const show = () => {
      view.txt_ability.text = abilityText(count.value);
    };
    // A strength of 1000 stands for 800 ms and then climbs within a second, to 1200 if force_add
    // is 20 and the genre adds nothing.
    tween.to(count, { value: this.ability }, RISE.TIME, 'linear', undefined, RISE.DELAY, show);
    return true;
  }

  clear(): void {
    tween.clearAll(this.count);
  }
}
