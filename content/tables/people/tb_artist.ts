import { itemIds } from '../ids';
import { numbered, table } from '../table';
import { artists, firstDressed } from './artists';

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
        clothe: id >= firstDressed && id < firstDressed + 8 ? [id - firstDressed + 1] : [],
        learn: [1, 2, 3],
        skill: [1 + (i % 4), 5 + (i % 4), 9 + (i % 4), 13 + (i % 4)],
        stunt: 1 + (i % 4),
        // Items: parts of the contract, and beads.
        contract: itemIds.artistContract + id,
        contract_1: itemIds.artistContract + id,
        prop: itemIds.artistBead + id,
        // Parts that make a contract.
        syn_num: [0, 0, 10, 20, 40, 60, 80, 100][quality],
        // 0 keeps the artist out of the gallery.
        tujian_show: id > 1 ? 1 : 0,
        // Records that only this artist can sing.
        only_collect: quality > 4 ? [id - 14] : [],
        // Artists who can assist.
        zhushou_pos1: [2, 3, 4].filter((other) => other !== id),
        zhushou_pos2: [5, 6, 7].filter((other) => other !== id),
        initial_fans: 100 * 4 ** (quality - 2),
        record_reward: quality > 4 ? itemIds.record + id - 14 : 0,
      };
    }),
  ),
  {
    icon: 'ui/icon/{0}.png',
    best: 'tb_record_genre',
    clothe: 'tb_clothe',
    skill: 'tb_artist_skill',
    contract: 'tb_item',
    prop: 'tb_item',
    only_collect: 'tb_changpian',
    zhushou_pos1: 'tb_artist',
    zhushou_pos2: 'tb_artist',
    record_reward: 'tb_item',
  },
);
