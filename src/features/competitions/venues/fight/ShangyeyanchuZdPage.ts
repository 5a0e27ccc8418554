/*
 * Shows one venue with its defenders opposite the player's line-up, and sends the fight for it.
 * setData() has to supply the venue before onOpen() runs, or the page closes at once.
 * VenueLineupSlot holds the chosen artists and calls showLineup() after a change, which renews the
 * force and decides which button is seen. fight() sends those artists under a guard that the
 * OPRATE_BUSINESS result frees.
 */
import { app } from '../../../../core/app';
import { tween } from '../../../../engine';
import { ownHead } from '../../../../ui/display/headPicture';
import { PageBase } from '../../../../ui/page/PageBase';
import { PolicyBadge } from '../../../../ui/popups/PolicyBadge';
import { abilityText, showLeader } from '../../lineup/sides';
import { showTeam, showVenue, type Venue, venueHead } from '../Venue';
import { canPerform } from './canPerform';
import { VenueLineupSlot } from './VenueLineupSlot';

/** Why the player fights: to have a venue, or because its holder has robbed him. */
const Mode = { VENUE: 0, REVENGE: 1 } as const;

const POLICY = 10;
const THIS_VENUE = 0;
const PLACES = [0, 1, 2, 3, 4];
const TEAM_X = 12;
const SLIDE = { from: -600, delay: 200, step: 50, ms: 200 };
const VERSUS = { delay: 500, scale: 2, ms: 200 };

/** A venue, the artists who defend it, and those whom the player sends. */
export class ShangyeyanchuZdPage extends PageBase {
  override readonly viewName = 'ShangYeYanChu_CGZDUI';
  protected override _isTweenOpen = false;
  private venue: Venue | undefined;
  private mode: number = Mode.VENUE;
  private lineup!: VenueLineupSlot;
  /** A second tap would use up another show. */
  private readonly fighting = this.scope.asking();

  setData(venue: Venue, mode: number = Mode.VENUE): void {
    this.venue = venue;
    this.mode = mode;
  }

  protected override onOpen(): void {
    const { view, scope, venue } = this;
    if (!venue) {
      this.close();
      return;
    }
    const badge = new PolicyBadge(view.view_zc);
    badge.init(POLICY, false);
    scope.add(() => badge.clear());
    // Has to exist before updataBtn() below reads its artists. Its constructor does not call
    // showLineup(), so the buttons get their first state from onOpen() itself.
    this.lineup = new VenueLineupSlot(scope, view, () => this.showLineup());
    for (const button of [view.btn_start, view.btn_revenge]) scope.tap(button, this.fight);
    scope.tap(view.btn_onekey, this.fill);
    scope.watch(app.player, ['BusinessFightCount', 'BusinessFightBuyCount'], this.updataFight);
    scope.result('OPRATE_BUSINESS', () => this.fighting.answered());
    showVenue(view.view_venue, venue);
    this.updataTarget(venue);
    const [name, sex] = [app.player.GetName(), app.player.GetSex()];
    // Nobody has been sent yet, so the force starts at 0; showLineup() writes the label from then
    // on.
    showLeader(view.view_my, { head: ownHead(), name, sex, force: 0 });
    this.updataFight();
    this.updataBtn();
    this.slideIn();
  }

  private slideIn(): void {
    const { view } = this;
    const { image_vs } = view;
    const boxes = [0, 1, 2, 3].map((i) => view[`box_${i}`]);
    const slides = boxes.map((box, i) => {
      // The place from the layout is kept before the box is moved: a box at 40 starts at -560 and
      // slides back to 40.
      const { x } = box;
      box.x += SLIDE.from;
      // The four boxes start at 200, 250, 300 and 350, so the last one is still moving when the
      // versus picture appears at 500.
      return [SLIDE.delay + SLIDE.step * i, () => tween.to(box, { x }, SLIDE.ms, 'sineOut')] as const;
    });
    image_vs.visible = false;
    this.scope.play([
      ...slides,
      [
        VERSUS.delay,
        () => {
          image_vs.visible = true;
          image_vs.scaleBoth(VERSUS.scale);
          tween.to(image_vs, { scaleX: 1, scaleY: 1 }, VERSUS.ms, 'sineIn');
        },
      ],
    ]);
    // The tweens run on the nodes and not in the scope, so they are stopped here when the scope
    // ends.
    this.scope.add(() => {
      for (const node of [...boxes, image_vs]) tween.clearAll(node);
    });
  }

  private updataTarget(venue: Venue): void {
    const { view } = this;
    const { own_name, own_sex, hp } = venue;
    showLeader(view.view_enemy, { head: venueHead(venue), name: own_name, sex: own_sex, force: hp });
    showTeam(
      PLACES.map((i) => view[`view_enemy${i}`]),
      venue,
      TEAM_X,
    );
  }

  private updataFight(): void {
    // More shows used than allowed would give a negative number; -1 is shown as 0.
    const left = Math.max(app.pvpMgr.syycChances.left, 0);
    this.view.txt_count.text = `剩余争斗次数:${left}`;
  }

  private showLineup(): void {
    this.view.view_my.label_force.text = abilityText(this.lineup.force);
    this.updataBtn();
  }

  /**
   * At most one of the three buttons is visible. With no artist it is btn_onekey in either mode;
   * with two artists and Mode.REVENGE it is btn_revenge.
   */
  private updataBtn(): void {
    const { view, mode } = this;
    const hasArtist = this.lineup.artists.length > 0;
    view.btn_onekey.visible = !hasArtist;
    view.btn_start.visible = hasArtist && mode === Mode.VENUE;
    view.btn_revenge.visible = hasArtist && mode === Mode.REVENGE;
  }

  private fill(): void {
    this.lineup.fill();
  }

  private fight(): void {
    const { fighting, lineup, venue } = this;
    // The guard is asked first, so a tap during a request is dropped without a tip. canPerform()
    // tells its own reason when it refuses.
    if (fighting.isWaiting || !canPerform()) return;
    const { artists } = lineup;
    if (artists.length === 0) {
      app.showTip('请先派遣艺人上阵！');
      return;
    }
    // The venue is there: onOpen() returns before it binds the buttons if there is none.
    const { id, own_guid } = venue!;
    fighting.ask(true, () =>
      app.network.call_business_fight(THIS_VENUE, `${id}`, own_guid, JSON.stringify(artists), '[]'),
    );
  }
}
