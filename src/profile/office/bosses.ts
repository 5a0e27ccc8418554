import type { Row } from '../../templates/rows';

/** Another boss with whom the player fights for the next scale. */
export interface Boss {
  readonly picture: string;
  readonly name: string;
  readonly artists: readonly { id: number; force: number; stars: number }[];
  readonly tutor: { readonly id: number; readonly force: number };
  /** Of all of them together. */
  readonly force: number;
}

const ARTIST = 3;

/** One or two. */
export function bossesOf(scale: Row<'tb_qiye'>): Boss[] {
  const names = String(scale.boss_name ?? '').split('|');
  return String(scale.boss_head ?? '')
    .split('|')
    .filter(Boolean)
    .map((picture, i) => {
      const list: number[] = scale[`boss_${i + 1}`] ?? [];
      const [id = 0, force = 0]: number[] = scale[`daoshi_${i + 1}`] ?? [];
      const artists = Array.from({ length: Math.floor(list.length / ARTIST) }, (_, k) => ({
        id: list[ARTIST * k],
        force: list[ARTIST * k + 1],
        stars: list[ARTIST * k + 2],
      }));
      const total = artists.reduce((sum, artist) => sum + artist.force, force);
      return { picture, name: names[i] ?? '', artists, tutor: { id, force }, force: total };
    });
}

/** A boss as the page before the fight takes a rival. */
export const rivalOf = ({ picture, name, artists, tutor, force }: Boss, pos: number) => ({
  force,
  hp: force,
  max_hp: force,
  own_guid: '',
  own_head: picture,
  own_name: name,
  own_lv: 1,
  own_sex: 1,
  vip: 1,
  pos,
  star_list: artists.map((artist) => ({ ...artist, hp: artist.force })),
  tutor_list: [{ ...tutor, hp: tutor.force }],
});
