/*
 * Checks the manager of the artists against small tables and a player whose data the tests change.
 * sign enters the game and fills places of the roster; tell then changes the server's fields, and
 * the manager or the artist it hands out is asked for the outcome. Places and ids differ by one:
 * place 1 belongs to artist 2, and place 0 to artist 1, the player himself.
 */
import { expect, test, vi } from 'vitest';
import { AppConfig } from '../../core/platform/AppConfig';
import { EngineEvent } from '../../engine/events/EngineEvent';
import { enterGame } from '../../testing/enterGame';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';

/**
 * A plain artist, of whom a test table names just what differs. The ids of contract and prop
 * follow from his own, so artist 2 has contract 102.
 */
const artist = (id: number, quality: number, rest: object = {}) => ({
  id,
  quality,
  identity: 1,
  best: [1],
  attr_type: [4, 0],
  physical: 100,
  icon: `star_${id}`,
  icon_1: `big_${id}`,
  clothe: [],
  learn: [],
  skill: [1, 2],
  syn_num: 10,
  contract: 100 + id,
  prop: 200 + id,
  tujian_show: 1,
  only_collect: [],
  zhushou_pos1: [],
  zhushou_pos2: [],
  ...rest,
});
/**
 * The rows refer to each other: item 102 is the contract of artist 2, his first star costs five of
 * it, and his lessons, outfit and skills lead to the tables below. A changed id has to be changed
 * in all of them.
 */
const tables = {
  tb_artist: [
    artist(1, 2),
    artist(2, 5, { identity: 4, learn: [1, 2], clothe: [1], zhushou_pos1: [3] }),
    artist(3, 5, { best: [2, 3] }),
    artist(4, 4, { identity: 2 }),
    artist(5, 4),
  ],
  tb_opinion: [
    { id: 1, opinion: 10 },
    { id: 2, opinion: 50 },
  ],
  tb_lz_config: [{ id: 1, condition_physical: [0, 60, 5, 80, 100, 100] }],
  tb_item: [
    { id: 90, type: 1 },
    { id: 102, type: 3, pos: 2, quality: 5 },
    { id: 176, type: 1 },
    { id: 300, type: 1 },
  ],
  tb_train: [1, 2, 3, 4, 5].map((id) => ({ id, cost_5: [2, id * 10.5] })),
  tb_train_limit: [{ id: 1, limit: 5, rank_limit: 2, cost5: [1, 3] }],
  tb_train_cost: [1, 2, 3, 4].map((id) => ({ id, cost1: 90 })),
  tb_star: [0, 1].map((star) => ({
    id: star + 1,
    artist_id: 2,
    star,
    limit: 1,
    cost_pas: star ? [] : [102, 5],
  })),
  tb_learn_add: [1, 1, 2].map((learn_id, i) => ({
    id: i + 1,
    learn_id,
    learn_number: i === 2 ? 1 : i + 1,
    learn_limit: 1,
    learn_cost: [90, 1],
    learn_open: i === 0 ? 0 : 1,
    learn_effect: 7,
  })),
  tb_clothe: [{ id: 1, icon: 'dress', icon_1: 'big_dress', suipian_id: [300, 5], wupin_id: 0 }],
  tb_artist_skill: [
    { id: 1, skill_type: 1, add_type: 1, skill_add: [2, 4], describe: '+{0}' },
    { id: 2, skill_type: 15, add_type: 0, skill_add: [2], extra: [0.5], describe: '{0} in {1}' },
  ],
  tb_zhushou_add: [
    { id: 1, quality: 5, level: 1, pos5_cost: 3 },
    { id: 2, quality: 5, level: 2, pos5_cost: 4 },
  ],
};

/**
 * The first force goes to artist 2 in place 1, the next to artist 3 in place 2, and so on; the
 * tables have room for four.
 */
function sign(...forces: number[]) {
  const game = enterGame(tables);
  game.tell(({ stars, player }) => {
    player.SetJieQu(1);
    forces.forEach((force, i) => {
      stars.SetStarId(i + 1, i + 2);
      stars.SetStarForce(i + 1, force);
      stars.SetStarLv(i + 1, 1);
    });
  });
  return game;
}
const ids = (list: readonly { starId: number }[]) => list.map(({ starId }) => starId);

