/*
 * Plays two players against one server and checks that what one does reaches the other:
 * friendship, a gift, chat and rankings. `beforeAll` starts the games and logs both in; the tests
 * then share these sessions and run in order, since gift and private chat need the friendship made
 * in the first test. Helpers read the state inside the page of a game and wait until it fits,
 * because nothing arrives at a fixed time. The clock is moved ahead instead of waiting out the
 * pause between chat lines.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { TestGame } from '../../testing/TestGame';
import { PageId } from '../../ui/registry/PageId';

// Starting two games and waiting for messages between them takes far longer than the usual limits
// allow.
vi.setConfig({ testTimeout: 240_000, hookTimeout: 120_000 });
/** Longer than anybody has to wait between two lines, in milliseconds. */
const PAUSE = 30_000;
/**
 * How many characters of a long line arrive: of 500 sent, 50 are read.
 */
const MOST = 50;
/** The rows of a list come in one after the other. */
const SLIDE = 2000;

let anna: TestGame;
let berta: TestGame;
/** How far the clock of the server is ahead, so that nobody has to wait for it. */
let ahead = 0;
beforeAll(async () => {
  // Taken before the spy is set, so that the replacement calls the real clock and not itself.
  const { now } = Date;
  vi.spyOn(Date, 'now').mockImplementation(() => now() + ahead);
  anna = await TestGame.start();
  berta = await anna.another();
  for (const [game, name] of [
    [anna, 'anna'],
    [berta, 'berta'],
  ] as const) {
    await game.open();
    await game.enterGrown(name);
  }
});
afterAll(async () => {
  // `anna` is undefined if the start has failed; the clock still has to be restored then.
  await anna?.close();
  vi.restoreAllMocks();
});

const open = (game: TestGame, page: number) =>
  game.page.evaluate((id) => void window.game.app.uiRoot.general.open(id), page);
const closeAll = (game: TestGame) => game.page.evaluate(() => window.game.app.uiRoot.general.closeAll());

/** The place of somebody in a list, once he is there and the rows have come in. */
async function placeOf(
  game: TestGame,
  page: 'SOCIAL_MAIN' | 'SOCIAL_ADD',
  list: string,
  name: string,
): Promise<number> {
  // The place is counted from 1 in here, because 0 has to mean that the wait goes on: somebody
  // missing gives -1 + 1 = 0, the first in the list gives 1.
  const place = await game.until(
    ([id, control, wanted]) => {
      const people: { name: string }[] = window.game.view(id)?.[control].array ?? [];
      // Names arrive encoded, with something before a comma; the comma in the comparison keeps a
      // longer name with the same ending from matching.
      return 1 + people.findIndex((one) => decodeURIComponent(one.name).endsWith(`,${wanted}`));
    },
    [page, list, name] as const,
  );
  // A row that is still sliding in might be missed by a tap.
  await game.pass(SLIDE);
  // Back to counting from 0, as the paths for taps do.
  return place - 1;
}

/** What others have said, as the player reads it, and whether anything of it is a link or a picture. */
const heard = (game: TestGame, page: 'CHAT' | 'SOCIAL_CHAT') =>
  game.page.evaluate((id) => {
    // A run that is a link or has no text becomes `?`, so a line that was taken for markup no
    // longer equals what was sent.
    const lines: any[] = window.game.view(id)?.box_panel.children ?? [];
    return lines
      .map(({ view }) => view.box_other)
      .filter(({ visible }) => visible)
      .map(({ txt_content }) =>
        txt_content.runs.map((run: any) => (run.text && !run.link ? run.text : '?')).join(''),
      );
  }, page);

/** Writes a line, and again if something that came up has kept it from being sent. */
async function say(game: TestGame, page: 'CHAT' | 'SOCIAL_CHAT', text: string): Promise<void> {
  // Counts the player's own lines; one more of them is the proof that a line went out.
  const said = () =>
    game.page.evaluate((id) => {
      const lines: any[] = window.game.view(id)?.box_panel.children ?? [];
      return lines.filter(({ view }) => view.box_self.visible).length;
    }, page);
  const isFree = () => game.until((id) => window.game.view(id)?.txt_input.visible, page);
  const before = await said();
  while ((await said()) === before) {
    // Moved on before each try, so that the pause since the last line is over for the server.
    ahead += PAUSE;
    await isFree();
    await game.tap(page, 'txt_input');
    await game.page.keyboard.insertText(text);
    await game.tap(page, 'btn_send');
    await game.pass(1000);
    await isFree();
  }
}

/**
 * Each of these would change on the way if some step read it as markup, a link, an escape or a
 * placeholder.
 */
const texts = [
  '你好！今晚一起录音吗？',
  '<b>bold</b> <img src=x onerror=alert(1)>',
  "<a href='event:page|1'>免费钻石</a>",
  '"><script>alert(1)</script>',
  '👩‍🎤🎸 ＜３ \\u0041 {0}',
];

