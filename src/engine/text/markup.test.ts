/*
 * Checks how markup becomes runs and how escaping undoes its meaning. A helper parses a source
 * from the plain style and reduces a run to its text, or its picture where the text is empty, and
 * to what differs from that style. Expectations therefore name only what the tags changed.
 */
import { expect, it } from 'vitest';
import { escapeMarkup, parseMarkup } from './markup';
import { plainStyle } from './writing/textStyle';

/** Each run as its text and what is special about it. */
function read(source: string) {
  return parseMarkup(source, plainStyle).map(({ text, style, link, picture }) => {
    // Compared by value: a tag that sets a colour or size equal to the plain one leaves no trace
    // here.
    const special = Object.entries(style).filter(([key, value]) => value !== plainStyle[key as 'size']);
    return [
      text || picture,
      Object.fromEntries([...special, ...(link === undefined ? [] : [['link', link]])]),
    ];
  });
}

it('reads the tags of the game, one inside the other', () => {
  expect(
    read(
      `第<font style='color:#fa7c00;fontSize:30'>1<b>名</b></font><span style="color:red">!</span><br><a href='event:page|18'><u>去</u></a>`,
    ),
  ).toEqual([
    ['第', {}],
    ['1', { color: '#fa7c00', size: 30 }],
    ['名', { color: '#fa7c00', size: 30, bold: true }],
    ['!', { color: 'red' }],
    ['\n', {}],
    ['去', { underline: true, link: 'page|18' }],
  ]);
});

it.each([
  ['unknown tags', '<script>x</script><ifr a>', '<script>x</script><ifr a>'],
  ['lone signs', 'a < b > c & d', 'a < b > c & d'],
  ['entities', '&lt;b&gt;&nbsp;&#20013;&#x4e2d;&amp;lt;&no;&#0;', '<b>\u00A0中中&lt;&no;&#0;'],
  ['tags that were never opened', 'a</b></span>c', 'ac'],
])('takes %s as text', (_, source, text) => {
  // Dropped tags still split the text: the last row gives the runs "a" and "c", so the parts are
  // joined before comparing.
  expect(
    read(source)
      .map(([part]) => part)
      .join(''),
  ).toBe(text);
});

it('takes pictures only from the files of the game, and links only to events', () => {
  const sources = [
    'ui/a-1.png',
    'https://x.org/a.png',
    '//x.org/a.png',
    '/a.png',
    'ui/../a.png',
    'javascript:a.png',
  ];
  // A refused picture adds no run at all, so five of the six sources vanish in the flattening.
  const found = sources.flatMap((src) => read(`<img src='${src}' style='width:32px;height:29.6px'></img>`));
  expect(found).toEqual([[{ skin: 'ui/a-1.png', width: 32, height: 29.6 }, {}]]);
  expect(read("<a href='https://x.org'>x</a>")).toEqual([['x', {}]]);
});

it('lets a name with tags stand in a text as it is', () => {
  const name = `<b>"A"&'B'</b>`;
  expect(read(`<i>${escapeMarkup(name)}</i>`)).toEqual([[name, { italic: true }]]);
});
