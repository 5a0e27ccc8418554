/** What "ui.json" holds: every scene by its path, as "component/T_wpk2". */
export type SceneMap = Record<string, SceneData>;

/** The controls that a scene can name; `View` nests another scene. */
export type ControlType =
  | 'Box'
  | 'View'
  | 'Sprite'
  | 'Image'
  | 'Label'
  | 'RichText'
  | 'NumberFont'
  | 'Button'
  | 'CheckBox'
  | 'Radio'
  | 'RadioGroup'
  | 'Tab'
  | 'TextInput'
  | 'TextArea'
  | 'ProgressBar'
  | 'Slider'
  | 'List'
  | 'Panel'
  | 'ViewStack'
  | 'FrameClip';

/** A node of a scene. Its `props` are set on the control one after another, in their order here. */
export interface SceneNode {
  type: ControlType;
  /** A named control is a field of its view, also when it stands inside boxes. */
  name?: string;
  props?: Record<string, unknown>;
  children?: SceneNode[];
  /** Only with type `View`: the path of the nested scene, which names its own controls. */
  scene?: string;
  /** What the pictures of the workshop show in this control; the game leaves it out. */
  sample?: unknown;
}

export interface SceneData extends SceneNode {
  type: 'View';
  animations?: Record<string, TimelineData>;
}

/** A scene animation: properties of named controls over frames. */
export interface TimelineData {
  fps: number;
  /** Length in frames. */
  length: number;
  /** Plays from the moment the view is made, over and over: lights that turn, notes that float. */
  auto?: boolean;
  /** Frames that fire a label event. */
  labels?: Record<string, number>;
  tracks: TimelineTrack[];
}

export interface TimelineTrack {
  /** Name of the control, or "" for the view itself. */
  target: string;
  property: string;
  /** Frame, value, and the ease with which the value is reached (linear when missing, "step" jumps). */
  keys: [frame: number, value: number | string | boolean, ease?: string][];
}