test('the roster is sorted by force, quality and id, and leaves out the player himself', () => {
  const { starMgr } = sign(500, 700, 500, 500);
  // Artist 3 leads with 700. The others share 500, so 2 comes next by quality 5, and 4 stands
  // before 5 by id.
  expect(ids(starMgr.starList)).toEqual([3, 2, 4, 5]);
  // The player is absent from the list but not from the count by stars: four signed artists and
  // himself make five.
  expect([starMgr.calcStarsForce(), starMgr.isHaveStarById(1), starMgr.getStarCountByXing(0)]).toEqual([
    2200,
    false,
    5,
  ]);
  expect([starMgr.getStarById(1)?.index, starMgr.getStarById(9), starMgr.getStarByIndex(-1)]).toEqual([
    0,
    null,
    null,
  ]);
  expect(ids(starMgr.getStarListByIdentityAndLabel(1, 1, [5]))).toEqual([2]);
  expect(ids(starMgr.getStarListByIdentity(1))).toEqual([3, 5]);
  expect(ids(starMgr.getStarListByAttr(4))).toHaveLength(4);
});

test('only artists that the server has changed are told of', () => {
  const { starMgr, tell } = sign(500, 700);
  const [one, all] = [vi.fn(), vi.fn()];
  starMgr.getStarById(3)!.on(EngineEvent.CHANGE, null, one);
  starMgr.on(EngineEvent.CHANGE, null, all);
  tell(({ stars }) => stars.SetStarLv(1, 9));
  tell(({ stars }) => stars.SetStarName(2, 'x_1,Mia'));
  // The argument is the list of changed places, not of ids. Artist 3, in place 2, hears of the
  // second change alone.
  expect(all.mock.calls).toEqual([[[1]], [[2]]]);
  expect([one.mock.calls.length, starMgr.getStarById(3)!.starName]).toEqual([1, 'Mia']);
});

test('whoever has left stays known, and energy never falls below nothing', () => {
  const { starMgr, tell } = sign(500);
  const star = starMgr.getStarById(2)!;
  const energy = (spent: number) => {
    tell(({ stars }) => stars.SetStarEnergy(1, spent));
    return [star.energy, star.getEnergyIdx()];
  };
  // The server stores what was spent, and the artist has 100: 150 spent gives 0, not -50. By the
  // table 0 is tired and up to 5 at ease, so 95 spent gives 1 and 94 gives 2.
  expect([100, 150, 95, 94, 0].map(energy)).toEqual([
    [0, 0],
    [0, 0],
    [5, 1],
    [6, 2],
    [100, 2],
  ]);
  // An id of 0 empties the place but leaves isSign as it was, which is how a former artist is
  // still known.
  tell(({ stars }) => stars.SetStarId(1, 0));
  expect([star.isSign, star.starId, star.starTemp]).toEqual([true, 0, null]);
});

test('the strongest artists, up to a number or a force', () => {
  const { starMgr, tell } = sign(900, 800, 700);
  // Artist 2 brings 900, short of 1000; with the 800 of artist 3 it is reached, so the third is
  // not taken although three were allowed.
  expect(starMgr.getStarSortByForce(3, false, false, 1000)).toBe('[2,3]');
  tell(({ stars, player }) => {
    stars.SetBit(2 * 50 + 3, 2, true);
    player.SetCompanyScaleStar('[2]');
  });
  // The first flag leaves out artist 3, whose bit is set; the second also leaves out artist 2, who
  // is named in the company's list.
  expect([starMgr.getStarSortByForce(2, true), starMgr.getStarSortByForce(1, true, true)]).toEqual([
    '[2,4]',
    '[4]',
  ]);
});

test('the gallery begins with those who can be signed', () => {
  const { starMgr, tell } = sign(100);
  // Place 3 is artist 4, and ten parts are what syn_num asks for, so he moves to the front, before
  // artists of better quality.
  tell(({ stars }) => stars.SetStarSuiPian(3, 10));
  const list = () => starMgr.allStars().map(({ id }) => id);
  expect(list()).toEqual([4, 2, 3, 5]);
  expect(starMgr.itemStarSuiPianList(1).map(({ index, oid, count }) => [index, oid, count])).toEqual([
    [6, 104, 10],
  ]);
  AppConfig.passExamine = false;
  expect(list()).toEqual([4, 3, 5]);
  // The setting is shared by the tests that follow, so it is put back.
  AppConfig.passExamine = true;
});

test('an artist is trained for coins, and at the end of a stage for materials', () => {
  const { starMgr, tell } = sign(100);
  const star = starMgr.getStarById(2)!;
  const canTrain = (level: number, coins: number, badges: number, district = 1) => {
    // Sets every value again, so that no case depends on the one before.
    tell(({ stars, player, items }) => {
      stars.SetStarLv(1, level);
      player.SetDollar(coins);
      player.SetJieQu(district);
      items.SetEntry(1000, 90);
      items.SetItemCount(1000, badges);
    });
    return starMgr.starCanTrain(star);
  };
  // Level 1 costs 10.5 coins, so 10 are too few and 11 enough. Level 999 has no row, and no wealth
  // helps there.
  expect([canTrain(1, 10, 0), canTrain(1, 11, 0), canTrain(999, 9e9, 99)]).toEqual([false, true, false]);
  // Level 5 ends a stage: it needs district 2 and three of item 90, but no coins. The first case
  // fails by its district, the last by its two badges.
  expect([canTrain(5, 9e9, 3), canTrain(5, 0, 3, 2), canTrain(5, 9e9, 2, 2)]).toEqual([false, true, false]);
});

