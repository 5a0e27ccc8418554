/*
 * Fills the two text fields of an invitation, the salutation and the letter, for the pages that
 * show one. Both names come from the player object, and the host's name goes into the placeholder
 * of the letter.
 */
import { app } from '../../../../core/app';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { StringUtil } from '../../../../core/text/StringUtil';
import { TextHelper } from '../../../../core/text/TextHelper';
import { escapeMarkup, type Label, type RichText } from '../../../../engine';
import { HtmlTextHelper } from '../../../../ui/display/HtmlTextHelper';
import { UIColor } from '../../../../ui/registry/UIColor';

const LETTER =
  '由于您最近在商务合作中突出的品牌影响力，我们决定邀请您参加由【{0}】主办的拍卖会，我们静候您的光临！';

/** The row of the rules in the table of texts. */
export const AUCTION_RULES = 170;

/** Writes the letter to the player, from whoever holds the auction. */
export function writeInvitation(view: { txt_name: Label | RichText; txt_letter: Label | RichText }): void {
  const player = app.player;
  // Names are escaped before any markup is added, so characters such as < show as text while the
  // colour put around the player's name still works.
  const [name, host] = [player.GetName(), player.GetPaiMaiRandomName()].map((stored) =>
    escapeMarkup(TextHelper.getPlayerName(stored)),
  );
  const salutation = `尊敬的${HtmlUtil.addHtmlColor(name, UIColor.COLOR_ORANGE)}`;
  HtmlTextHelper.setHtmlText(view.txt_name, salutation);
  HtmlTextHelper.setHtmlText(view.txt_letter, StringUtil.substitute(LETTER, host));
}
