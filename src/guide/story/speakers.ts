import { app } from '../../core/app';
import { PlayerData } from '../../objects/player/PlayerData';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

const Who = { SECRETARY: 0, FIRST_ARTIST: 1, ARTIST: 2 } as const;
const UNKNOWN = '未知';

export interface Speaker {
  /** The name of a picture among the icons. */
  icon: string;
  name: string;
}

/** Who speaks a line of `tb_talk`: nobody named is the player himself. */
export function speakerOf({ chat, chat_npc }: Row<'tb_talk'>): Speaker {
  const player = app.player;
  const [who, artist] = chat;
  if (who === undefined)
    return { icon: `lead_${player.GetSex() === PlayerData.SEX_MAN ? 1 : 2}`, name: UNKNOWN };
  if (who === Who.SECRETARY) return { icon: 'npc_5', name: '秘书' };
  if (who !== Who.FIRST_ARTIST && who !== Who.ARTIST) return { icon: chat_npc ?? '', name: UNKNOWN };
  const row = TemplateStore.getArtistTempById(who === Who.ARTIST ? artist : player.GetFirstStarId());
  return { icon: row?.icon ?? '', name: row?.name ?? UNKNOWN };
}
