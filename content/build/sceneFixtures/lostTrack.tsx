/*
 * Moves img_gone, though the page has no control of that name.
 */
import { Page } from '../../kit';

export default <Page animations={{ ani1: { tracks: { 'img_gone.alpha': { 0: 1 } } } }} />;
