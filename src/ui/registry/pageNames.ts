import { PageId, type PageName } from './PageId';

/** The class of a page is called after its ID: TUTOR_LIST_PAGE is `TutorListPage`, BEI_BAO is `BeiBaoPage`. */
export type ClassName<Name extends string> = Name extends `${infer Word}_${infer Rest}`
  ? `${Joined<Word>}${ClassName<Rest>}`
  : Name extends 'PAGE'
    ? 'Page'
    : `${Joined<Name>}Page`;
type Joined<Word extends string> = Capitalize<Lowercase<Word>>;

export function classNameOf(name: PageName): string {
  const words = name.split('_').map((word) => word[0] + word.slice(1).toLowerCase());
  return `${words.join('')}${words.at(-1) === 'Page' ? '' : 'Page'}`;
}

export const idsByClassName: ReadonlyMap<string, number> = new Map(
  Object.entries(PageId).map(([name, id]) => [classNameOf(name as PageName), id]),
);
