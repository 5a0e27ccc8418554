import { TemplateStore } from '../../../templates/TemplateStore';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** Whom the player wants to beat: the boss of a city, or a celebrity. */
export interface PveBossChallenge {
  /** The artist who stands for him, and what he can do. */
  readonly boss_artist: readonly [artist: number, ability: number];
  readonly boss_sex: number;
  readonly boss_name: string;
  /** The place of the boss among the goals of his city. */
  readonly index?: number;
  /** The number of a celebrity. */
  readonly level_id?: number;
  /** Tutors who take part, and what they take off the boss. */
  readonly ds_list?: string;
  readonly ds_score?: number;
}

/** The head of a boss. He wears nothing that the player has bought for the same artist. */
export function bossHead(artist: number, column: 'icon' | 'icon_1' = 'icon'): string {
  const row = TemplateStore.getArtistTempById(artist);
  return row ? `${AssetPath.icon}${row[column]}.png` : '';
}

/** Who fights whom. */
export const CITY_BOSS = 0;
export const CELEBRITY = 1;
