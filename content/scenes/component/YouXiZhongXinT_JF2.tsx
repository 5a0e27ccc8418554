import { ScoreFlight } from '../../kit/gallery';

/** The points of a critical hit. */
export default <ScoreFlight font="big" size={1} isCritical />;
