import { app } from '../../core/base/app';
import { loge } from '../../core/base/log';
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
 *     declare module '../../ui/registry/PageClass' {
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

/** A page that is not built yet, or whose ID is only known at run time. */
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

const LATER_PAGES = 'code:pages';

/** The page class of every page ID. */
// biome-ignore lint/complexity/noStaticOnlyClass: one registry for the whole run
export class PageClass {
  private static readonly classes = new Map<number, PageTable[string]>();

  private static isWhole = true;

  /** Takes the tables of all folders with pages. What `loadLater` brings is not there from the start. */
  static init(tables: Iterable<PageTable>, loadLater?: () => Promise<Iterable<PageTable>>): void {
    PageClass.classes.clear();
    PageClass.add(tables);
    PageClass.isWhole = !loadLater;
    if (loadLater) loader.code[LATER_PAGES] = async () => PageClass.complete(await loadLater());
  }

  /** Loads the pages that the start has left out, and tells whether they are there. After a lost line it can be asked again. */
  static load(done: (isWhole: boolean) => void = () => {}): void {
    if (PageClass.isWhole) done(true);
    else
      loader.load(
        LATER_PAGES,
        Handler.create(null, () => done(PageClass.isWhole)),
        null,
        'code',
      );
  }

  /** Whether the code of a page may still come. */
  static isComing(pageId: number): boolean {
    return !PageClass.isWhole && !PageClass.classes.has(pageId);
  }

  private static complete(tables: Iterable<PageTable>): true {
    PageClass.add(tables);
    PageClass.isWhole = true;
    app.uiRoot?.fire(UIEvent.PAGES_COMPLETE);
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
