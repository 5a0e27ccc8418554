import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import type { BagItem } from '../../../objects/player/BagItem';
import { ItemData } from '../../../objects/player/ItemData';

export const BagTab = { THINGS: 0, MATERIALS: 1, CONTRACTS: 2, ALL: 3 } as const;

/** The parts that artists have: of their contracts, and beads. */
const [CONTRACTS, BEADS] = [1, 2];

const qualityOf = (item: BagItem) => item.getT()?.quality ?? 0;
const idOf = ({ oid }: BagItem) => -oid;
const byQuality = highestFirst(qualityOf, idOf);
const byKind = highestFirst<BagItem>((item) => -(item.getT()?.specific_type ?? 0), qualityOf, idOf);

/** Parts may belong to things that the tables do not have. */
const sorted = (items: readonly BagItem[] = [], order = byQuality) =>
  items.filter((item) => item.getT()).sort(order);

/** What each tab of the bag shows, in its order. */
const tabs: readonly (() => BagItem[])[] = [
  () => [
    ...sorted(app.starMgr.itemStarSuiPianList(BEADS)),
    ...sorted(app.itemMgr.getItems(ItemData.BAG_TYPE_PACK)),
  ],
  () => sorted(app.itemMgr.getMaterialItems(ItemData.ITEM_TYPE_RECORD_PART), byKind),
  () => [
    ...sorted(app.starMgr.itemStarSuiPianList(CONTRACTS)),
    ...sorted(app.tutorMgr.itemTutorDebrisList()),
  ],
];

export const bagEntries = (tab: number): BagItem[] =>
  tab === BagTab.ALL ? tabs.flatMap((list) => list()) : tabs[tab]();
