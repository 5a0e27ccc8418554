import { Box } from './boxes';
import type { PropertiesOf } from './controls';
import { digitSheet } from './look/skin';
import { ink, tones } from './palette';

type LabelProps = PropertiesOf<'Label'>;

/** How texts look, by where they stand. */
export const looks = {
  /** On cream and sand. */
  dark: { color: ink.dark },
  soft: { color: ink.soft, fontSize: 24 },
  /** On pictures and strong colours. */
  white: { color: ink.white, stroke: 3, strokeColor: ink.outline },
  heading: { color: ink.title, fontSize: 34 },
  title: { color: '#fff8dc', fontSize: 46, bold: true, stroke: 6, strokeColor: tones.pink.edge },
  /** Counts in the corner of a cell. */
  number: { color: ink.white, fontSize: 24, stroke: 5, strokeColor: ink.outline, align: 'right' },
  good: { color: ink.green },
  bad: { color: ink.red },
  price: { color: ink.orange, fontSize: 28 },
} satisfies Record<string, Partial<LabelProps>>;

export type Look = keyof typeof looks;

type Area = readonly [x: number, y: number, width: number, height: number];

interface Styled {
  look?: Look;
  /** A dark strip below the text, which is white then: where it lies, or `true` for all the room of the text. */
  night?: Area | true;
  /** The same, and the ground shines through. */
  glass?: Area | true;
}

const base = { fontSize: 26, valign: 'middle' } as const;

/** A text whose room the scene gives gets smaller before it leaves it. */
const fitted = ({ at, width }: Pick<LabelProps, 'at' | 'width'>) =>
  (at?.[2] || width) && ({ overflow: 'shrink' } as const);

/** A text by its look, on its strip if it has one. */
function styled<Props extends LabelProps>(
  type: 'Label' | 'RichText',
  { look, night, glass, ...props }: Props & Styled,
  more: object = {},
) {
  const strip = night ?? glass;
  const style = looks[look ?? (strip ? 'white' : 'dark')];
  const text = { type, props: { ...base, ...more, ...fitted(props), ...style, ...props } };
  if (!strip) return text;
  const skin = `ui/tongyong/${night ? 'night' : 'glass'}.png`;
  return [{ type: 'Image', props: { skin, at: strip === true ? props.at : strip } }, text];
}

export const Label = (props: LabelProps & Styled) => styled('Label', props);

/** Text with tags for colours, pictures and links. */
export const RichText = (props: PropertiesOf<'RichText'> & Styled) =>
  styled('RichText', props, { wordWrap: true });

/** "点击空白处关闭", below a popup; the page moves it to the foot of the screen. */
export const CloseHint = (props: LabelProps) => (
  <Label
    name="txt_close"
    look="white"
    text="点击空白处关闭"
    centerX={0}
    y={1206}
    alpha={0.9}
    mouseEnabled={false}
    {...props}
  />
);

/** "点击继续" at the same place, where a tap anywhere goes on. */
export const ContinueHint = (props: LabelProps) => (
  <Box name="box_bottom" at={[0, 1206, 720, 44]} mouseThrough>
    <CloseHint y={0} text="点击继续" {...props} />
  </Box>
);

/** A number made of pictures, for those that change often or shine. */
export const Digits = ({
  font = 'num',
  ...props
}: PropertiesOf<'NumberFont'> & { font?: 'num' | 'lv' | 'big' }) => ({
  type: 'NumberFont',
  props: { skin: `ui/tongyong/font_${font}.png`, sheet: digitSheet, ...props },
});
