/** The part of the tutors' score that is divided evenly; the rest goes by their force. */
const EVEN = 0.7;

/** What each tutor has added to a record. */
export function shareScore(score: number, forces: readonly number[]): number[] {
  const sum = forces.reduce((all, force) => all + force, 0);
  return forces.map((force) => {
    const even = score / forces.length;
    return EVEN * even + (1 - EVEN) * (sum > 0 ? (score * force) / sum : even);
  });
}

/** How many of five stars a share is worth. */
export function starsFor(share: number, standards: readonly number[]): number {
  const missed = standards.findIndex((standard) => share < standard);
  return missed < 0 ? 5 : missed;
}
