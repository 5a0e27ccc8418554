/*
 * Hands a count of five to the shared star component.
 */
import { Stars } from '../../kit/stars';

export default <Stars count={5} />;
