import { ScoreFlight } from '../../kit/gallery';

/** The points of a hit. */
export default <ScoreFlight font="num" size={1.3} />;
