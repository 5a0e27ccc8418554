import { type Loader, loader } from '../load/Loader';

interface Load {
  stop: AbortController;
}

/**
 * Tells when all files that a loader reads have come. The game's time stands still meanwhile, so that a slow machine
 * is no further on than a fast one.
 */
export function watchReads(loader: Loader): () => Promise<void> {
  const inside = loader as unknown as { read(load: Load): Promise<void> };
  const read = inside.read.bind(loader);
  const underWay = new Set<Load>();
  inside.read = async (load) => {
    underWay.add(load);
    await read(load);
    underWay.delete(load);
  };
  return async () => {
    do await new Promise((resolve) => setTimeout(resolve));
    while ([...underWay].some(({ stop }) => !stop.signal.aborted));
  };
}

/** The same for the loader of the game. */
export const filesCome = watchReads(loader);
