/*
 * Follows one contest from before its goal is reached until after its end, with a second player as
 * onlooker. The steps share one company and build on each other: claims set flags, which are then
 * cleared to try the late claims and the letter.
 */
import { expect, test } from 'vitest';
import { DAY } from '../../game/clock';
import { TemplateStore } from '../../game/tables';
import { enter } from '../../game/testServer';

const [COMMON, FIRST] = [0, 1];
const [contest] = TemplateStore.data.tb_kf_wujia;

test('whoever reaches a goal among the first is rewarded for it, and so is everybody', async () => {
  const anna = await enter('winner');
  const { data, config, memory, mails } = anna.company;
  const claim = (kind: number) => anna.ask('chief_list_reward', contest.id, kind);
  const berta = await enter('follower');
  const places = async (player = anna) => {
    player.call('chief_list', 0, '');
    return JSON.parse((await player.next('chief_list')).ranks)[contest.id - 1];
  };
  expect([
    await claim(FIRST),
    (await places()).some(({ guid }: any) => guid === `${anna.company.id}`),
  ]).toEqual([[], false]);
  data.SetTotalRecord(contest.goal);
  // Setting the record enters nobody in the ranks; the server does that when it next looks at the
  // player. One request goes ahead, and the next one's answer is checked.
  await places();
  expect(await places()).toContainEqual(
    expect.objectContaining({ guid: `${anna.company.id}`, force: contest.goal }),
  );
  expect(await places(berta)).toEqual(await places());
  expect(await claim(FIRST)).toEqual(['OPRATE_ITEM_USE_SUCCESS', contest.reward]);
  expect([await claim(FIRST), (await claim(COMMON))[1]]).toEqual([[], contest.reward1]);
  // A day after the end nothing is paid any more, but whoever was among the first finds a letter.
  data.SetChiefListReward0(contest.id - 1, false);
  data.SetChiefListReward1(contest.id - 1, false);
  // With a `stop_time` of 7 the opening moves back 8 days: a company on day 1 is then on day 9,
  // and day 8 was the last for claims. The three rivals of the server now come earlier, which
  // leaves the player fourth, still among the first five.
  config.SetOpenTime(config.GetOpenTime() - (contest.stop_time + 1) * DAY);
  expect([await claim(COMMON), await claim(FIRST)]).toEqual([[], []]);
  // Each step back of `memory.day` makes the daily work run again. The first round sets the flag
  // along with the letter, so the second must send none.
  for (let days = 0; days < 2; days++) {
    memory.day!--;
    await places();
  }
  const letters = Array.from({ length: 30 }, (_, i) => mails.GetMailItems(i));
  expect(letters.filter((items) => items === `${contest.reward}`)).toHaveLength(1);
});
