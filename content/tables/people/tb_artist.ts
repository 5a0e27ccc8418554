import { drawRules } from '../../../src/features/recruitment/rules/chances';
import { itemIds } from '../ids';
import { songs } from '../records/songs';
import { numbered, table } from '../table';
import { artists, partsOf } from './artists';
import { coursesOf } from './courses';
import { talentOf } from './growth';
import { wardrobeOf } from './outfits';

const traits = [
  [0, 3],
  [1, 4],
  [2, 3],
  [0, 1],
] as const;

/** Names to choose from, as friends would call the artist. */
const nicknames = (name: string): string => {
  const last = name.slice(-1);
  return [`小${last}`, `阿${last}`, `${last}${last}`].join('|');
};

/** Well-known songs of a genre that everybody may sing. */
const favourites = (genre: number): number[] =>
  songs
    .flatMap(([, quality, own, singer], i) => (own === genre && quality > 2 && !singer ? [i + 1] : []))
    .slice(0, 3);

/** A newcomer, somebody on his way, and a star. */
const friendsOf = (id: number, turn = 0): number[] => [
  2 + ((id + turn) % 6),
  8 + ((id + turn) % 7),
  15 + ((id - 14 + turn) % 10),
];

export default table(
  numbered(
    artists.map(([name, quality, identity, best, second, , introduce], i) => {
      const id = i + 1;
      const [major, minor] = traits[identity - 1];
      const others = [0, 1, 2, 3, 4].filter((type) => type !== major && type !== minor);
      const base = 40 * 2 ** (quality - 2);
      return {
        name,
        // 2 N, 3 R, 4 SR, 5 SSR, 6 SP, 7 UR.
        quality,
        // 1 singer, 2 dancer, 3 player, 4 all of them.
        identity,
        random_name: nicknames(name),
        // The genres that suit the artist.
        best: [best, second],
        // Loved, gifted, or a bit of both; the greatest count as all three.
        style: quality === 7 ? 4 : 1 + (i % 3),
        introduce,
        // Up to four attributes, each for a place to wear equipment, and what they begin with.
        attr_type: [major, minor, others[0], others[1]],
        attr_val: [base * 4, base * 3, base * 2, base * 2],
        // How strong the artist is as a guest in the first recordings.
        npc_attribute: [0, 1, 2, 3, 4].map((type) => base * (type === major ? 4 : type === minor ? 3 : 2)),
        // Energy when rested.
        physical: 60 + quality * 10,
        icon: `star_${id}`,
        icon_1: `star_${id}`,
        figure: `star_${id}`,
        action_zoom: 50,
        sound: `star_${id}`,
        // Outfits, courses and skills in their order.
        clothe: wardrobeOf(id),
        learn: coursesOf(quality),
        skill: [1 + (i % 4), 5 + (i % 4), 9 + (i % 4), 13 + (i % 4)],
        stunt: talentOf(i),
        // Items: parts of the contract, the artist in person, and beads.
        contract: itemIds.artistContract + id,
        contract_1: itemIds.artist + id,
        prop: itemIds.artistBead + id,
        // Parts that make a contract.
        syn_num: partsOf(quality),
        // 1 where draws can bring the artist.
        special_artist: drawRules.isDrawn(quality) ? 1 : 0,
        // 0 keeps the artist out of the gallery.
        tujian_show: id > 1 ? 1 : 0,
        // Records that make the artist stronger, his own song first.
        only_collect: quality > 4 ? [id - 14, ...favourites(best)] : [],
        // Artists who can assist.
        zhushou_pos1: quality > 4 ? friendsOf(id) : [],
        zhushou_pos2: quality > 4 ? friendsOf(id, 3) : [],
        initial_fans: 100 * 4 ** (quality - 2),
        record_reward: quality > 4 ? itemIds.record + id - 14 : 0,
      };
    }),
  ),
  {
    stunt: 'tb_artist_skill',
    contract_1: 'tb_item',
    icon: 'ui/icon/{0}.png',
    best: 'tb_record_genre',
    clothe: 'tb_clothe',
    skill: 'tb_artist_skill',
    contract: 'tb_item',
    prop: 'tb_item',
    learn: 'tb_learn_add.learn_id',
    only_collect: 'tb_changpian',
    zhushou_pos1: 'tb_artist',
    zhushou_pos2: 'tb_artist',
    record_reward: 'tb_item',
  },
);
