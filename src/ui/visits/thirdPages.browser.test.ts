/*
 * Runs the visits for index 2 of 4, between secondPages and lastPages.
 */
import { visitPages } from '../../testing/visitPages';

visitPages(2, 4);
