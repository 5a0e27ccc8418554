export const DAY = 86_400;

/** The time in seconds, as everything that a company has keeps it. */
export const now = () => Math.floor(Date.now() / 1000);
