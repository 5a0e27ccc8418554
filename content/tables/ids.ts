/** Item ids by kind: the thing's own number follows the base. */
export const itemIds = {
  diamond: 1,
  coin: 2,
  exp: 3,
  disk: 4,
  points: 5,
  file: 8,
  /** What a member has done for his guild, and what the guild owns. */
  contribution: 10,
  guildFund: 71,
  /** The first of the things that go into the hotpot of a guild. */
  food: 640,
  /** Pays for an investment in the guild; and the first of the red packets for its members. */
  investmentTicket: 601,
  redPacket: 605,
  friendship: 11,
  draftCoin: 12,
  starCoin: 14,
  festivalCoin: 16,
  pen: 18,
  banknote: 19,
  recordTicket: 27,
  lightStick: 28,
  carCoin: 30,
  stockCapital: 40,
  contract: 32,
  worldDraftCoin: 38,
  activity: 41,
  weeklyActivity: 42,
  training: 100,
  crystal: 105,
  starStone: 109,
  /** What invites artists to a trip, and what they bring home from it. */
  invitation: 138,
  certificate: 172,
  /** What planes are raised with. */
  planePart: 173,
  /** What is planted before the company, and what outfits that always are for sale cost. */
  seedling: 744,
  velvet: 664,
  /** What the shelves of the record stores are improved with. */
  slotParts: 134,
  /** Pays for a challenge in the draft once the free ones are used up. */
  draftTicket: 169,
  box: 120,
  /** What the mixing wheel can bring beside things. */
  mixedSales: 190,
  mixedTwice: 191,
  mixedAgain: 192,
  /** What tutors learn from: for a level, for the next study, and parts that fit the contract of any of them. */
  tutorNotes: 180,
  tutorDiploma: 181,
  tutorContract: 182,
  /** Pays for a search for tutors. */
  searchTicket: 183,
  /** What a tour takes, near and far. */
  tourTicket: 108,
  worldTicket: 110,
  /** Pays for a challenge of a famous song once the free ones are used up. */
  musicNote: 142,
  /** What songs are adapted with. */
  ink: 155,
  fineInk: 156,
  /** What a song is created from besides its own parts, and what another rob costs. */
  robTicket: 654,
  lyrics: 655,
  melody: 656,
  score: 657,
  harmony: 658,
  tape: 659,
  /** Stands for the contract of the artist whom a period of wishes features. */
  wishedContract: 686,
  artist: 1000,
  artistContract: 1100,
  artistBead: 1200,
  record: 2000,
  recordPart: 2100,
  tutor: 3000,
  tutorPart: 3100,
  equipment: 4000,
  collection: 4200,
  /** What collections learn from; it lies with them and not in a bag. */
  collectionBaby: 2461,
  clothes: 5000,
  clothesPart: 5100,
  staff: 7000,
  car: 7100,
  photo: 7200,
  chest: 6506,
  /** What the stock market brings, and what opens it. */
  envelope: 820,
  fineEnvelope: 821,
  envelopeKey: 822,
} as const;
