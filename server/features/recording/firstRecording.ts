import { firstSong } from '../../../content/tables/records/songs';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

/** The row of the guest who helps to sing the first records. */
const FIRST_GUEST = 1;
const FIRST_SCORE = 1000;

export const isFirst = ({ data }: Player) => data.GetTotalRecord() === 0;

/** The second record is to sell as well as the first. */
export const isSecond = ({ data }: Player) => data.GetTotalRecord() === 1;
/** The guest stays for it, whatever the song. */
export const nextGuest = (player: Player): number => (isSecond(player) ? FIRST_GUEST : 0);

/** There is nothing to think about yet: one song is there already. */
export function offerFirstSong({ data }: Player): void {
  const { id, name } = TemplateStore.getChangpianTempById(firstSong)!;
  const offer = { id, name, studio_score: FIRST_SCORE, guide_id: FIRST_GUEST };
  data.SetRecordRandomInfo(0, JSON.stringify(offer));
  data.SetRecordMusicState(PlayerData.MUSIC_STATE_SELECT_MUSIC);
}
