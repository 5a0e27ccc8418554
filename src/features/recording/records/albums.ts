import { TemplateStore } from '../../../templates/TemplateStore';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** The album of each song that is on one. Tables stay as they are for as long as the game runs. */
let albumOfSong = new Map<number, number>();
let known: unknown;

/** The first album that lists a song, 0 for none. */
export function albumOf(record: number): number {
  const { tb_album } = TemplateStore.data;
  if (known !== tb_album) {
    known = tb_album;
    albumOfSong = new Map();
    for (const { id, contain_record } of tb_album ?? [])
      for (const song of contain_record) if (!albumOfSong.has(song)) albumOfSong.set(song, id);
  }
  return albumOfSong.get(record) ?? 0;
}

/** The songs of all albums, each once. */
export function albumSongs(): number[] {
  albumOf(0);
  return [...albumOfSong.keys()];
}

export const songsOf = (album: number): readonly number[] =>
  TemplateStore.getAlbumTempById(album)?.contain_record ?? [];

/** The cover of the best song. */
export function coverOf(songs: readonly number[]): string {
  const rows = songs.map((song) => TemplateStore.getChangpianTempById(song)).filter((row) => row !== null);
  const best = Math.max(...rows.map(({ quality }) => quality));
  return `${AssetPath.icon}${rows.find(({ quality }) => quality === best)?.icon ?? 'post1'}.jpg`;
}
