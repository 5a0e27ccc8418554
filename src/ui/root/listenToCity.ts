import { app } from '../../core/app';
import type { EventDispatcher } from '../../engine';
import { PageId } from '../registry/PageId';
import type { Building } from './BuildingClicks';
import type { UIRoot } from './UIRoot';

/** Somebody of the staff, with something to tell if there is an event. */
interface Unit {
  readonly id: number;
  readonly eventID?: number;
  readonly workBuildingID: number;
}

const NOTICE_BOARD = 4;

/** What a tap in the city opens, and a call to the award show. */
const reactions = {
  mapManager: {
    CLICK_UNIT: showEvent,
    CLICK_UNIT_TITLE: showEvent,
    CLICK_BUILDING_PART(this: UIRoot, part: number) {
      if (part === NOTICE_BOARD) this.general.open(PageId.NOTICE_PAGE);
    },
    CLICK_BUILDING(this: UIRoot, building: Building, x: number, y: number) {
      this.onBuildingClick(building, x, y);
    },
  },
  singerMgr: {
    singer_event(this: UIRoot) {
      this.general.open(PageId.SINGER_ENTER);
    },
  },
};

function showEvent(this: UIRoot, { id, eventID, workBuildingID }: Unit): void {
  if (eventID) this.general.open(PageId.WORKER_EVENT, (page) => page.setData(eventID, id, workBuildingID));
}

/** Lets the UI root hear of what happens in the city. The result ends that. */
export function listenToCity(root: UIRoot): () => void {
  const ends = Object.entries(reactions).flatMap(([name, events]) => {
    const source: EventDispatcher | undefined = app[name as keyof typeof reactions];
    if (!source) return [];
    return Object.entries(events).map(([event, react]) => {
      source.on(event, root, react);
      return () => source.off(event, root, react);
    });
  });
  return () => {
    for (const end of ends) end();
  };
}
