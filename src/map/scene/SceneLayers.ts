import type { Box } from '../../engine';
import type { SceneCamera } from '../camera/SceneCamera';

/** Where avatars draw what does not belong to their depth, from bottom to top. All of it is in map units. */
export interface SceneLayers {
  readonly camera: SceneCamera;
  /** Units of the map for each pixel of the pictures of people, cars, trees and signs. */
  readonly pictureScale: number;
  /** What people do at their work. */
  readonly work: Box;
  /** Cars, the plane and the company tree. */
  readonly stock: Box;
  /** Speech, signs and lights. */
  readonly signs: Box;
}
