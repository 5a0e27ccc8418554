import type { StaffMember } from '../../staff/StaffMember';

/**
 * Puts people into seats. Several fill them from the first on; one alone takes the chosen seat, and leaves the one that
 * he had. 0 is an empty seat.
 */
export function seated(seats: readonly number[], chosen: number, ids: readonly number[]): number[] {
  if (ids.length > 1) return seats.map((_, i) => ids[i] ?? 0);
  return ids.length === 0
    ? [...seats]
    : seats.map((id, i) => (i === chosen ? ids[0] : id === ids[0] ? 0 : id));
}

/** For each seat the best of the staff who is known for what it asks, 0 for anything. Nobody sits twice. */
export function bestStaff(staff: readonly StaffMember[], attributes: readonly number[]): number[] {
  const free = [...staff].sort((a, b) => b.quality - a.quality || b.star - a.star || b.lv - a.lv);
  return attributes.map((wanted) => {
    const place = free.findIndex(({ temp }) => !wanted || temp?.attribute[0] === wanted);
    return place < 0 ? 0 : free.splice(place, 1)[0].id;
  });
}
