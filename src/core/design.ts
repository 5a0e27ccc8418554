/** What pages are laid out for. Every screen shows at least this much. */
export const DESIGN_WIDTH = 720;
export const DESIGN_HEIGHT = 1280;
