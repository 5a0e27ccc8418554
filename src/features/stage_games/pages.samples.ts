/**
 * Sample data for one page, kept under that page's name.
 */
export const samples = { MusicOsuGamePage: [19] };
