/*
 * Each control here is a plain element whose defaults come first and the caller's properties after
 * them, so a caller can replace any default, even with undefined. `Amount` combines such an input
 * with three buttons in a row.
 */
import { Row } from './boxes';
import { Button } from './buttons';
import type { PropertiesOf } from './controls';
import { ink } from './palette';

/** A line for the player to write in. */
export const Input = (props: PropertiesOf<'TextInput'>) => ({
  type: 'TextInput',
  props: {
    skin: 'ui/tongyong/input.png',
    height: 68,
    fontSize: 28,
    color: ink.dark,
    valign: 'middle',
    padding: '4,24,4,24',
    maxChars: 30,
    ...props,
  },
});

/** The same for several lines. */
export const TextArea = (props: PropertiesOf<'TextArea'>) => ({
  type: 'TextArea',
  props: {
    skin: 'ui/tongyong/input.png',
    fontSize: 26,
    color: ink.dark,
    wordWrap: true,
    overflow: 'shrink',
    padding: '16,24,16,24',
    ...props,
  },
});

interface BarOptions extends PropertiesOf<'ProgressBar'> {
  /**
   * Picks the skin: amber is the plain `bar.png`, while green gives `bar_green.png`.
   */
  tone?: 'amber' | 'green' | 'pink' | 'over';
}

/**
 * `tone` is taken out of the properties because it only chooses the picture and is no property of
 * the control.
 */
export const ProgressBar = ({ tone = 'amber', ...props }: BarOptions) => ({
  type: 'ProgressBar',
  props: { skin: `ui/tongyong/bar${tone === 'amber' ? '' : `_${tone}`}.png`, height: 36, ...props },
});

/**
 * Sets no `min`, `max` or `value`; those come from the caller.
 */
export const Slider = (props: PropertiesOf<'Slider'>) => ({
  type: 'Slider',
  props: { skin: 'ui/tongyong/slider.png', height: 60, ...props },
});

/** How many of something: less, the number itself, more, as many as possible. */
export const Amount = (props: PropertiesOf<'Box'>) => (
  <Row gap={10} width={440} justify="center" {...props}>
    <Button name="btn_less" skin="less" />
    <Input name="txt_name" text="1" align="center" restrict="0-9" maxChars={4} width={172} />
    <Button name="btn_add" skin="add" />
    <Button name="btn_max" skin="max" />
  </Row>
);
