import { TemplateStore } from '../../../templates/TemplateStore';

type Name = (place: number) => string | undefined;

const artist: Name = (place) => TemplateStore.getArtistTempById(place)?.name;
const tutor: Name = (place) => TemplateStore.getDaoshiTempById(place)?.name;
const record: Name = (place) => TemplateStore.getChangpianTempById(place)?.name;
const car: Name = (place) => TemplateStore.getCarTempById(place)?.name;

/** Items that stand for something bear its name, by their type. */
const named: Readonly<Record<number, Name>> = {
  2: artist,
  3: artist,
  8: tutor,
  9: tutor,
  10: record,
  15: record,
  28: car,
};
const LAST_TYPE = 29;

/** What an offer calls the item that it is about. */
export function shownName(item: number): string {
  const row = TemplateStore.getItemTempById(item);
  if (!row || row.type > LAST_TYPE) return '';
  return (named[row.type] ? named[row.type](row.pos) : row.name) ?? '';
}
