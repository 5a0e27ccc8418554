import { rmSync } from 'node:fs';
import { type Browser, chromium, type JSHandle, type Page } from 'playwright';
import { buildClient } from '../../scripts/builds';
import { findChromium } from '../../scripts/chromium.mjs';
import { GROWN_COMPANIES } from '../../server/adapter/sessions';
import { world } from '../../server/game/world';
import { folder, gameFiles } from '../../server/http/sources';
import { type RunningServer, startServer } from '../../server/startServer';
import { PlayerData } from '../objects/player/PlayerData';
import type { PageName } from '../ui/registry/PageId';
import type {} from './inside';
import { liveIn, type World } from './liveIn';

const PAGE = 'src/testing/play.html';
/** The state of a company that has taken all that its first payment brings. */
const RECHARGED = 6;
/** What a player needs to reach for a control: taps that come faster are one. */
const TAP = 300;

/** A long phone: what pages move to its edges, the player must still find. */
async function newDevice(browser: Browser, world: World | undefined): Promise<Page> {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  if (world) await page.addInitScript(liveIn, world);
  return page;
}

/** Tests share a client and live in a world of theirs. Whoever plays without them builds his own, and has the real time. */
async function prepare(): Promise<{ client: string; world?: World }> {
  if (process.env.VITEST) return (await import('./run')).run;
  const client = `build/cache/played.${process.pid}`;
  process.once('exit', () => rmSync(client, { recursive: true, force: true }));
  await buildClient(client, PAGE);
  return { client };
}

/** What a function in the page gets of an argument. */
type Unwrapped<A> = A extends JSHandle<infer T> ? T : A;

/** The game as a player has it, in a browser and against a server of its own. Its time passes while the test waits. */
export class TestGame {
  /** Errors that nobody has caught. */
  readonly errors: string[] = [];

  private constructor(
    readonly page: Page,
    readonly server: RunningServer,
    private readonly browser: Browser,
    private readonly world: World | undefined,
  ) {
    page.on('pageerror', (error) => this.errors.push(String(error.stack)));
  }

  static async start(): Promise<TestGame> {
    const { client, world } = await prepare();
    const server = await startServer(0, [gameFiles('build/game', async () => undefined), folder(client)]);
    const browser = await chromium.launch({ executablePath: findChromium() });
    return new TestGame(await newDevice(browser, world), server, browser, world);
  }

  /** Another player on the same server, on a device of his own. He leaves when the first one closes. */
  async another(): Promise<TestGame> {
    return new TestGame(await newDevice(this.browser, this.world), this.server, this.browser, this.world);
  }

  async close(): Promise<void> {
    await this.browser.close();
    await this.server.close();
  }

  /** Opens the page anew, as on a device that has never seen the game. */
  async open(): Promise<void> {
    await this.page.goto(this.server.address + PAGE);
    await this.page.evaluate(() => localStorage.clear());
  }

  /** Lets the game's time pass until a function finds something in the page. Between such waits time stands still. */
  async until<T, A>(look: (arg: Unwrapped<A>) => T, arg?: A): Promise<NonNullable<T>> {
    const found = await this.page.evaluate(
      ([source, value]) => {
        const test = new Function(`return ${source}`)();
        return window.game.until(() => test(value));
      },
      [String(look), arg] as const,
    );
    if (!found) throw new Error(`waited in vain for ${look}, but there is: ${await this.shown()}`);
    return found as NonNullable<T>;
  }

  /** Lets milliseconds of the game pass. */
  async pass(ms: number): Promise<void> {
    await this.page.evaluate((time) => window.game.pass(time), ms);
  }

  /** Waits until a page is open and, if one is given, its control shows a text. */
  async see(page: PageName, control = '', text = ''): Promise<void> {
    const test = ([name, label, words]: readonly [PageName, string, string]) => {
      const view = window.game.view(name);
      return !!view && (!label || window.game.textOf(view[label]).includes(words));
    };
    await this.until(test, [page, control, text] as const).catch(async () => {
      throw new Error(`"${page}" does not show "${text}", but there is: ${await this.shown()}`);
    });
  }

  /** Waits for a tip. */
  async hear(text: string): Promise<void> {
    await this.until((words) => window.game.tips.some((tip) => tip.includes(words)), text);
  }

