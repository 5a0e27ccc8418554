import { itemIds as known } from '../../src/objects/player/itemIds';

/** Item ids by kind: the thing's own number follows the base. Those that the client knows are its own. */
export const itemIds = {
  diamond: known.ITEM_DIAMOND,
  coin: known.ITEM_DOLLAR,
  exp: known.ITEM_EXP,
  disk: known.ITEM_DISK,
  points: known.ITEM_TUI_GUANG,
  file: known.ITEM_HETONGSUIPIAN,
  /** What a member has done for his guild, and what the guild owns. */
  contribution: known.ITEM_JT_GONGXIAN,
  guildFund: known.ITEM_JT_ZIJIN,
  /** The first of the things that go into the hotpot of a guild. */
  food: 640,
  /** Pays for an investment in the guild; and the first of the red packets for its members. */
  investmentTicket: 601,
  redPacket: 605,
  friendship: known.ITEM_YOUQINGBI,
  draftCoin: known.ITEM_CURRENCY_DRAFT,
  starCoin: known.ITEM_CURRENCY_XHB,
  festivalCoin: known.ITEM_CURRENCY_MUSIC,
  pen: known.ITEM_PEN,
  banknote: known.ITEM_BANKNOTE,
  recordTicket: known.ITEM_CHANGPIANJUAN,
  lightStick: known.ITEM_YINGYUANBANG,
  carCoin: known.ITEM_GAIZHUANGBI,
  /** What the papers make of the company's artists costs it. */
  mediaHeat: 34,
  stockCapital: known.ITEM_STOCK_CAPITAL,
  contract: known.ITEM_CONTRACT,
  worldDraftCoin: known.ITEM_DINGLIU_MONEY,
  activity: 41,
  weeklyActivity: 42,
  training: 100,
  crystal: 105,
  starStone: 109,
  /** What invites artists to a trip, and what they bring home from it. */
  invitation: 138,
  certificate: 172,
  /** What planes are raised with. */
  planePart: known.ITEM_PLANE_PART,
  /** What is planted before the company. */
  seedling: 744,
  /** What outfits cost: those that always are for sale, and those that take turns. */
  velvet: 664,
  silk: 663,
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
  /** Pay for a draw of artists, and for a better one. */
  ticket: 107,
  goldenTicket: 174,
  /** Pays for a search for tutors. */
  searchTicket: 183,
  /** What a tour takes, near and far. */
  tourTicket: 108,
  worldTicket: 110,
  /** Pays for a challenge of a famous song once the free ones are used up. */
  musicNote: 142,
  /** What songs are adapted with. */
  ink: known.ITEM_PT_MS,
  fineInk: known.ITEM_GJ_MS,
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