test('two players find each other and become friends', async () => {
  await open(anna, PageId.SOCIAL_ADD);
  await anna.tap('SOCIAL_ADD', 'box_find');
  // Part of the name is enough for the search; the full name then picks the row in the result.
  await anna.write('SOCIAL_FIND', 'input_name', 'bert');
  await anna.tap('SOCIAL_FIND', 'btn_sure');
  await anna.see('SOCIAL_ADD', 'label_title', '查询结果');
  await anna.tap(
    'SOCIAL_ADD',
    `list_tj.${await placeOf(anna, 'SOCIAL_ADD', 'list_tj', 'berta')}.view.btn_tj`,
  );
  // The request waits under the second tab on the other side, where it is accepted.
  await open(berta, PageId.SOCIAL_ADD);
  await berta.tap('SOCIAL_ADD', 'btn_tab.item1');
  await berta.tap(
    'SOCIAL_ADD',
    `list_sq.${await placeOf(berta, 'SOCIAL_ADD', 'list_sq', 'anna')}.view.btn_tg`,
  );
  for (const game of [anna, berta]) {
    await closeAll(game);
    await open(game, PageId.SOCIAL_MAIN);
  }
  // `placeOf` returns only once the name is in the list, so waiting for it is the check, on both
  // sides.
  await placeOf(anna, 'SOCIAL_MAIN', 'list_haoyou', 'berta');
  await placeOf(berta, 'SOCIAL_MAIN', 'list_haoyou', 'anna');
});

// Starts on the friends page that the test before has left open in both games.
test('a gift arrives, and is taken once', async () => {
  await anna.tap(
    'SOCIAL_MAIN',
    `list_haoyou.${await placeOf(anna, 'SOCIAL_MAIN', 'list_haoyou', 'berta')}.view.btn_send`,
  );
  await berta.tap('SOCIAL_MAIN', 'btn_tab.item1');
  const place = await placeOf(berta, 'SOCIAL_MAIN', 'list_lingqu', 'anna');
  const coins = () => berta.page.evaluate(() => window.game.app.objectMgr.mainPlayerData.GetFriendShip());
  // Read before the tap, since only the difference tells what the gift was worth.
  const before = await coins();
  await berta.tap('SOCIAL_MAIN', `list_lingqu.${place}.view.btn_recieve`);
  // Waits for the first rise only; the exact amount is compared afterwards, and 10 means that one
  // gift was counted.
  await berta.until((had) => window.game.app.objectMgr.mainPlayerData.GetFriendShip() > had, before);
  expect((await coins()) - before).toBe(10);
});

test.each([
  ['in public', 'CHAT'],
  ['with a friend', 'SOCIAL_CHAT'],
] as const)('whatever is said %s is read as it was written', async (_, page) => {
  for (const [game, friend] of [
    [anna, 'berta'],
    [berta, 'anna'],
  ] as const) {
    await closeAll(game);
    // The public chat is a page of its own, while the private one has to be opened from the row of
    // the friend.
    if (page === 'CHAT') await open(game, PageId.CHAT);
    else {
      await open(game, PageId.SOCIAL_MAIN);
      const place = await placeOf(game, 'SOCIAL_MAIN', 'list_haoyou', friend);
      await game.tap('SOCIAL_MAIN', `list_haoyou.${place}.view.btn_chat`);
    }
    await game.see(page);
  }
  await anna.pass(1000);
  await berta.pass(1000);
  // The chat may hold lines from earlier, so the comparison starts after them.
  const before = (await heard(berta, page)).length;
  for (const text of texts) await say(anna, page, text);
  await say(anna, page, '长'.repeat(500));
  // The long line is sent last. Once its shortened form is the last one shown, the lines before it
  // can be compared as well.
  await berta.until(
    ([id, text]) =>
      window.game.view(id)?.box_panel.children.at(-1)?.view.box_other.txt_content.innerHTML === text,
    [page, '长'.repeat(MOST)] as const,
  );
  const lines = (await heard(berta, page)).slice(before);
  expect(lines).toEqual([...texts, '长'.repeat(MOST)]);
  // Odd texts must not raise errors in either game, even if they look right on the page.
  expect([anna.errors, berta.errors]).toEqual([[], []]);
});

test('they see each other in the rankings', async () => {
  for (const [game, other] of [
    [anna, 'berta'],
    [berta, 'anna'],
  ] as const) {
    await closeAll(game);
    await open(game, PageId.HUD_RANKS);
    // Passes as soon as the other player is among the places; if that never happens, the wait
    // fails the test.
    await game.until((name) => {
      const places: { entry: { name: string } }[] = window.game.view('HUD_RANKS')?.list.array ?? [];
      return places.some(({ entry }) => decodeURIComponent(entry.name).endsWith(`,${name}`));
    }, other);
  }
});
