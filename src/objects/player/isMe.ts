import { app } from '../../core/app';
import { sameGuid } from '../guild/sameGuid';

/** Whether a guid, as any message writes it, names the player. */
export const isMe = (guid: string | number | undefined): boolean =>
  sameGuid(`${guid ?? ''}`, app.player.getGuid());

/** Whether it names his guild. */
export const isOurGuild = (guid: string | undefined): boolean =>
  sameGuid(guid ?? '', app.player.GetJiTuanGuid());
