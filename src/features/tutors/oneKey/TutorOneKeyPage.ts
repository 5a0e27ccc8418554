import { app } from '../../../core/app';
import { pairsOf } from '../../../core/pairs';
import { EngineEvent } from '../../../engine';
import { readPairs } from '../../../net/protocol/OperationResult';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { OneKeyCostRow } from './OneKeyCostRow';
import { OneKeyTutorRow, type PlannedTutor } from './OneKeyTutorRow';

const ALL = 0;
const DO = 1;

/** What the server would do for all tutors, with what that takes. */
interface Plan {
  tutor_list: readonly PlannedTutor[];
  cost?: readonly number[];
}

/** Raises all tutors at once, after the player has seen how far. */
export class TutorOneKeyPage extends PageBase {
  override readonly viewName = 'DaoShi_YJSJUI';
  protected override _asset = [`${AssetPath.atlas_ui}daoshi.atlas`];
  private plan!: Plan;
  private isAsked = false;
  /** A second tap would carry out another plan, which nobody has seen. */
  private readonly raising = this.scope.asking();

  setData(plan: Plan): void {
    this.plan = plan;
  }

  protected override onOpen(): void {
    const { list_tutor, list_cost, btn_sure } = this.view;
    const cost = readPairs(this.plan.cost);
    list_tutor.itemRender = OneKeyTutorRow;
    list_tutor.array = [...this.plan.tutor_list];
    list_cost.itemRender = OneKeyCostRow;
    list_cost.array = pairsOf(cost);
    this.scope.tap(btn_sure, this.confirm);
    this.scope.listen(app.tutorMgr, EngineEvent.CHANGE, this.onChange);
  }

  private confirm(): void {
    this.isAsked = true;
    this.raising.ask(true, () => app.network.call_tutor_level(ALL, DO));
  }

  /** Much else about tutors may change meanwhile. */
  private onChange(): void {
    const isRaised = this.plan.tutor_list.some(({ id, lv, new_lv, new_shenzao }) => {
      const tutor = app.tutorMgr.getTutorById(id);
      return tutor && (new_lv > lv ? tutor.lv > lv : tutor.szLv >= new_shenzao);
    });
    if (!this.isAsked || !isRaised) return;
    app.showTip('升级成功~');
    this.close();
  }
}
