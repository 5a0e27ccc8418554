import { ItemData } from '../../objects/player/ItemData';
import type { Row } from '../../templates/rows';

const boxTypes: readonly number[] = [6, 17, 18, 20, 21, 22, 27, 30, 31];

/** Whether something comes out of an item, which the player can look at before. */
export const isBox = ({ type, id_drops, box_drop }: Row<'tb_item'>): boolean =>
  boxTypes.includes(type) ||
  (type === ItemData.ITEM_TYPE_ITEM && (id_drops?.length > 0 || box_drop?.length > 0));