  /** Presses a control with the mouse. A path leads into other controls, as "server_list.1". */
  async tap(page: PageName, control: string): Promise<void> {
    await this.see(page);
    await this.pass(TAP);
    // While something comes in, the game takes no taps.
    await this.until(() => window.game.app.uiRoot.mouseEnabled);
    const [x, y] = await this.until(
      ([name, path]) => {
        let node: any = window.game.view(name);
        for (const part of path.split('.')) node = node.getCell ? node.getCell(Number(part)) : node[part];
        const [from, to] = [0, 1].map((side) =>
          node.localToGlobal({ x: node.width * side, y: node.height * side }),
        );
        // A control that is still growing can't be hit.
        if (from.x === to.x) return undefined;
        return [(from.x + to.x) / 2 / devicePixelRatio, (from.y + to.y) / 2 / devicePixelRatio];
      },
      [page, control] as const,
    );
    await this.page.mouse.click(x, y);
  }

  /** Takes a picture, for whoever wants to see what happens: tests themselves do not look at colours. */
  async picture(path: string): Promise<void> {
    await this.page.evaluate(() => window.game.paint());
    await this.page.screenshot({ path });
  }

  async write(page: PageName, control: string, text: string): Promise<void> {
    await this.see(page);
    await this.page.evaluate(
      ([name, field, words]) => {
        window.game.view(name)![field].text = words;
      },
      [page, control, text] as const,
    );
  }

  /** Logs in by name, up to the list of servers or the last server. */
  async login(account: string): Promise<void> {
    await this.write('LOGINC', 'input_ZhangHao', account);
    await this.tap('LOGINC', 'btn_QueDing');
  }

  /** The same on the way to the server where the player was last, once he has read the news. */
  async enterAgain(account: string): Promise<void> {
    await this.login(account);
    await this.tap('NOTICE_PAGE', 'btn_close');
    await this.tap('LOGIN_PAGE', 'btn_enter');
  }

  /** Enters the server whose companies have come far. */
  async enterGrown(account: string): Promise<void> {
    await this.login(account);
    await this.tap('LOGIN_SERVER_LIST', 'server_list.0');
    await this.arrive();
  }

  /** Waits until the player is in his company and may do something. */
  async arrive(): Promise<void> {
    await this.see('HUD_PAGE');
    await this.until(() => window.game.app.isPlayerInit && window.game.app.uiRoot.mouseEnabled);
  }

  /**
   * Lets a grown company have seen the day's award show and taken every offer: from then on nothing opens by itself.
   */
  async settle(account: string): Promise<void> {
    const { data, activity } = world.find({ sid: GROWN_COMPANIES, account })!;
    const { BIT_PINGJIANG, BIT_BUY_YUE_KA1 } = PlayerData;
    for (const bit of [BIT_PINGJIANG, BIT_BUY_YUE_KA1]) data.SetPlayerBit(bit, true);
    activity.SetActShouChong(RECHARGED);
    await this.until((bit) => window.game.app.objectMgr.mainPlayerData?.GetPlayerBit(bit), BIT_PINGJIANG);
    await this.page.evaluate(() => window.game.app.uiRoot.general.closeAll());
    await this.pass(3000);
  }

  /** Presses "重试", in an alert of the game or, as long as there are no pictures, of the browser. */
  async retry(prepare?: () => unknown): Promise<void> {
    await this.until(() => !!(document.querySelector('dialog') ?? window.game.view('ONEBUTTONEALERT')));
    prepare?.();
    const button = this.page.getByRole('button', { name: '重试' });
    if (await button.isVisible()) await button.click();
    else {
      await this.see('ONEBUTTONEALERT', 'btn_sure', '重试');
      await this.tap('ONEBUTTONEALERT', 'btn_sure');
    }
  }

  /** The open pages, for whoever reads a failure. */
  private shown(): Promise<string> {
    return this.page.evaluate(() => {
      const pages = window.game.layers.flatMap((layer) => layer.children) as any[];
      return pages
        .map(({ viewName, view }) => {
          const text = view?.lb_content ?? view?.txt_info;
          return `${viewName} ${text ? window.game.textOf(text) : ''}`;
        })
        .join(', ');
    });
  }
}
