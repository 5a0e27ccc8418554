import { app } from '../../core/app';
import { StringUtil } from '../../core/text/StringUtil';
import { AssetPath } from '../registry/AssetPath';

/** A picture of the game, or one from the net. */
const ALLOWED = /^(?:ui\/(?!.*\.\.)|https?:\/\/)/;

/** The picture that a player has chosen as his head, "" if that is none: the text comes from his client. */
export function headPicture(head: string): string {
  const path = StringUtil.safeDecode(head);
  return ALLOWED.test(path) ? path : '';
}

export const ownHead = (): string => headPicture(app.player.GetHead());

/** The head of a company. Those that the server plays may just name one of the game's own pictures. */
export const headOf = (guid: string | undefined, head: string): string =>
  headPicture(head) || (!guid || guid.includes('robot') ? `${AssetPath.head}${head}.jpg` : '');
