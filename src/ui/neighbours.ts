import { app } from '../core/base/app';

declare module '../core/base/app' {
  interface AppServices {
    /** What a screen shows above and below the 1280 units that pages are designed for. */
    top_offsetY: number;
    bottom_offsetY: number;
  }
}

/**
 * What the UI asks of managers that are built on top of it. It finds them at the application under these names; as
 * long as one is missing, the answers below hold.
 */
export interface Neighbours {
  guideMgr: {
    /** The guide that runs, 0 for none. */
    readonly guid_id: number;
    /** Whether a system is open to the player. With `tip` he reads what it takes. */
    getSysopen(system: number, tip?: boolean): boolean;
  };
  starMgr: { getStarById(id: number): { readonly starClothesId: number } | null | undefined };
  /** The city map. */
  mainScene: { visible: boolean };
}

const absent: Neighbours = {
  guideMgr: { guid_id: 0, getSysopen: () => true },
  starMgr: { getStarById: () => undefined },
  mainScene: { visible: true },
};

export function neighbour<Name extends keyof Neighbours>(name: Name): Neighbours[Name] {
  return (app as Partial<Neighbours>)[name] ?? absent[name];
}
