/*
 * Opens the news pages on the main screen, lets time pass or taps, and reads the result from the
 * view. The shared `open` fills a page through its `setData` and hands back a spy that counts
 * closings.
 */
import { expect, test, vi } from 'vitest';
import { TemplateStore } from '../../templates/TemplateStore';
import { openHud } from '../../testing/openHud';
import { press } from '../../testing/press';
import type { PageOf } from '../../ui/registry/PageClass';
import { PageId } from '../../ui/registry/PageId';

async function open<Id extends number>(id: Id, fill: (page: PageOf<Id>) => void) {
  const game = await openHud();
  const closed = vi.fn();
  const page = await game.open(id, fill, closed);
  return { ...game, closed, view: page.view as PageOf<Id>['view'] };
}

test('a headline is typed, then the sales appear; the clock runs and smaller news pass below', async () => {
  const { view, wait } = await open(PageId.NEWS_PAGE, (page) => page.setData(1, '1_1,Bob', '1500000'));
  const { label_sale, label_min, label_mao, label_tips } = view;
  const before = [label_sale.text, label_sale.scaleX, label_min.text];
  // Just past one full second: the clock has been filled in and `label_mao` has blinked once.
  wait(1100);
  expect([...before, label_min.text, label_mao.visible]).toEqual(['150万', 0, '00', '00', false]);
  // The name has 3 letters and the text 13, so typing ends after about 1.7 seconds and the figure
  // has grown by now.
  wait(2000);
  expect([label_sale.scaleX, label_tips.x < 561]).toEqual([1, true]);
  // A pass takes 8 seconds and ends left of 0, so a positive place after 12 seconds shows that a
  // second pass has begun.
  wait(9000);
  expect(label_tips.x).toBeGreaterThan(0);
});

test('each tap shows the next artist who has signed; the last one closes the news', async () => {
  const { view, closed, wait } = await open(PageId.NEWS_NOTICE_PAGE, (page) => page.setData(0, [2, 3]));
  const names = [2, 3].map((id) => TemplateStore.getArtistTempById(id)!.name);
  const state = () => {
    wait(4000);
    return [view.txt_close.text, names.findIndex((name) => view.lab_typer.text.includes(name))];
  };
  expect(state()).toEqual(['点击空白处继续', 0]);
  press(view.btn_close);
  expect(state()).toEqual(['点击空白处关闭', 1]);
  press(view.btn_close);
  expect(closed).toHaveBeenCalledTimes(1);
});

test('a new district has its news, also without a text for them', async () => {
  // Without a row the page falls back on the text written in its code.
  vi.spyOn(TemplateStore, 'getPhb_goodTempById').mockReturnValue(null as any);
  const { view, closed, wait } = await open(PageId.NEWS_NOTICE_PAGE, (page) => page.setData(2, 2));
  wait(3000);
  expect(view.lab_typer.text).toBe(`Bob由于经营有方，成功晋升${TemplateStore.getJiequTempById(2)!.name}`);
  press(view.btn_close);
  expect(closed).toHaveBeenCalledTimes(1);
});
