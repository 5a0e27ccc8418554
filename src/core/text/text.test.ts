/*
 * Checks the text helpers against tables of input and expected output, from placeholders and
 * address parameters to shortened numbers, names and loaded phrases. The tests share the console
 * and the AppConfig flags, so hooks prepare and restore these around each test. Within a test the
 * order can matter: flags set for one expectation still hold for the next, and Lang must be asked
 * before anything is loaded.
 */
import { zlibSync } from 'fflate';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { type AppServices, setApp } from '../app';
import { ByteArray } from '../ByteArray';
import { AppConfig } from '../platform/AppConfig';
import { HtmlUtil } from './HtmlUtil';
import { Lang } from './Lang';
import { StringUtil } from './StringUtil';
import { TextHelper } from './TextHelper';

/**
 * Made anew before each test, so a count of calls covers that test alone.
 */
let errors: ReturnType<typeof vi.spyOn>;
beforeEach(() => {
  errors = vi.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => {
  vi.restoreAllMocks();
  AppConfig.isMerge = false;
  AppConfig.is_channel = false;
});

describe('StringUtil', () => {
  // A single array counts as the list of values, so [1, 2] fills {0}{1}{0} as 121. A placeholder
  // without a value stays, one that arrives inside a value is filled too ({0} becomes {1}, then
  // x), and $& has no special meaning as a replacement.
  test.each([
    ['{0}/{1}', [3, 5], '3/5'],
    ['{0}{1}{0}', [[1, 2]], '121'],
    ['a{2}', ['x'], 'a{2}'],
    ['{0}', ['{1}', 'x'], 'x'],
    ['{0}', ['$&'], '$&'],
    [undefined, [1], ''],
  ])('substitute fills %j with %j', (pattern, values, text) => {
    expect(StringUtil.substitute(pattern, ...values)).toBe(text);
  });

  test('pads on the left and tells empty texts', () => {
    expect([StringUtil.paddingLeft(7, '0', 2), StringUtil.paddingLeft('123', '0', 2)]).toEqual(['07', '123']);
    // Spaces count as empty, a tab does not. The method is passed to map unbound, so it must work
    // without its class as `this`.
    expect(['   ', '\t', '', undefined].map(StringUtil.isEmpty)).toEqual([true, false, true, true]);
  });

  // Names ignore case and the last duplicate wins; a value keeps what follows its first equals
  // sign. Text without an equals sign is found under the empty name, and members inherited from
  // Object do not pass for parameters.
  test.each([
    ['http://x/?log=4&x=1', 'LOG', '4'],
    ['a=1&A=2=3', 'a', '2=3'],
    ['http://x/', 'log', ''],
    ['?plain', '', 'plain'],
    ['', 'log', ''],
    ['?__proto__=1', 'constructor', ''],
  ])('the address %j has for %j the parameter %j', (address, name, value) => {
    expect(StringUtil.getParameter(address, name)).toBe(value);
  });

  test('reads a counted zlib block and goes on behind it', () => {
    const block = zlibSync(new TextEncoder().encode('版本 1'));
    const bytes = new ByteArray();
    bytes.writeUint32(block.length);
    bytes.writeBytes(new ByteArray(block));
    bytes.writeUint8(9);
    bytes.position = 0;
    expect([StringUtil.readZlibData(bytes), bytes.readUint8()]).toEqual(['版本 1', 9]);
    bytes.position = 0;
    // Overwrites just the count. With one byte behind the block, the promised length runs 99 bytes
    // past the end, which must throw instead of giving a shortened text.
    bytes.writeUint32(block.length + 100);
    bytes.position = 0;
    expect(() => StringUtil.readZlibData(bytes)).toThrow(RangeError);
  });
});

test('HtmlUtil wraps texts, and leaves them alone without a colour', () => {
  expect(HtmlUtil.addHtmlColor('x', '#fff')).toBe("<span style='color:#fff'>x</span>");
  expect([HtmlUtil.addHtmlColor('x', ''), HtmlUtil.addHtmlBracket('x', 9)]).toEqual(['x', 'x']);
  expect([1, 2, 3, 4, 5].map((kind) => HtmlUtil.addHtmlBracket('x', kind)).join(' ')).toBe(
    '(x) [x] {x} 【x】 <x>',
  );
  expect(HtmlUtil.addHtmlImg('a.png', '30', '28.5')).toBe(
    "<img src='a.png' style='width:30;height:28.5'></img>",
  );
  // An image without a height gives no markup at all.
  expect(HtmlUtil.addHtmlImg('a.png', '30')).toBe('');
});

describe('TextHelper', () => {
  // Digits are cut, not rounded: 123456 is 12.3456万 and shows 12.3万. The short form starts at
  // 99999, hence 9.9万, and beyond 兆 the number just grows longer.
  test.each([
    [99998.7, '99998'],
    [99999, '9.9万'],
    [100000, '10万'],
    [123456, '12.3万'],
    [1.5e8, '1.5亿'],
    [2e12, '2兆'],
    [3e17, '300000兆'],
  ])('%d in short is %s', (value, text) => {
    expect(TextHelper.sampleNum(value)).toBe(text);
  });

  // The dots come on top of the width. Seven 好 do not fit into 11, so a wide character takes more
  // than one unit. An emoji stays or goes as a whole, as half a surrogate pair would be
  // unreadable.
  test.each([
    ['a'.repeat(12), 12, 'a'.repeat(12)],
    ['a'.repeat(13), 12, `${'a'.repeat(12)}...`],
    ['好'.repeat(7), 11, `${'好'.repeat(6)}...`],
    ['a\u{1f600}b', 3, 'a...'],
    ['\u{1f600}b', 4, '\u{1f600}...'],
    ['\u{1f600}', 2, '...'],
    [undefined, 5, ''],
  ])('%j cut to %d is %j', (text, width, cut) => {
    expect(TextHelper.getLimitStr(text, width)).toBe(cut);
  });

  test('names show their server on demand, and always after a merge', () => {
    const show = (...options: [boolean?, number?, boolean?]) =>
      TextHelper.getPlayerName('acc_12,%E5%A5%BD', ...options);
    expect([show(), show(true)]).toEqual(['好', 's12.好']);
    // The channel flag hides the server even on demand. It stays set below, which shows that a
    // merge outweighs it.
    AppConfig.is_channel = true;
    expect(show(true)).toBe('好');
    AppConfig.isMerge = true;
    expect([show(), show(true, 12, true)]).toEqual(['s12.好', '好']);
    expect([TextHelper.getPlayerName(''), TextHelper.getPlayerName('Bob')]).toEqual(['', 'Bob']);
    expect(TextHelper.getServerName('【a_1,Bob】 and 【a_2,Eve】')).toBe('【s1.Bob】 and 【s2.Eve】');
  });

  // The lone % makes decodeURIComponent throw; the raw name is kept and the failure logged once.
  test('a name with a stray % is shown as it is', () => {
    expect(TextHelper.getPlayerName('a_1,100%')).toBe('100%');
    expect(errors).toHaveBeenCalledTimes(1);
  });

  // Seven characters stay behind the closing tag, while a plain name keeps ten.
  test('a coloured record name is cut behind its colour', () => {
    expect(TextHelper.getHtmlRecordName('<font>x</font>123456789')).toBe('<font>x</font>1234567...');
    expect(TextHelper.getHtmlRecordName('12345678901')).toBe('1234567890...');
  });

  test('chat texts show the first 32 faces', () => {
    // Numbered from 0 to 32, so [脸32] is the thirty-third entry and stays as text, like the
    // unknown [无].
    const words = Array.from({ length: 33 }, (_, i) => ({ word: `[脸${i}]` }));
    setApp({ templateStore: { data: { tb_expression: words } } } as unknown as AppServices);
    const { msg } = TextHelper.getGongGaoText('a[脸1][脸32][无]');
    expect(msg).toBe(
      "a<img src='ui/face/face_1.png' style='width:32px;height:29.6px'></img>&nbsp;[脸32][无]",
    );
  });
});

test('Lang has texts only once they are loaded', () => {
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  expect([Lang.GetLang(1), TextHelper.getTipsMsg(3, 5)]).toEqual([undefined, undefined]);
  expect(log.mock.calls).toEqual([['lang not initial please check'], ['oprate not initial please check']]);
  // The first colon ends the number, later ones belong to the text. A written-out \r becomes a
  // real carriage return, and the line without a colon is skipped.
  Lang.language.load('1:Hi {0}:\\r\r\nnothing\r\n2:two');
  // A number that is already there keeps its first text, so 2 remains "two" while 3 is added.
  Lang.language.load('2:other\r\n3:three');
  expect([Lang.GetLang(1, 'Bob'), Lang.GetLang(2), Lang.GetLang(3), Lang.GetLang(4)]).toEqual([
    'Hi Bob:\r',
    'two',
    'three',
    '',
  ]);
});
