import { app } from '../../../core/app';
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { StringUtil } from '../../../core/text/StringUtil';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getJiequName } from '../../../ui/display/texts';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';

export type Designer = Row<'tb_designer'>;

export const designers = (): readonly Designer[] => TemplateStore.data.tb_designer ?? [];

/** What a designer can ask for, by its kind: what there is of it, and how the player reads what is missing. */
const kinds: Readonly<
  Record<number, { reached: (designer: Designer) => number; text: string; words: (value: number) => string }>
> = {
  1: {
    reached: ({ id }) => app.gequMgr.desigherProgress(id - 1),
    text: '上一设计师收集至{0}',
    words: (value) => `${value}%`,
  },
  2: {
    reached: () => app.player.GetJieQu(),
    text: '达到{0}',
    words: getJiequName,
  },
  3: {
    reached: () => app.bumenMgr.getBuMengStar(0),
    text: '录音室建设星级达到{0}星',
    words: String,
  },
};

/** What the company still lacks for a designer, as rich texts with their kinds. */
export function missingFor(designer: Designer): { kind: number; text: string }[] {
  const { limlt } = designer;
  return limlt.flatMap((kind: number, i: number) => {
    const rule = i % 2 === 0 ? kinds[kind] : undefined;
    const value = limlt[i + 1];
    if (!rule || rule.reached(designer) >= value) return [];
    const words = HtmlUtil.addHtmlColor(rule.words(value), UIColor.COLOR_ORANGE);
    return [{ kind, text: StringUtil.substitute(rule.text, words) }];
  });
}

/** What a designer waits for who has all that he asks for. */
export const READY = '倒计时结束或者更新创作解锁';

const folder = `${AssetPath.ui}gequchuangzuo/`;
export const headOf = ({ id }: Designer): string => `${folder}sjs_${id}.png`;
export const frameOf = ({ quality }: Designer): string => `${folder}tu_sjsk${quality + 1}.png`;
export const qualityFrameOf = ({ quality }: Designer): string =>
  `${AssetPath.ui}tongyong/pzk_yr${quality + 1}.png`;
