/*
 * Half a second after opening, hands one fixed text to the typewriter of the base class; a click
 * on box_click calls showTextAll.
 */
import { EngineEvent, timer } from '../../engine';
import { TypewriterPageBase } from '../../ui/popups/TypewriterPageBase';

const THANKS = '感谢您的填写，问卷奖励已通过邮件的方式发送至游戏内邮箱，请您查收。';

/** Thanks the player for his answers. */
export class InvestigateResultPage extends TypewriterPageBase {
  override readonly viewName = 'WenJuanDiaoCha_JSUI';

  protected override onOpen(): void {
    super.onOpen();
    this.view.box_click.listen(EngineEvent.CLICK, this, this.showTextAll);
    timer.once(500, this, this.typerTxt, [THANKS]);
  }
}
