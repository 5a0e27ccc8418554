/**
 * Keeps sample values under the name of the page they belong to.
 */
export const samples = { GequChangpianInfoPage: [12] };
