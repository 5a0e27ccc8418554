import { TemplateStore } from '../../../templates/TemplateStore';

/** The places that the window shows. The last one stays closed. */
export const PLACES = 9;

/** The district that opens a place, counted from 0; none for one that never opens. */
export const districtFor = (place: number): number | undefined =>
  place < PLACES - 1 ? TemplateStore.getConfigTempById(1)?.zhenrong_unlock[place] : undefined;
