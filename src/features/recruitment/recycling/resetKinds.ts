import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { StarData } from '../../artists/StarData';
import type { StaffMember } from '../../staff/StaffMember';
import type { Tutor } from '../../tutors/Tutor';
import { inDiamonds, resetFee, spentOn, staffRefund } from './refunds';

export const Kind = { ARTIST: 0, TUTOR: 1, STAFF: 2 } as const;

/** Somebody who can begin anew. */
export type Candidate = StarData | Tutor | StaffMember;

/** What the player reads about each kind. */
export const texts = [
  { name: '艺人', hint: '将选中的艺人的培养进度重置并返还材料' },
  { name: '导师', hint: '将选中的导师的培养进度重置并返还材料' },
  { name: '员工', hint: '将选中的员工重置' },
] as const;

const ALL = 0;
/** Simple artists stand together. */
const SIMPLE = 2;

/** The quality behind a tab; the first tab has all. */
export const qualityOf = (kind: number, tab: number): number => {
  if (tab <= 0) return ALL;
  return (kind === Kind.ARTIST ? 8 : 7) - tab;
};

const isOf = (quality: number) => (one: { readonly quality: number }) =>
  quality === ALL || one.quality === quality;

function artistsFor(quality: number, chosen: number): StarData[] {
  const fits = (own: number) => quality === ALL || (quality <= SIMPLE ? own <= SIMPLE : own === quality);
  return app.starMgr.starList
    .filter(
      ({ starId, starTemp, starStrengCost }) =>
        starId !== chosen && starStrengCost !== '' && !!starTemp && fits(starTemp.quality),
    )
    .sort(
      highestFirst(
        ({ starLv }) => starLv,
        ({ starXing }) => starXing,
        ({ starTemp }) => starTemp!.quality,
      ),
    );
}

const tutorsFor = (quality: number): Tutor[] =>
  app.tutorMgr.tutors
    .filter(({ lv, szLv, stars }) => lv > 1 || szLv > 1 || stars > 1)
    .filter(isOf(quality))
    .sort(highestFirst((tutor) => tutor.quality));

const staffFor = (quality: number): StaffMember[] =>
  app.staffMgr
    .getStaffListRecycle()
    .filter(isOf(quality))
    .sort(highestFirst((staff) => -app.staffMgr.getStaffAbilityByIndex(staff)));

const refundOfStaff = ({ lv, star, quality }: StaffMember): number[] => staffRefund({ lv, star, quality });

/** As [item, count]; nothing if the tables have no price. */
const staffFee = ({ quality }: StaffMember): readonly number[] =>
  TemplateStore.getArtist_transferTempById(quality)?.staff_cost ?? [];

const feeOf = (quality: number): number[] => inDiamonds(resetFee(quality));

/** Whom the player can choose of a kind; of artists the one who is `chosen` is left out. */
export function candidatesFor(kind: number, quality: number, chosen: number): readonly Candidate[] {
  if (kind === Kind.ARTIST) return artistsFor(quality, chosen);
  return kind === Kind.TUTOR ? tutorsFor(quality) : staffFor(quality);
}

/** The id by which the server knows somebody, what it costs to begin anew, and what comes back if that is known here. */
export function termsOf(
  kind: number,
  person: Candidate,
): [id: number, fee: readonly number[], refund?: readonly number[]] {
  if (kind === Kind.ARTIST) {
    const star = person as StarData;
    return [star.starId, feeOf(star.starTemp!.quality), spentOn(star.starStrengCost)];
  }
  if (kind === Kind.TUTOR) return [(person as Tutor).id, feeOf((person as Tutor).quality)];
  const staff = person as StaffMember;
  return [staff.tempID, staffFee(staff), refundOfStaff(staff)];
}
