/*
 * Tells the goods system how to count and add artists, their parts and their beads, and fills the
 * roster of a grown company. For all three goods, pos is the artist's id and pos - 1 his place in
 * the roster. The grown company's levels and stages are also booked through spendOn, so that its
 * artists carry the same record of costs as those trained by request.
 */
import { stageCost, trainingCost } from '../../../src/features/artists/costs';
import { GRASSROOTS } from '../../../src/objects/artists';
import { ItemData } from '../../../src/objects/player/ItemData';
import { hasArtist, signArtist, updateArtist, welcomeArtist } from '../../game/artists';
import { found } from '../../game/found';
import { keep } from '../../game/goods';
import { TemplateStore } from '../../game/tables';
import { spendOn } from './spending';

/** Artists whom a grown company has yet to find. */
const MISSING = [9, 17, 22];

keep(ItemData.ITEM_TYPE_STAR, {
  count: (player, { pos }) => Number(hasArtist(player, pos)),
  // Whoever has the artist gets parts of his contract.
  add(player, { pos }, count) {
    // A newly welcomed artist uses up one of the count. With a syn_num of 60, three copies give
    // 120 parts if he is new and 180 if he was there already.
    const parts =
      (TemplateStore.getArtistTempById(pos)?.syn_num ?? 0) * (count - Number(welcomeArtist(player, pos)));
    player.stars.SetStarSuiPian(pos - 1, player.stars.GetStarSuiPian(pos - 1) + parts);
  },
  // Says what a gift amounts to: for an artist the company has, none of him and syn_num parts for
  // each copy.
  turn(player, { id, pos }, count) {
    const artist = TemplateStore.getArtistTempById(pos);
    return artist && hasArtist(player, pos) ? [id, 0, artist.contract, artist.syn_num * count] : [id, count];
  },
});
keep(ItemData.ITEM_TYPE_STAR_SUIPIAN, {
  count: ({ stars }, { pos }) => stars.GetStarSuiPian(pos - 1),
  add: ({ stars }, { pos }, count) => stars.SetStarSuiPian(pos - 1, stars.GetStarSuiPian(pos - 1) + count),
});
keep(ItemData.ITEM_TYPE_BEAD, {
  count: ({ stars }, { pos }) => stars.GetStarZhuZi(pos - 1),
  add: ({ stars }, { pos }, count) => stars.SetStarZhuZi(pos - 1, stars.GetStarZhuZi(pos - 1) + count),
});

// A grown company has most artists, each somewhere else on his way.
found((player, isGrown) => {
  if (!isGrown) return;
  const { stars } = player;
  for (const row of TemplateStore.data.tb_artist) {
    const { id, syn_num } = row;
    const place = id - 1;
    // Set before the skip below, so missing artists have parts as well: 9 and 17 hold a full
    // syn_num, 22 only 5.
    stars.SetStarSuiPian(place, id % 2 ? syn_num : 5);
    if (id === GRASSROOTS || MISSING.includes(id)) continue;
    signArtist(player, id);
    // Levels run from 20 to 79 and stages from 1 to 3. Artist 15 gets 20 + 105 % 60 = 65, hence
    // stage 3.
    stars.SetStarLv(place, 20 + ((id * 7) % 60));
    stars.SetStarStage(place, Math.floor(stars.GetStarLv(place) / 20));
    // Training is counted from level 1, so level 65 stands for 64 paid levels.
    spendOn(player, id, trainingCost(row.quality, 1, stars.GetStarLv(place) - 1));
    for (let stage = 1; stage <= stars.GetStarStage(place); stage++)
      spendOn(player, id, stageCost(row, stage));
    stars.SetStarStars(place, id % 8);
    stars.SetStarCoursesId(place, id % 12);
    stars.SetStarStarsReward(place, id % 8);
    // Skills follow from the stars: steps up to the artist's star count are applied, and a later
    // step for the same slot overwrites the earlier level.
    for (const step of TemplateStore.getStarUpgradeTempById(id) ?? []) {
      const [slot, level]: number[] = step?.star <= id % 8 ? step.skill : [];
      if (slot) stars.SetStarSkillLv(place, slot - 1, level);
    }
    stars.SetStarEnergy(place, (id * 13) % 80);
    stars.SetStarFriendly(place, id * 20);
    stars.SetStarCoreFans(place, 10 * id);
    updateArtist(player, id);
  }
});
