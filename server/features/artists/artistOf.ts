import type { Row } from '../../../src/templates/rows';
import { hasArtist } from '../../game/artists';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

/** The row of an artist, if the player has him. */
export const artistOf = (player: Player, id: number): Row<'tb_artist'> | null =>
  hasArtist(player, id) ? TemplateStore.getArtistTempById(id) : null;
