/*
 * Queues amounts and shows them one by one on a single banner. A loop looks at each `PAUSE`
 * whether the banner is hidden and only then takes the next amount, so the banner's visibility is
 * the lock between two gifts. The timers and tweens end with the owner's scope.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { timer, tween, type ViewOf } from '../../../engine';
import type { Scope } from '../../../ui/page/Scope';

type Banner = ViewOf<'HaoYouUI'>['view_get'];

/** Where the banner waits, rests and goes. */
const [LEFT, MIDDLE, RIGHT] = [-530, 95, 720];
const [SLIDE, SHOWN, PAUSE] = [300, 1000, 300];

/** Tells how much a gift has brought, one gift after the other. */
export class FriendGiftToast {
  private readonly amounts: number[] = [];

  constructor(
    owner: Pick<Scope<object>, 'add'>,
    private readonly banner: Banner,
  ) {
    banner.visible = false;
    timer.loop(PAUSE, this, this.next);
    owner.add(() => {
      timer.clearAll(this);
      tween.clearAll(banner);
    });
  }

  push(amount: number): void {
    this.amounts.push(amount);
  }

  private next(): void {
    const { banner, amounts } = this;
    const amount = banner.visible ? undefined : amounts.shift();
    if (amount === undefined) return;
    banner.label_count.text = TextHelper.sampleNum(amount);
    banner.x = LEFT;
    banner.visible = true;
    tween.to(banner, { x: MIDDLE }, SLIDE, 'sineOut');
    // Counts from the start of the slide, not its end: of the 1000, 300 go on sliding in and 700
    // on resting.
    timer.once(SHOWN, this, this.leave);
  }

  private leave(): void {
    tween.to(this.banner, { x: RIGHT }, SLIDE, 'sineOut');
    timer.once(SLIDE, this, this.hide);
  }

  private hide(): void {
    this.banner.visible = false;
  }
}
