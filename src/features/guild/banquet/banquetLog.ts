/*
 * Builds the sentences about a banquet, two notices that name the guild member and one log entry
 * that leaves him out. The small helpers prepare the parts: names are escaped, items looked up,
 * highlights wrapped in colour markup. The results therefore need a display that reads markup.
 */
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import { escapeMarkup } from '../../../engine/text/markup';
import { TemplateStore } from '../../../templates/TemplateStore';
import { UIColor } from '../../../ui/registry/UIColor';

/** What the server tells of a banquet. */
export interface Addition {
  /** As names are stored. */
  readonly name: string;
  readonly food_id: number;
  readonly add_exp: number;
  readonly time: number;
}
export interface Find {
  readonly name: string;
  readonly item_id: number;
}

/**
 * An item without a template gives an empty string, so the sentence lacks the name but does not
 * read "undefined".
 */
const itemName = (item: number) => TemplateStore.getItemTempById(item)?.name ?? '';
/**
 * Escaped because players choose their names, and a bracket in one would otherwise be read as
 * markup.
 */
const guest = (name: string) => escapeMarkup(TextHelper.getPlayerName(name));
const marked = (text: string) => HtmlUtil.addHtmlColor(text, UIColor.COLOR_CHENG);

/** How much better something has made the banquet. */
const taste = ({ add_exp }: Addition) => marked(`美味值+${add_exp}`);

export const additionNotice = (addition: Addition): string =>
  `成员${guest(addition.name)}为宴会添加了${marked(itemName(addition.food_id))}${taste(addition)}`;

export const findNotice = ({ name, item_id }: Find): string =>
  `成员${guest(name)}在用餐时意外获得了${HtmlUtil.addHtmlColor(itemName(item_id), UIColor.COLOR_RED)}`;

/**
 * Names nobody, since the log row shows the player in a label of its own.
 */
export const additionEntry = (addition: Addition): string =>
  `为火锅加了${marked(itemName(addition.food_id))}宴席${taste(addition)}!`;
