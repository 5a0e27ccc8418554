import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { UIColor } from '../../../ui/registry/UIColor';
import { nextPickLevel } from './treeRules';

/** What the player asks for his own tree. */
export const OwnTree = { TEND: 1, PICK: 2, INVITE: 3 } as const;
/** And for those of his guild; without a guid it goes for all of them. */
export const MemberTree = { WATER: 0, PICK: 1 } as const;

/** The picks of the day are used up. Only who could have more is offered more. */
export function offerMorePicks(namesLevel = false): void {
  const level = nextPickLevel();
  if (!level) {
    app.showTip('今日采摘次数已用完咯~');
    return;
  }
  const offer = namesLevel ? `提升到VIP${level}` : '提升VIP等级';
  app.uiRoot.alertRecharge(`${HtmlUtil.addHtmlColor(offer, UIColor.COLOR_ORANGE)}可增加采摘次数上限`);
}
