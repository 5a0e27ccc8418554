/*
 * Checks the page with the ranking tabs in a running game: which requests it sends, which answer
 * ends up under which tab, and what the own line says when the player isn't ranked. Answers are
 * handed to the network handler by type number, so a test decides when each one arrives and
 * whether it fits the open tab.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { Protocol } from '../../../net/protocol/Protocol';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openGame } from '../../../testing/openGame';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

const entry = (guid: string, val: number) => ({ guid, name: guid, head: 'head_3', val });

test('each ranking is asked for once, and late answers stay in theirs', async () => {
  const game = await openGame(pages);
  const page = await game.open(PageId.HUD_RANKS);
  const { list, txt_rank, txt_val } = page.view;
  const answer = (typ: number, data: object) =>
    app.network.disptchHanlder(Protocol.SMSG_GET_RANK_INFO_RESULT, { typ, data: JSON.stringify(data) });
  // The own value comes from the player, who earns nothing yet, hence `0/小时`; rank 0 is written as
  // not ranked.
  answer(10, { rank: [entry('robot1', 9000), entry('robot2', 500)], my_rank: 0, my_val: 0 });
  expect([list.array.length, txt_rank.text, txt_val.text]).toEqual([2, '未上榜', '0/小时']);
  await game.tap('list_tab.1');
  // The second ranking hasn't been answered, so the two rows of the first must be gone.
  expect(list.array.length).toBe(0);
  // This type belongs to neither of the two requests. If it were taken for the open tab, place 5
  // would show up.
  answer(31, { rank: [entry('robot1', 1)], my_rank: 5, my_val: 5 });
  // Differs from the 11000 in the next answer on purpose: the own line must show the player's
  // present 12000.
  game.tell(({ player }) => player.SetForce(12_000));
  answer(11, { rank: [entry('robot1', 70)], my_rank: 3, my_val: 11_000 });
  expect([list.array.length, txt_rank.text, txt_val.text]).toEqual([1, '3', '能力:12000']);
  await game.tap('list_tab.0');
  expect(list.array.length).toBe(2);
  // Going back to the first tab has sent nothing, as its answer was kept.
  expect(game.sent.map(([, type]) => type)).toEqual([10, 11]);
});

test('whoever is not ranked sees what he has, where there is something', async () => {
  const game = await openGame(pages, {
    starMgr: {
      // Text and not an array, since `bestArtist` passes it through `readList`.
      getStarSortByForce: () => '[15]',
      getStarById: () => ({ starName: '洛依依', starForce: 700 }),
    },
  });
  // With `my_val` at 0 the own line of the stage ranking falls back to this value, which is
  // written as `2-2` below.
  game.tell(({ player }) => player.SetAosId(12));
  const { view } = await game.open(PageId.HUD_RANKS);
  const answer = async (tab: number, typ: number, rank: object[]) => {
    // Choosing the tab comes before the answer, as the own line is drawn for the selected ranking
    // only.
    view.list_tab.selectedIndex = tab;
    const data = JSON.stringify({ rank, my_rank: 0, my_val: 0 });
    app.network.disptchHanlder(Protocol.SMSG_GET_RANK_INFO_RESULT, { typ, data });
    return [view.txt_val.text, view.box_person.visible || view.box_record.visible];
  };
  // The player has no best record, so neither a value nor a figure appears.
  expect(await answer(2, 12, [])).toEqual(['', false]);
  // Nobody is ranked, but the strongest artist of the player steps in with 700.
  expect(await answer(4, 14, [])).toEqual(['能力:700', true]);
  // Fans have no such fallback: a value of 0 leaves the line empty.
  expect(await answer(7, 15, [])).toEqual(['', false]);
  // A value beyond the last stage is that of somebody who is through.
  expect(await answer(8, 16, [entry('robot1', 9999)])).toEqual(['2-2', false]);
  const { highest_id, checkpoint } = TemplateStore.data.tb_starlight.at(-1)!;
  // Gives the row time to slide in before its text is looked for.
  pass(1000);
  // The row cuts 9999 down to the number of stages and so writes the last one.
  expect(game.sees(`${highest_id}-${checkpoint}`)).toBe(true);
});

test('a guild is ranked with its members, and the own one below', async () => {
  const game = await openGame(pages);
  // The player holds a guid with a prefix while the list has the bare `2`; `sameGuid` has to match
  // them.
  game.tell(({ player }) => player.SetJiTuanGuid('jituanmain.2'));
  const { view } = await game.open(PageId.HUD_RANKS);
  view.list_tab.selectedIndex = 6;
  expect(game.sent.at(-1)).toEqual(['jituan_get_list', 3, 1, '']);
  const guild = (id: number) => ({
    guid: `${id}`,
    name: `商会${id}`,
    icon_id: 1,
    ability: 500 / id,
    total_member: 9,
  });
  // The list travels as text inside the message. The own guild is second in it, with an ability of
  // 500 / 2 = 250.
  const info = JSON.stringify([guild(1), guild(2)]);
  app.network.disptchHanlder(Protocol.MSG_JITUAN_GET_LIST, { typ: 3, page: 1, info });
  const { txt_rank, txt_guild, txt_guild_force, txt_guild_members } = view;
  expect([txt_rank, txt_guild, txt_guild_force, txt_guild_members].map(({ text }) => text)).toEqual([
    '2',
    '商会2',
    '能力:250',
    '9',
  ]);
});
