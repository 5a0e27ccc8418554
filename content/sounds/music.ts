import type { Random } from '../pictures/random';
import { arrange, type Score } from './songs/arrange';
import { perform } from './songs/perform';
import type { Song } from './songs/song';
import { ceremony, company, genreSongs, login } from './songs/songs';

/** A song with its form. */
type Piece = readonly [song: Song, form: string];

const [tale, fire, words, guitars, everybody, floor, night, cartoon] = genreSongs;

/** What is recorded: each from its beginning to its end, in a good minute. */
const recorded: readonly Piece[] = [
  [tale, 'i2 v c b c c e'],
  [fire, 'i2 v c b c4 e'],
  [words, 'i2 v c b c2 e'],
  [guitars, 'i4 v c b c c e'],
  [everybody, 'i2 v c b c c4 e'],
  [floor, 'i4 v c b c c e'],
  [night, 'i2 v c b c4 e'],
  [cartoon, 'i4 v c b c c e'],
];

/** Songs of the park: the tunes of others in the tempo of the grid game. */
const played: Readonly<Record<number, Piece>> = {
  34: [{ ...fire, beat: 777.48, start: 930 }, 'i2 v c b c4 e'],
  22: [{ ...tale, beat: 495.485, start: 2086 }, 'i2 v c b c c e'],
  56: [{ ...cartoon, beat: 389.77, start: 767 }, 'v v c b c c e'],
};

/** When the tune of such a song has a note. */
export function onsetsOf(song: number): number[] {
  const { notes } = arrange(...played[song]);
  return [...new Set(notes.filter(({ part }) => part === 'lead').map(({ at }) => Math.round(at)))];
}

/** What goes on as long as a page is open. */
const endless: Readonly<Record<string, Piece>> = {
  loginMusic: [login, 'v c b v c'],
  backMusic: [company, 'v c b c'],
  banjiang: [ceremony, 'v c b v c'],
  kuanmian: [everybody, 'v c v b c'],
  m1: [floor, 'v c b v c'],
  m2: [words, 'v c v'],
  m3: [cartoon, 'v c b v c'],
  m4: [guitars, 'v c b v c'],
};

/** A recorded song and its notes, by its genre from 1. */
export const recordedSong = (genre: number): Song => recorded[genre - 1][0];
export const recordedScore = (genre: number): Score => arrange(...recorded[genre - 1]);

/** The music of a path. An excerpt of a song goes on without end, and so does what nobody has a song for. */
export function compose(path: string, random: Random): Float32Array {
  const genre = Number(/cp_(\d+)\.\w+$/.exec(path)?.[1]);
  const whole = path.startsWith('music/cp_long/') ? (played[genre] ?? recorded[genre - 1]) : undefined;
  if (whole) return perform(arrange(...whole), whole[0], false);
  const name = path.replace(/^.*\/|\.\w+$/g, '');
  const [song, form] = endless[name] ?? [genreSongs[genre - 1] ?? random.pick(genreSongs), 'v c'];
  return perform(arrange({ ...song, start: 0 }, form), song, true);
}
