import type { ControlType } from '../../src/engine/scene/sceneData';
import type { EaseName } from '../../src/engine/time/ease';
import type { SceneChild } from './jsx-runtime';

const text = '' as string;
const number = 0 as number;
const flag = false as boolean;
const texts = [] as readonly string[];
const one = <T extends string>(...values: T[]): T => values[0];

const node = {
  alpha: number,
  visible: flag,
  gray: flag,
  angle: number,
  scaleX: number,
  scaleY: number,
  anchorX: number,
  anchorY: number,
  pivotX: number,
  pivotY: number,
  blendMode: one('normal', 'add', 'multiply', 'screen', 'erase'),
  mouseEnabled: flag,
  mouseThrough: flag,
};

const lettering = {
  text,
  color: text,
  fontSize: number,
  font: text,
  bold: flag,
  italic: flag,
  underline: flag,
  align: one('left', 'center', 'right'),
  valign: one('top', 'middle', 'bottom'),
  wordWrap: flag,
  leading: number,
  stroke: number,
  strokeColor: text,
  padding: text,
  overflow: text,
};

const picture = { skin: text, sizeGrid: text };

const button = {
  ...picture,
  stateNum: number,
  label: text,
  labelColors: text,
  labelSize: number,
  labelBold: flag,
  labelStroke: number,
  labelStrokeColor: text,
  labelPadding: text,
  disabled: flag,
  selected: flag,
  toggle: flag,
  /** What the last of three looks in the skin is for. */
  lastLook: one('disabled', 'selected'),
};

const direction = one('vertical', 'horizontal');
const group = { ...button, labels: texts, selectedIndex: number, space: number, direction };
const input = {
  ...lettering,
  ...picture,
  prompt: text,
  restrict: text,
  maxChars: number,
  type: text,
  editable: flag,
};
const scroll = { direction, elasticDistance: number, scrollBar: text, hideScrollBar: flag };

/** The properties that a scene can set on each control, beside those of every node. */
export const controls = {
  Box: {},
  View: {},
  Sprite: {},
  Image: picture,
  Label: lettering,
  RichText: { ...lettering, innerHTML: text },
  NumberFont: { value: text, sheet: text, skin: text, spaceX: number, align: one('left', 'center', 'right') },
  Button: button,
  CheckBox: button,
  Radio: button,
  RadioGroup: group,
  Tab: group,
  TextInput: input,
  TextArea: input,
  ProgressBar: { ...picture, value: number },
  Slider: { ...picture, value: number, min: number, max: number },
  List: {
    ...scroll,
    cell: text,
    repeatX: number,
    repeatY: number,
    spaceX: number,
    spaceY: number,
    selectEnable: flag,
    selectedIndex: number,
  },
  Panel: scroll,
  ViewStack: { selectedIndex: number },
  FrameClip: { skin: text, prefix: text, interval: number, autoPlay: flag },
} satisfies Record<ControlType, object>;

type Align = 'start' | 'center' | 'end' | 'stretch';

/** One number for all sides, two for top/bottom and left/right, or top, right, bottom, left. */
export type Sides = number | readonly [number, number] | readonly [number, number, number, number];

/** Where a control stands. A position or a distance takes it out of the flow of its box. */
export interface Place {
  name?: string;
  /** Position, and size where the content does not give it: short for x, y, width and height. */
  at?: readonly [x: number, y: number] | readonly [x: number, y: number, width: number, height: number];
  x?: number;
  y?: number;
  width?: number | `${number}%`;
  height?: number | `${number}%`;
  /** Takes the room that is left, or a share of it. */
  grow?: boolean | number;
  shrink?: boolean | number;
  margin?: Sides;
  self?: Align;
  /** Distances from the sides or the middle of the parent, kept when it changes its size. */
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  centerX?: number;
  centerY?: number;
  scale?: number;
  /** Turns and scales around its middle. */
  middle?: boolean;
  /** What the pictures of the workshop show here: the control's `dataSource`. */
  sample?: unknown;
}

/** How a box places its children. */
export interface Flow {
  flow?: 'column' | 'row' | 'stack';
  gap?: number;
  padding?: Sides;
  justify?: 'start' | 'center' | 'end' | 'between' | 'around' | 'evenly';
  align?: Align;
  wrap?: boolean;
  children?: SceneChild;
}

export interface Nested {
  /** The view to show here, as "component.T_wpk2UI"; without it the children are a view with names of their own. */
  view?: string;
  animations?: Record<string, Animation>;
}

export interface Animation {
  /** 24 when missing. */
  fps?: number;
  /** In frames; up to the last key when missing. */
  length?: number;
  labels?: Record<string, number>;
  /** Plays from the moment the view is made, over and over. */
  auto?: boolean;
  /**
   * Values at frames, by "control.property", or ".property" for the view itself. `dx` and `dy` count from the place
   * in the scene, `scale` sets both scales.
   */
  tracks: Record<string, Record<number, Key | undefined>>;
}

/** A value, or a value and the ease with which it is reached. */
export type Key = Value | readonly [Value, EaseName | 'step'];
type Value = number | string | boolean;

export type Container = 'Box' | 'View' | 'Panel' | 'ViewStack';

export type PropertiesOf<T extends ControlType> = Partial<typeof node & (typeof controls)[T]> &
  Place &
  (T extends Container ? Flow : unknown) &
  (T extends 'View' ? Nested : unknown);

/** Whether a scene can set or animate the property on the control itself, beside its place. */
export const isProperty = (type: ControlType, name: string): boolean =>
  name in node || name in controls[type];

const placeNames: Record<keyof Place, true> = {
  name: true,
  at: true,
  x: true,
  y: true,
  width: true,
  height: true,
  grow: true,
  shrink: true,
  margin: true,
  self: true,
  left: true,
  right: true,
  top: true,
  bottom: true,
  centerX: true,
  centerY: true,
  scale: true,
  middle: true,
  sample: true,
};
const flowNames: Record<keyof Flow, true> = {
  flow: true,
  gap: true,
  padding: true,
  justify: true,
  align: true,
  wrap: true,
  children: true,
};
const containers: readonly ControlType[] = ['Box', 'View', 'Panel', 'ViewStack'];

export const isContainer = (type: ControlType): boolean => containers.includes(type);

/** Tabs and groups may bring buttons of their own, "item0" and so on. */
export const holdsControls = (type: ControlType): boolean =>
  isContainer(type) || type === 'Tab' || type === 'RadioGroup';

/** Whether a tag of the control may carry the name at all. */
export const isAllowed = (type: ControlType, name: string): boolean =>
  name in placeNames ||
  isProperty(type, name) ||
  (isContainer(type) && name in flowNames) ||
  (name === 'children' && holdsControls(type)) ||
  (type === 'View' && (name === 'view' || name === 'animations'));
