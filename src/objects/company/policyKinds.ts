/** What the policies of a company add to, by their column `policy`. */
export const PolicyKind = {
  RECORDING: 2,
  FIRST_SALE: 4,
  RELEASE_COSTS: 5,
  FANS: 6,
  BUSINESS: 7,
  DRAFT: 10,
  STORES: 11,
  GUILD_SALES: 12,
} as const;
