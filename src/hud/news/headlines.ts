import { TextHelper } from '../../core/text/TextHelper';
import { escapeMarkup } from '../../engine/text/markup';

export const TYPE_GTGZ = 0;
export const TYPE_WJXW = 1;
export const TYPE_SJ = 2;

/** What a headline says, in the order in which it is typed, and how it looks: the gaps take the pieces. */
export interface Headline {
  title: string;
  pieces: readonly string[];
  template: string;
}

const loud = (color: string, gap: number) => `<font color='${color}'>{${gap}}</font>`;
const ORANGE = '#ff8501';
const GREEN = '#008000';
const two = (color: string) => `${loud(color, 0)}{1}`;
const four = (color: string) => `${two(color)}${loud(color, 2)}{3}`;

const awards: Readonly<Record<string, (count: string) => string[]>> = {
  1: (count) => ['成功夺得格莱美冠军，赢得了公司第', count, '个奖杯。'],
  2: () => ['成功夺得格莱美第二名。'],
  3: () => ['成功夺得格莱美第三名。'],
};

/** `detail` is a number of awards or a record, `third` the place in the award show. */
export function headline(type: number, player: string, detail = '', third = ''): Headline {
  const name = TextHelper.getPlayerName(player) ?? '';
  switch (type) {
    case TYPE_GTGZ: {
      const pieces = awards[third]?.(detail) ?? ['首次进入格莱美八强。'];
      return { title: '共同关注', pieces: [name, ...pieces], template: four(ORANGE) };
    }
    case TYPE_WJXW:
      return { title: '晚间新闻', pieces: [name, '成功刷新了自己的销量纪录！'], template: two(ORANGE) };
    default: {
      const pieces = [name, '因为一张', detail, '唱片名气大增，一跃成为当下最红唱片公司。'];
      return { title: '', pieces, template: four(GREEN) };
    }
  }
}

/** The headline as far as it has been typed. What players have written is shown as it is. */
export function typed({ pieces, template }: Headline, letters: number): string {
  let rest = letters;
  return template.replace(/\{(\d)\}/g, (_, gap: string) => {
    const piece = pieces[Number(gap)] ?? '';
    const shown = piece.slice(0, Math.max(rest, 0));
    rest -= piece.length;
    return escapeMarkup(shown);
  });
}

export const lengthOf = ({ pieces }: Headline): number => pieces.join('').length;
