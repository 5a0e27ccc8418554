import { app } from '../../core/app';
import { loge } from '../../core/log';
import { Handler } from '../../engine/events/Handler';
import { loader } from '../../engine/load/Loader';
import type { PageBase } from '../page/PageBase';
import { PageId, type PageName } from './PageId';
import { type ClassName, idsByClassName } from './pageNames';
import { UIEvent } from './UIEvent';

/**
 * The pages of the game by class name. Each folder with pages declares its own in its `pages.ts`:
 *
 *     export const pages = { TutorListPage, TutorInfoPage };
 *
 *     declare module './PageClass' {
 *       interface Pages extends PagesOf<typeof pages> {}
 *     }
 *
 * From then on the layers open them, and know their type.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging
export interface Pages {}

export type PagesOf<Table> = {
  [Name in keyof Table]: Table[Name] extends abstract new (...args: any[]) => infer Page ? Page : never;
};

/** Classes by their name, which tells the page ID. */
export type PageTable = Readonly<Record<string, new (...args: any[]) => object>>;

/** A page whose ID is only known at run time. */
export type AnyPage = PageBase & Record<string, any>;

type ClassNames = { [Name in PageName as (typeof PageId)[Name]]: ClassName<Name> };

/** The page that an ID opens. */
export type PageOf<Id extends number> = Id extends keyof ClassNames
  ? ClassNames[Id] extends infer Name
    ? Name extends keyof Pages
      ? Pages[Name]
      : AnyPage
    : never
  : AnyPage;

/** Pages whose code comes later, by the names of their classes. */
export interface LaterPages {
  names: readonly string[];
  load(): Promise<PageTable>;
}

const PART = 'code:pages/';

/** The page class of every page ID. */
// biome-ignore lint/complexity/noStaticOnlyClass: one registry for the whole run
export class PageClass {
  private static readonly classes = new Map<number, PageTable[string]>();

  /** What has not come yet, by its address for the loader. */
  private static readonly missing = new Map<string, LaterPages>();

  /** Takes the tables of all folders with pages, and those that are not there from the start. */
  static init(tables: Iterable<PageTable>, later: readonly LaterPages[] = []): void {
    PageClass.classes.clear();
    PageClass.missing.clear();
    PageClass.add(tables);
    for (const [i, pages] of later.entries()) {
      const address = PART + i;
      PageClass.missing.set(address, pages);
      loader.code[address] = async () => PageClass.complete(address, await pages.load());
    }
  }

  /**
   * Loads the pages that the start has left out, or only those that come with a certain one, and tells whether they are
   * there. After a lost line it can be asked again.
   */
  static load(done: (isThere: boolean) => void = () => {}, pageId?: number): void {
    const { missing } = PageClass;
    const isWanted = ({ names }: LaterPages) => names.some((name) => idsByClassName.get(name) === pageId);
    const part = pageId === undefined ? undefined : [...missing].find(([, pages]) => isWanted(pages));
    const addresses = part ? [part[0]] : [...missing.keys()];
    const tell = () => done(!addresses.some((address) => missing.has(address)));
    loader.load(addresses, Handler.create(null, tell), null, 'code');
  }

  /** Whether the code of a page may still come. */
  static isComing(pageId: number): boolean {
    return PageClass.missing.size > 0 && !PageClass.classes.has(pageId);
  }

  private static complete(address: string, pages: PageTable): true {
    PageClass.add([pages]);
    PageClass.missing.delete(address);
    if (PageClass.missing.size === 0) app.uiRoot?.fire(UIEvent.PAGES_COMPLETE);
    return true;
  }

  /** Pages whose code has just come. Those that are there already stay. */
  static add(tables: Iterable<PageTable>): void {
    for (const table of tables) {
      for (const [name, page] of Object.entries(table)) {
        const id = idsByClassName.get(name);
        if (id !== undefined && PageClass.classes.get(id) === page) continue;
        if (id === undefined || PageClass.classes.has(id)) loge('no free page ID for', name);
        else PageClass.classes.set(id, page);
      }
    }
  }

  static getPageClass(pageId: number): PageTable[string] | undefined {
    return PageClass.classes.get(pageId);
  }

  /**
   * The page that a link in a chat opens, if players may open it: anybody can type such a link. The pages of the
   * login, those that hold the game together and those that tune it are closed to them.
   */
  static linkedPage(text: string): number | undefined {
    const id = /^\d+$/.test(text) ? Number(text) : -1;
    return PageClass.classes.has(id) && !isInternal(id) ? id : undefined;
  }

  static get pageIds(): number[] {
    return [...PageClass.classes.keys()];
  }
}

const internal: readonly number[] = [
  PageId.LOADING,
  PageId.LOGINC,
  PageId.LOGIN_SERVER_LIST,
  PageId.HUD_PAGE,
  PageId.COMMON_EFF_PAGE,
  PageId.CREATE_ROLE,
  PageId.LOCK_MASK,
  PageId.LOGIN_PAGE,
];
const isInternal = (id: number) => id >= PageId.LUZHI_CONFIG || internal.includes(id);
