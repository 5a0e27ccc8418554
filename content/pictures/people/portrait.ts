import type { Random } from '../random';
import { drawBust } from './body';
import { drawHead, place } from './head';
import { inventPerson, type Person } from './traits';

/** Head and shoulders, filling a square of `size` from its lower edge up. */
export function portrait(random: Random, width: number, height: number, wish: Partial<Person> = {}): string {
  const person = inventPerson(random, wish);
  const { behind, front } = drawHead(person);
  const scale = Math.min(width, height) / 216;
  return place(`${behind}${drawBust(person)}${front}`, width / 2, height - 112 * scale, scale);
}
