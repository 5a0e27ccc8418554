/** The next of some hours of the day, as server time. Hours are those of the player's clock. */
export function nextHour(hours: readonly number[], now: number): number {
  const date = new Date(now * 1000);
  const later = hours.find((hour) => hour > date.getHours());
  if (later === undefined) date.setDate(date.getDate() + 1);
  return date.setHours(later ?? hours[0] ?? 0, 0, 0, 0) / 1000;
}
