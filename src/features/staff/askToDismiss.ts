import { app } from '../../core/app';
import { HtmlUtil } from '../../core/text/HtmlUtil';
import type { Node } from '../../engine';
import { UIColor } from '../../ui/registry/UIColor';
import type { StaffMember } from './StaffMember';

/** Nobody of the staff has to go before the player has said so twice. */
export function askToDismiss(staff: StaffMember | null, prevView: Node | null, go: () => void): void {
  if (!staff?.temp) return;
  const warning = HtmlUtil.addHtmlColor('（解雇后只会返还员工的升级材料!）', UIColor.COLOR_ORANGE);
  const text = `确定要解雇${staff.temp.name}吗？<br>${warning}`;
  app.uiRoot.alert(text, go, '确 定', prevView);
}
