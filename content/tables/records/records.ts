import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';
import { albums } from './albums';
import { firstSong, mixedSongs, parkSongs, rhythmSongs, songs } from './songs';

const isIn = (id: number, [first, last]: readonly [number, number]): boolean => id >= first && id <= last;

/** Places on the stage by the quality of a song, and how often the ring comes in each part of it. */
const placesOf = [2, 3, 3, 4, 5, 5];
const ringsOf = [
  [1, 1, 2, 1],
  [1, 2, 2, 1],
  [2, 2, 3, 1],
  [2, 2, 3, 2],
  [2, 3, 3, 2],
  [3, 3, 3, 3],
];
/** What matters for a singer, a dancer, a player, and where anybody may stand. */
const attributesOf = [
  [0, 4],
  [0, 3],
  [1, 4],
  [2, 3],
];

/** What better songs take besides their own parts: more of the plain ones than of the fine ones. */
const materials = [itemIds.lyrics, itemIds.melody, itemIds.score, itemIds.harmony, itemIds.tape];
const needed = (item: number, place: number) => [item, place < 2 ? 2 : 1];

const onAlbums = new Set(albums.flatMap(([, , , list]) => list));

export const tb_changpian = table(
  numbered(
    songs.map(([name, quality, genre, artist, tips], i) => {
      const id = i + 1;
      const places = Array.from({ length: placesOf[quality - 1] }, (_, place) => place);
      // The last place of a large line-up is for anybody, and so is each of the first song.
      const isForAll = (place: number) => place === 4 || id === firstSong;
      const star_pos = places.map((place) => (isForAll(place) ? 0 : ((place + i) % 3) + 1));
      const attr = star_pos.flatMap((position) => attributesOf[position]);
      const isRhythm = isIn(id, rhythmSongs);
      return {
        name,
        quality,
        // Singles are of one kind.
        label: onAlbums.has(id) ? [genre, (genre % 8) + 1] : [genre],
        type: itemIds.record + id,
        icon: `cp_${id}`,
        tips,
        // Each genre has a tune, and a map of notes that goes with it.
        music: `cp_${genre}`,
        // What is played in the park has a tempo of its own.
        music_long: parkSongs.includes(id) ? `cp_${id}` : `cp_${genre}`,
        boon_id: genre,
        is_boom: isRhythm ? 1 : 0,
        only_stars: artist,
        only_stars_val: artist ? 10 * quality - 20 : 0,
        // For artists who love it: places of their attributes, and what each gains.
        only_collect_add: quality > 2 ? [1 + (i % 4), 20 * quality, 1 + ((i + 1) % 4), 12 * quality] : [],
        attr,
        attr_rent: [...new Set(attr)].slice(0, 3),
        star_number: places.length,
        star_pos,
        position_style: places.map((place) => ((genre - 1 + 3 * (place % 2)) % 8) + 1),
        drum_time: ringsOf[quality - 1],
        // From good songs on, the tutors have a part of their own.
        step: quality > 3 ? 1 : 0,
        position5: Math.min(5, 2 + Math.ceil(quality / 2)),
        lock: 0,
        song_heat: `演唱会返场率第${id}位的歌曲`,
        compound: isIn(id, mixedSongs) ? 1 : 0,
        // Whom each place in the line-up of a mix asks for, 0 for anybody.
        compound_type: isIn(id, mixedSongs) ? [genre, (genre % 8) + 1, genre, 0, 0] : [],
        show: 0,
        gaibian_attribute: quality > 2 && !isRhythm ? [1 + (i % 4), 1 + ((i + 1) % 4)] : [],
        shengxing_attribute: [1 + (i % 4), 1 + ((i + 1) % 4)],
        pos_info: [itemIds.recordPart + id, 2 * quality, ...materials.slice(0, quality - 1).flatMap(needed)],
      };
    }),
  ),
  {
    icon: 'ui/icon/{0}.jpg',
    label: 'tb_record_genre',
    compound_type: 'tb_record_genre',
    type: 'tb_item',
    only_stars: 'tb_artist',
    position_style: 'tb_record_genre',
    pos_info: 'pairs',
  },
);

export const genres = ['古风', '民谣', '嘻哈', '摇滚', '流行', '舞曲', 'R&B', 'ACG'];

export const tb_record_genre = table(
  rows(8, (id) => ({
    genre: genres[id - 1],
    name: genres[id - 1],
    restrain: [(id % 8) + 1],
    same_restrain: [((id + 1) % 8) + 1],
    qufeng_add: 10,
    qufeng_sub: 5,
    max_sale: 1_000_000 * id,
  })),
  { restrain: 'tb_record_genre', same_restrain: 'tb_record_genre' },
);

const adaptations = ['前奏改编', '副歌改编', '编曲改编', '和声改编'];

export const tb_cpgb_number = table(
  numbered(
    adaptations.flatMap((name, skill) =>
      [1, 2, 3, 4, 5].map((lv) => ({
        skill_id: skill + 1,
        lv,
        name,
        number: lv * 5 + skill,
        describe: '唱片销量提升{0}%',
      })),
    ),
  ),
);

/** What an adapted song is better at, and by how much more with each star. */
const strengths = [
  ['唱片销量提升{0}%', 3],
  ['曲风经验提升{0}%', 5],
  ['新增粉丝提升{0}%', 4],
  ['发行收益提升{0}%', 3],
] as const;

export const tb_cpgb_star = table(
  numbered(
    strengths.flatMap(([describe, step], i) =>
      [1, 2, 3, 4, 5, 6].map((star) => ({ skill_id: i + 1, star, number: step * star, describe })),
    ),
  ),
);
