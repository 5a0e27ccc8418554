import { scenery } from './scenery';

/** Skeletons that the game asks for by name; those of artists and their clothes stand in the tables. */
export const namedFigures = [...Object.keys(scenery), 'Boy', 'Girl', 'nanzhujue', 'nvzhujue'];
