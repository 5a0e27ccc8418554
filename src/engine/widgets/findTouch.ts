import { type Touch, touches } from '../events/PointerInput';

/** The finger or pressed mouse with this id, as long as it is down. Asked for in every frame. */
export function findTouch(id: number): Touch | undefined {
  for (const touch of touches) if (touch.id === id) return touch;
  return undefined;
}

/** A finger that the system has taken away, for a call or a gesture, never tells that it left. */
export const isLost = (finger: number | undefined): boolean => finger !== undefined && !findTouch(finger);