test('stars cost parts of the artist, and others fill them up', () => {
  const { starMgr, tell } = sign(100);
  const star = starMgr.getStarById(2)!;
  const canRise = (own: number, universal: number) => {
    tell(({ stars, items }) => {
      stars.SetStarSuiPian(1, own);
      items.SetEntry(1000, 176);
      items.SetItemCount(1000, universal);
    });
    return starMgr.starCanUpgrade(star);
  };
  // Five parts are needed; four will do if one of item 176 fills the gap.
  expect([canRise(5, 0), canRise(4, 0), canRise(4, 1)]).toEqual([true, false, true]);
  tell(({ stars }) => stars.SetStarStars(1, 1));
  // The row of star 1 has an empty cost, which means the top and not a free rise.
  expect(starMgr.starCanUpgrade(star)).toBe(false);
});

test('courses help once they are complete', () => {
  const { starMgr, tell } = sign(100);
  const learned = (lessons: number) => {
    tell(({ stars }) => stars.SetStarCoursesId(1, lessons));
    return starMgr.getStarStudyAdd(2);
  };
  // The first course has two lessons, the second one. One lesson completes nothing, two complete
  // the first for 7, and three complete both for 14.
  expect([0, 1, 2, 3].map(learned)).toEqual([0, 0, 7, 14]);
});

test('assistants rise for their own parts, and begin for nothing', () => {
  const { starMgr, tell } = sign(100);
  expect(starMgr.canHelperUpById(2)).toBe(false);
  // Artist 3 is the one whom artist 2 names as assistant; once he is signed, the first level is
  // free.
  tell(({ stars }) => stars.SetStarId(2, 3));
  expect(starMgr.canHelperUpById(2)).toBe(true);
  tell(({ stars }) => stars.SetStarZhuShouLv(1, 0, 1));
  expect(starMgr.canHelperUpById(2)).toBe(false);
  // From level 1 on, the rise is paid with the parts of artist 3 himself, in place 2; four suffice
  // here.
  tell(({ stars }) => stars.SetStarSuiPian(2, 4));
  expect(starMgr.canHelperUpById(2)).toBe(true);
});

test('the red dot of artists looks at the good ones and at those who were trained', () => {
  const { starMgr, tell, closed } = sign(100, 100, 100);
  tell(({ player }) => player.SetDollar(9e9));
  expect(starMgr.starCanOpt()).toBe(true);
  closed.add(SystemId.SYS_STAR);
  // Nothing but the closed system has changed, so that alone puts out the dot.
  expect(starMgr.starCanOpt()).toBe(false);
});

test('pictures and skills of an artist', () => {
  const { starMgr, tell } = sign(100);
  expect([starMgr.getStarIcon(2), starMgr.getStarIcon(9)]).toEqual(['ui/icon/star_2.png', '']);
  tell(({ stars }) => {
    stars.SetStarClotheId(1, 1);
    stars.SetStarSkillLv(1, 0, 2);
  });
  expect(starMgr.getStarIcon_1(2)).toBe('ui/icon/big_dress.png');
  // Skill 1 at level 2 takes the second value, 4, as a percentage. Skill 2 is still locked and
  // shows its first value; its extra of 0.5 is written as 30. An unknown skill gives an empty
  // text.
  expect([1, 2, 7].map((skill) => starMgr.getStarSkillDesc(2, skill))).toEqual(['+4%', '2 in 30', '']);
  // The check is handed to map without its manager, so it must work without "this".
  expect(['', 'a b', '星a1', 'a_b'].map(starMgr.checkNickName)).toEqual([false, false, true, false]);
});

test('an artist who was made from parts is shown', () => {
  const { starMgr, uiRoot } = sign(100);
  starMgr.onOptHandler(0, { type: 48, reason: 1, data: '[102,1]' });
  // The same item with another reason opens nothing, so one page is expected; its 2 is the artist
  // to whom item 102 belongs.
  starMgr.onOptHandler(0, { type: 48, reason: 2, data: '[102,1]' });
  expect(uiRoot.general.pages.map(({ pageId, data }) => [pageId, data])).toEqual([
    [PageId.SELECT_RESULT_STAR, [2, true]],
  ]);
});
