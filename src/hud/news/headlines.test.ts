/*
 * Checks the title and full text of the headlines, and what is shown while one is being typed.
 */
import { expect, test } from 'vitest';
import { headline, lengthOf, TYPE_GTGZ, TYPE_SJ, TYPE_WJXW, typed } from './headlines';

/**
 * Puts coloured parts in brackets; `[]` is a coloured gap without a piece.
 */
const plain = (text: string) => text.replace(/<font color='(.+?)'>(.*?)<\/font>/g, '[$2]');

test.each([
  [TYPE_GTGZ, '3', '1', '共同关注', '[Bob]成功夺得格莱美冠军，赢得了公司第[3]个奖杯。'],
  [TYPE_GTGZ, '', '2', '共同关注', '[Bob]成功夺得格莱美第二名。[]'],
  [TYPE_GTGZ, '', '7', '共同关注', '[Bob]首次进入格莱美八强。[]'],
  [TYPE_WJXW, '900', '', '晚间新闻', '[Bob]成功刷新了自己的销量纪录！'],
  [TYPE_SJ, '夏天', '4', '', '[Bob]因为一张[夏天]唱片名气大增，一跃成为当下最红唱片公司。'],
])('the news of type %d with %s and %s', (type, detail, third, title, text) => {
  const news = headline(type, '1_1,Bob', detail, third);
  expect(news.title).toBe(title);
  expect(plain(typed(news, lengthOf(news)))).toBe(text);
});

test('a headline is typed letter by letter, and a name stays what it is', () => {
  // The name counts as 3 letters, however long its escaped form is, so the fourth letter is the
  // first one after it.
  const news = headline(TYPE_WJXW, '1_1,<b>');
  expect([0, 1, 3, 4].map((letters) => plain(typed(news, letters)))).toEqual([
    '[]',
    '[&lt;]',
    '[&lt;b&gt;]',
    '[&lt;b&gt;]成',
  ]);
});
