import { app } from '../../../core/app';
import { PageId } from '../../../ui/registry/PageId';

const listOf = (value: unknown): readonly number[] => (Array.isArray(value) ? value : []);

/** The map shows what the victory adds to the income, once the player has read it. */
export function showVictory({ award_1, award_2, add_award }: Record<string, unknown>): void {
  const { general } = app.uiRoot;
  general.open(
    PageId.AVENUE_RESULT_PAGE,
    (page) => page.CGData(listOf(award_1), listOf(award_2), Number(add_award) || 0),
    () => general.getPage(PageId.AVENUE_XG101_PAGE)?.updateBenifit(),
  );
}

export function showDefeat(): void {
  app.uiRoot.general.open(PageId.AVENUE_RESULT_PAGE, (page) => page.FailData());
}
