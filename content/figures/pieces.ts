import type { BoneData, SkeletonAnimation, SkeletonTrack } from '../../src/engine/animation/skeletonData';

/** A piece of scenery, drawn around its middle. */
export interface Piece {
  bone: BoneData;
  width: number;
  height: number;
  draw: (width: number, height: number) => string;
  /** The name by which the game puts another picture there. */
  slot?: string;
  /** Another picture there gets the size of this one. */
  isFitted?: boolean;
}

export interface Scenery {
  pieces: Piece[];
  animations: Record<string, SkeletonAnimation>;
}

export const piece = (
  name: string,
  x: number,
  y: number,
  width: number,
  height: number,
  draw: Piece['draw'],
  rest: Partial<BoneData> = {},
): Piece => ({
  bone: { name, x, y, ...rest },
  width,
  height,
  draw,
});

export const keys = (
  bone: string,
  property: SkeletonTrack['property'],
  ...list: SkeletonTrack['keys']
): SkeletonTrack => ({ bone, property, keys: list });
