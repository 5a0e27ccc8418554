/** Talents that help the records of an artist. A talent is known by its number. */
export const Talent = { FANS: 39, SALES: 40, INCOME: 41, ENERGY: 42 } as const;
