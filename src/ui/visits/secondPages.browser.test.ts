/*
 * Runs the visits for index 1 of 4; firstPages has 0.
 */
import { visitPages } from '../../testing/visitPages';

visitPages(1, 4);
