/*
 * Gives tests a game in which a company has certain tutors. openTutors opens the feature with a
 * client data manager that lives in memory, and passes the tutors to engage, which writes them
 * into the player data inside one tell. The engage that it returns repeats this later, so a test
 * can change a tutor while a page is open.
 */
import { EventDispatcher } from '../../engine';
import type { Tell } from '../../testing/connect';
import { openFeature } from '../../testing/openFeature';
import { pages as popups } from '../../ui/popups/pages';
import type { PageTable } from '../../ui/registry/PageClass';
import { pages } from './pages';

/** How a test describes a tutor; he has level, study and star 1 where it says nothing. */
export interface TestTutor {
  lv?: number;
  szLv?: number;
  stars?: number;
  exp?: number;
  force?: number;
  debris?: number;
  artist?: number;
  name?: string;
}

export function engage(tell: Tell, tutors: Readonly<Record<number, TestTutor>>): void {
  tell(({ tutors: data, stars }) => {
    for (const [id, tutor] of Object.entries(tutors)) {
      // Ids count from 1 and places from 0: tutor 3 is written at place 2.
      const place = +id - 1;
      data.SetTutorId(place, +id);
      data.SetTutorName(place, tutor.name ?? `导师${id}`);
      data.SetTutorLv(place, tutor.lv ?? 1);
      data.SetTutorStudyLevel(place, tutor.szLv ?? 1);
      data.SetTutorStarLv(place, tutor.stars ?? 1);
      data.SetTutorExp(place, tutor.exp ?? 0);
      data.SetTutorForce(place, tutor.force ?? 100);
      data.SetTutorDebris(place, tutor.debris ?? 0);
      data.SetTutorSupportStarId(place, tutor.artist ?? 0);
      // The link has two sides, and the artist's own place is also his id less 1.
      if (tutor.artist) stars.SetStarAsstTutor(tutor.artist - 1, +id);
    }
  });
}

/** The pages of tutors for a company that has these. */
export async function openTutors(tutors: Readonly<Record<number, TestTutor>>, others: PageTable = {}) {
  const marks = new Map<number, number>();
  const clientDataRemoteMgr = Object.assign(new EventDispatcher(), {
    // True hides the mark for new tutors in the gallery, and spares closing it a call to
    // setNewTutorState.
    getNewTutorState: () => true,
    getNewFragmentState: () => true,
    getIntFieldData: (slot: number) => marks.get(slot) ?? 0,
    setIntFieldData: (slot: number, value: number) => void marks.set(slot, value),
  });
  const game = await openFeature(pages, { clientDataRemoteMgr }, { ...popups, ...others });
  engage(game.tell, tutors);
  return {
    ...game,
    marks,
    engage: (more: Readonly<Record<number, TestTutor>>) => engage(game.tell, more),
  };
}
