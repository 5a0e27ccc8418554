/*
 * Runs the visits for index 3 of 4, the last, since counting starts at 0.
 */
import { visitPages } from '../../testing/visitPages';

visitPages(3, 4);
