/*
 * Makes buttons, check boxes, radios and tabs with the look of the kit. Each function puts its
 * defaults first and the caller's properties last, so any default can be replaced. The shared
 * looks `mark` and `tab` keep related controls alike.
 */
import type { PropertiesOf } from './controls';
import type { SceneChild } from './jsx-runtime';
import { ink, type ToneName, tones } from './palette';

type ButtonProps = PropertiesOf<'Button'>;

/** Skins by what the button is for, with the tone that outlines the text. */
const kinds = {
  primary: 'orange',
  secondary: 'blue',
  green: 'green',
  pink: 'pink',
  small: 'orange',
  small_blue: 'blue',
  small_green: 'green',
  close: 'red',
  add: 'green',
  less: 'blue',
  max: 'orange',
  help: 'violet',
  back: 'blue',
  prev: 'orange',
  next: 'orange',
} satisfies Record<string, ToneName>;

export type ButtonKind = keyof typeof kinds;

/**
 * A path needs a slash, so a mistyped kind fails the type check instead of passing as a picture.
 */
export interface ButtonOptions extends Omit<ButtonProps, 'skin'> {
  /** One of the kit's buttons, or the path of a picture. */
  skin?: ButtonKind | `${string}/${string}`;
}

/**
 * `kinds` decides twice: whether the skin is one of the kit's, and which tone outlines the text.
 */
export const Button = ({ skin = 'primary', ...props }: ButtonOptions) => {
  // The kit's pictures have three states; any other picture is taken as a single one.
  const own = skin in kinds;
  const small = skin.startsWith('small');
  // Without a label this is undefined or an empty string, and spreading either adds nothing.
  const text = props.label && {
    labelSize: small ? 26 : 32,
    labelColors: ink.white,
    labelStroke: 3,
    labelStrokeColor: own ? tones[kinds[skin as ButtonKind]].edge : ink.outline,
    labelPadding: small ? '0,0,8,0' : '0,0,10,0',
  };
  // A default for labelled buttons only: 136 for small ones, otherwise 220. A caller's `width`
  // wins.
  const width = props.label && { width: small ? 136 : 220 };
  return {
    type: 'Button',
    props: {
      skin: own ? `ui/tongyong/btn_${skin}.png` : skin,
      stateNum: own ? 3 : 1,
      ...width,
      ...text,
      ...props,
    },
  };
};

/**
 * The name and the skin are defaults as well.
 */
export const CloseButton = (props: ButtonOptions) => <Button name="btn_close" skin="close" {...props} />;

/**
 * Shared by check boxes, radios and radio groups.
 */
const mark = { labelSize: 26, labelColors: ink.dark, stateNum: 3 } as const;

export const CheckBox = (props: PropertiesOf<'CheckBox'>) => ({
  type: 'CheckBox',
  props: { skin: 'ui/tongyong/check.png', ...mark, ...props },
});

export const Radio = (props: PropertiesOf<'Radio'>) => ({
  type: 'Radio',
  props: { skin: 'ui/tongyong/radio.png', ...mark, ...props },
});

export const RadioGroup = (props: PropertiesOf<'RadioGroup'>) => ({
  type: 'RadioGroup',
  props: { skin: 'ui/tongyong/radio.png', ...mark, space: 30, ...props },
});

/**
 * One label colour for each of the three states; only the last is white.
 */
const tab = {
  skin: 'ui/tongyong/tab.png',
  stateNum: 3,
  labelSize: 28,
  labelColors: `${ink.soft},${ink.soft},${ink.white}`,
  labelPadding: '0,0,6,0',
} as const;

/** Tabs beside or below each other; they share the width that the group has. */
export const Tabs = (props: PropertiesOf<'Tab'> & { children?: SceneChild }) => ({
  type: 'Tab',
  props: { ...tab, space: 8, selectedIndex: 0, ...props },
});

/** A single button that looks like a tab. */
export const TabButton = (props: PropertiesOf<'Button'>) => ({
  type: 'Button',
  props: { ...tab, lastLook: 'selected', ...props },
});
