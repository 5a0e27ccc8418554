/*
 * Checks how the extension row of a department turns into stars, a number and a line of text. One
 * invented row takes the place of the table, and openCompany puts the first three departments at
 * extension 1, so all of them read that same row. The set of known systems goes back to the test,
 * which can add to it midway.
 */
import { expect, test } from 'vitest';
import { extensionOf } from '../../objects/company/extensionOf';
import { enterGame } from '../../testing/enterGame';
import { BumenMgr } from './BumenMgr';
import { effectText } from './extensions';

const [STUDIO, RELATIONS, MARKETING] = [1, 2, 3];

function openCompany() {
  const row = { id: 1, star: 2, add_1: 123456, add_2: 25, add_3: [1, 1100] };
  const known = new Set([28]);
  const guideMgr = { guid_id: 0, getSysComplete: (system: number) => known.has(system) };
  const game = enterGame({ tb_bumen_build: [row] }, { guideMgr });
  game.tell(({ player }) => {
    for (const type of [STUDIO, RELATIONS, MARKETING]) player.SetBuildExtendLv(type - 1, 1);
  });
  return { ...game, known };
}

test('extensions have stars and effects, and a department without one has neither', () => {
  openCompany();
  const bumen = new BumenMgr();
  expect([0, 3].map((index) => bumen.getBuMengStar(index))).toEqual([2, 0]);
  // The 25 of add_2 becomes the share 25 / 1000 = 0.025, while the text below tells it as 2.5%.
  // Type 4 was given no extension and falls back to 0.
  expect([1, 2, 3, 4].map((type) => bumen.getBuildExtendRateEffectFun(type))).toEqual([
    123456,
    0.025,
    [1, 1100],
    0,
  ]);
  expect(bumen.build_add_info[RELATIONS]).toEqual(['核心粉丝上限占比+{0}%', '']);
});

test('an effect is told in the form of its department, once the player knows what it is for', () => {
  const { known } = openCompany();
  const text = (type: number) => effectText(type, extensionOf(type)!);
  expect([STUDIO, RELATIONS, MARKETING].map(text)).toEqual([
    '歌曲融合基础销量+12.3万',
    '核心粉丝上限占比+2.5%',
    '',
  ]);
  // The guide reads this same set, so the next call sees the change at once.
  known.add(30);
  expect(text(MARKETING)).toBe('海外发行钞票收益+10%');
});
