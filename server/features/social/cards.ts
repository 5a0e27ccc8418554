/*
 * Builds the card that others see of a company. For a player it is read from his own objects, with
 * his strongest artists, tutors and cars; for a company that the server plays, everything is
 * derived from its place in the crowd, without chance, so the same place leads to the same card.
 * Whoever adds a field to one kind of card should look at the other as well.
 */
import { MountData } from '../../../src/objects/company/MountData';
import { artistsOf } from '../../game/artists';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { crowd } from './people';

// What others see of a company.

const [ARTISTS, TUTORS, CARS] = [6, 3, 3];
/** The numbers of the companies that the server itself plays begin here. */
const FIRST_NUMBER = 880_001;
/**
 * A player's card has one number for each of these, in this order. The six numbers in robotCard
 * are written out by hand and have to match.
 */
const GRADES = [0, 1, 2, 3, 4, 5];

/** The best of a company's own, the best first. */
const best = <T>(rows: readonly T[], worth: (row: T) => number, count: number): T[] =>
  rows
    .filter((row) => worth(row) > 0)
    .sort((a, b) => worth(b) - worth(a))
    .slice(0, count);

/**
 * Ids count from 1 and the places in the objects from 0, hence each id - 1. The lists of the best
 * can be shorter than their limits or empty, because whatever has a force of 0 is left out.
 */
export function cardOf(player: Player): object {
  const { id, name, sid, data, stars, music, tutors, cars } = player;
  const { tb_daoshi } = TemplateStore.data;
  const record = TemplateStore.getChangpianTempById(data.GetMaxMusicSaleId());
  // These are places in the garage, not cars: they are ranked by the force at each place, and the
  // car is looked up afterwards.
  const garage = Array.from({ length: MountData.MAX_MOUNT }, (_, place) => place);
  return {
    guid: `${id}`,
    name: encodeURIComponent(`${id}_${sid},${name}`),
    head: data.GetHead(),
    sex: data.GetSex(),
    vip: data.GetVip(),
    playerId: id,
    lv: data.GetCompanyLv(),
    force: data.GetForce(),
    banknot_speed: data.GetBanknoteBenefit(),
    first_times: data.GetAppraisalFirstCount(),
    titles: data.GetTitlesId(),
    record_qualitys: GRADES.map((quality) => data.GetRecordQualityCount(quality)),
    music_info: record
      ? {
          id: record.id,
          name: record.name,
          sale: music.GetMusicMaxSale(record.id - 1),
          music_star: music.GetMusicStar(record.id - 1),
        }
      : undefined,
    max_star: best(artistsOf(player), (row) => stars.GetStarForce(row.id - 1), ARTISTS).map((row) => ({
      id: row.id,
      name: stars.GetStarName(row.id - 1) || row.name,
      star_lv: stars.GetStarStars(row.id - 1),
    })),
    max_tutor: best(
      tb_daoshi.filter((row) => tutors.GetTutorId(row.id - 1) === row.id),
      (row) => tutors.GetTutorForce(row.id - 1),
      TUTORS,
    ).map((row) => ({ id: row.id, name: tutors.GetTutorName(row.id - 1) || row.name })),
    car_info: best(garage, (place) => cars.GetMountForce(place), CARS).map((place) => {
      const car = cars.GetMountId(place);
      return { id: car, quality: TemplateStore.getCarTempById(car)?.quality };
    }),
  };
}

/** The companies that the server itself plays have come as far as their place says. */
export function robotCard(guid: string): object | undefined {
  const place = crowd.findIndex((one) => one.guid === guid);
  // Any guid that is not in the crowd ends here, so the caller has to expect undefined.
  if (place < 0) return undefined;
  const { tb_artist, tb_changpian, tb_daoshi, tb_car } = TemplateStore.data;
  const { force } = crowd[place];
  // Runs from 0 to 23 and starts again at place 24. Grade 13 gives level 14, the record numbers
  // 13, 13, 6, 3, 1 and 0, four artists, one tutor and one car. Even grade 23 stays within the
  // limits of a player's card, with six artists, two tutors and two cars.
  const grade = place % 24;
  // Takes every seventh row from the place on and starts over at the end: place 10 in a table of 8
  // rows gives the rows 2, 1 and 0. A table whose length is a multiple of 7 repeats itself early,
  // one of 14 rows after two steps.
  const some = <T>(rows: readonly T[], count: number): T[] =>
    Array.from({ length: count }, (_, i) => rows[(place + 7 * i) % rows.length]);
  const [record] = some(tb_changpian, 1);
  // The entry of the crowd is spread first, so the fields below win wherever both have the same
  // name.
  return {
    ...crowd[place],
    playerId: FIRST_NUMBER + place,
    lv: 1 + grade,
    banknot_speed: force / 10,
    first_times: grade,
    record_qualitys: [grade, grade, grade >> 1, grade >> 2, grade >> 3, grade >> 4],
    music_info: { id: record.id, name: record.name, sale: 20 * force, music_star: 1 + (grade >> 3) },
    max_star: some(tb_artist.slice(1), 1 + (grade >> 2)).map(({ id, name }) => ({
      id,
      name,
      star_lv: 1 + (grade >> 3),
    })),
    max_tutor: some(tb_daoshi, grade >> 3).map(({ id, name }) => ({ id, name })),
    car_info: some(tb_car, grade >> 3).map(({ id, quality }) => ({ id, quality })),
  };
}
