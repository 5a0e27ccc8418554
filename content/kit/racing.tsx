import { View } from './boxes';

/** The badge of a racing team's grade. */
export const Division = ({ size, at }: { size: number; at: readonly [number, number] }) => (
  <View name="view_rank" view="kit.DivisionUI" scale={size / 90} at={at} />
);
