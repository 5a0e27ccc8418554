/** The content of a ".sk" file: bones that carry pictures, and the animations that move them. */
export interface SkeletonData {
  /** Holds the skins; without it each is a file of its own. */
  atlas?: string;
  /** Room that the figure takes while standing; its origin is between the feet. */
  size: [width: number, height: number];
  /** Parents stand before their children. */
  bones: BoneData[];
  slots: SlotData[];
  animations: Record<string, SkeletonAnimation>;
}

export interface BoneData {
  name: string;
  parent?: string;
  /** Position in the parent, before any animation. */
  x: number;
  y: number;
  /** Degrees, clockwise. */
  rot?: number;
  sx?: number;
  sy?: number;
  /** Missing means 1; the bones below fade with this one. */
  alpha?: number;
}

/** A picture on a bone; its middle lies at (x, y) of the bone. */
export interface SlotData {
  name: string;
  bone: string;
  skin: string;
  /** Further pictures that the slot can show, by number from 1; `skin` is 0. */
  skins?: string[];
  x: number;
  y: number;
  rot?: number;
  /** Whatever is put there is as large as this, not as its picture. */
  size?: [width: number, height: number];
  /** Pictures lie on top of those with a lower value. */
  z?: number;
}

export interface SkeletonAnimation {
  /** Milliseconds. */
  length: number;
  loop: boolean;
  tracks: SkeletonTrack[];
  events?: [time: number, name: string][];
}

export interface SkeletonTrack {
  bone: string;
  /** x, y and rot are added to the bone's own values, sx and sy multiply them, alpha takes their place. */
  property: 'x' | 'y' | 'rot' | 'sx' | 'sy' | 'alpha';
  /** Time, value, and the ease with which the value is reached (linear when missing, "step" jumps). */
  keys: [time: number, value: number, ease?: string][];
}
