/** Events of the UI, fired on the UI root. */
export const UIEvent = {
  /** Values: the layer, the page ID, and its `PageState`. */
  PAGE_OPEN_CLOSE: 'page_open_close',
  /** A page of the general layer has closed. */
  GENERAL_PAGE_OPEN_CLOSE: 'general_page_open_close',
  /** A press began on the ground of the city map. */
  SCENR_CLICK: 'scene_click',
  ZB_SELECT: 'zb_select',
  LOAD_COMPLETE: 'load_complete',
  /** From now on the game knows all of its pages. */
  PAGES_COMPLETE: 'pages_complete',
} as const;

/** What has become of a page. */
export const PageState = { OPENED: 1, CLOSED: 2 } as const;
