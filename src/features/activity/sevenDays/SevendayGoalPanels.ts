import { app } from '../../../core/app';
import type { FieldOf } from '../../../objects/fields/watchFields';
import { companyWeek } from '../../../objects/global/days';
import type { MainPlayerData } from '../../../profile/player/MainPlayerData';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { type Goal, loginGoals, packGoals, spendGoals } from './goals';
import { groupOf, Tab } from './rules';
import { SevendayTaskRow } from './SevendayTaskRow';

/** A tab that is nothing but a list of goals. */
abstract class SevendayGoalPanel extends InsertedPanel<'activity.QiRiZhuLi_LBUI'> {
  protected abstract readonly fields: readonly FieldOf<MainPlayerData>[];
  protected abstract goals(): Goal[];

  protected override onOpen(): void {
    super.onOpen();
    this.view.list.itemRender = SevendayTaskRow;
    this.scope.watch(app.player, this.fields, this.update);
    this.update();
    this.view.list.scrollTo(0);
  }

  private update(): void {
    const { list } = this.view;
    list.array = this.goals();
    this.openEffList(list);
  }
}

/** Rewards for days on which the player has looked in. */
export class SevendayLoginPanel extends SevendayGoalPanel {
  protected override readonly fields = ['NsdQrdlBit', 'NsdQrdlCount'] as const;
  protected override goals = loginGoals;
}

/** Rewards for diamonds that were spent. */
export class SevendaySpendPanel extends SevendayGoalPanel {
  protected override readonly fields = ['NsdZsxfBit', 'NsdZsxfCount'] as const;
  protected override goals = () => spendGoals(groupOf(companyWeek(), Tab.SPENDING));
}

/** Packs that each player can buy once. */
export class SevendayGiftPanel extends SevendayGoalPanel {
  protected override readonly fields = ['NsdXslbBit'] as const;
  protected override goals = packGoals;
}
