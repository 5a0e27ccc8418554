/*
 * Checks where lines break, using widths measured in a real browser canvas. The game font is
 * loaded before the tests, and room is given as a number of Chinese letters, so expectations do
 * not depend on pixel sizes.
 */
import { beforeAll, expect, it } from 'vitest';
import { breakLines, type Run } from './breakLines';
import { loadGameFont } from './testFont';
import { plainStyle, widthOf } from './textStyle';

beforeAll(loadGameFont);

/** Breaks a text at a width of some Chinese letters. */
function linesOf(text: string | Run[], letters: number): string[] {
  const runs = typeof text === 'string' ? [{ text, style: plainStyle }] : text;
  return breakLines(runs, letters * widthOf('国', plainStyle)).map((line) =>
    line.map((piece) => piece.text).join(''),
  );
}

// In the row with "呢~", six letters first fill the line and "呢~" is left alone; "名" is then moved
// down to it, giving five letters above.
it.each([
  ['anywhere between Chinese letters', '今日销量排名', 4, ['今日销量', '排名']],
  ['only between western words', '唱片 Record of 2024年', 5, ['唱片', 'Record of', '2024年']],
  ['not before closing signs', '恭喜您获奖！谢谢', 5, ['恭喜您获', '奖！谢谢']],
  ['not inside an emoji', '今日销量👩🏽‍🎤今日', 5, ['今日销量', '👩🏽‍🎤今日']],
  ['not after opening signs', '获得了《新人》', 4, ['获得了', '《新人》']],
  [
    'inside a word that fits no line',
    'aaaaaaaaaaaaaaaaaaaa',
    4,
    expect.arrayContaining([expect.stringMatching(/^a{3,}$/)]),
  ],
  ['so that no letter is alone in the last one', '今日销量排名呢~', 6, ['今日销量排', '名呢~']],
  ['where the text says so', '一\n\n二', 4, ['一', '', '二']],
])('breaks lines %s', (_, text, letters, lines) => {
  expect(linesOf(text, letters)).toEqual(lines);
});

it('keeps letters and signs together across styles', () => {
  const red = { ...plainStyle, color: '#ff0000' };
  const runs = [
    { text: '恭喜您得', style: plainStyle },
    { text: '奖', style: red },
    { text: '！谢谢', style: plainStyle },
  ];
  // "！" is bound to "奖" although their styles differ. Together they would need six letters of
  // room, so both move down.
  expect(linesOf(runs, 5)).toEqual(['恭喜您得', '奖！谢谢']);
});
