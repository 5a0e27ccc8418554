/*
 * Shows the tasks of one chosen day, with a strip of seven days above them to choose from. The
 * selected index of the day list is the shared state: chooseDay moves it, and showTasks reads it
 * to fetch the goals of that day. A change of NsdQrrwBit on the player rebuilds both lists, so a
 * claimed reward shows without reopening.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler, type PointerInput } from '../../../engine';
import { companyWeek, dayOfWeek } from '../../../objects/global/days';
import { TemplateStore } from '../../../templates/TemplateStore';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { taskGoals } from './goals';
import { groupOf, Tab } from './rules';
import { type SevenDay, SevendayDayCell } from './SevendayDayCell';
import { SevendayTaskRow } from './SevendayTaskRow';

const DAYS = 7;

/** The tasks of each day of the week, up to today. */
export class SevendayTaskPanel extends InsertedPanel<'activity.QiRiZhuLi_RWUI'> {
  private readonly week = groupOf(companyWeek(), Tab.TASKS);
  private readonly today = dayOfWeek();

  protected override onOpen(): void {
    super.onOpen();
    const { list, list_day } = this.view;
    list.itemRender = SevendayTaskRow;
    list_day.itemRender = SevendayDayCell;
    list_day.mouseHandler = Handler.create(this, this.chooseDay);
    list_day.array = this.days();
    // Has to be set before showTasks, which turns the selected index into a day: index 0 is day 1.
    list_day.selectedIndex = 0;
    this.scope.watch(app.player, 'NsdQrrwBit', this.onClaimed);
    this.showTasks();
  }

  private days(): SevenDay[] {
    const { week, today: cur } = this;
    // The table is cut by position, seven rows to a week in the order of the days: week 2 takes
    // rows 7 to 13.
    return TemplateStore.data.tb_qr_qrtitle
      .slice(DAYS * (week - 1), DAYS * week)
      .map(({ extra: item }, i) => ({ cur, day: i + 1, item, week }));
  }

  private chooseDay({ type }: PointerInput, index: number): void {
    const { list_day } = this.view;
    if (type !== EngineEvent.CLICK || index === list_day.selectedIndex) return;
    // Indexes start at 0 and days at 1, so on day 3 the indexes 0 to 2 are open. Index 5 is day 6
    // and gives 5 - 3 + 1 = 3 days to wait.
    if (index >= this.today) {
      app.showTip(`该内容将在${index - this.today + 1}天后开放`);
      return;
    }
    list_day.selectedIndex = index;
    this.showTasks();
  }

  private showTasks(): void {
    const { list, list_day } = this.view;
    list.array = taskGoals(this.week, list_day.selectedIndex + 1);
    list.scrollTo(0);
    this.openEffList(list);
  }

  private onClaimed(): void {
    this.showTasks();
    this.view.list_day.refresh();
  }
}
