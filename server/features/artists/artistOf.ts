import type { Row } from '../../../src/templates/rows';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

/** The row of an artist, if the player has him. */
export const artistOf = ({ stars }: Player, id: number): Row<'tb_artist'> | null =>
  id > 1 && stars.GetStarId(id - 1) === id ? TemplateStore.getArtistTempById(id) : null;
