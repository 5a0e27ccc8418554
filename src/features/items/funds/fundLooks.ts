import type { EffectData } from '../../../core/assets/EffectTable';
import { FundType, type Grade } from './starFunds';

const { STAFF, ARTIST, TUTOR, CAR } = FundType;

/** A light of the panel: where it lies, and below which children. */
interface Light {
  readonly source: string;
  readonly x: number;
  readonly y: number;
  /** The place among the children; without it the light lies below the topmost one. */
  readonly place?: number;
  readonly scale?: number;
  readonly isMirrored?: boolean;
  readonly isAdded?: boolean;
}

interface FundLook {
  /** The number of its pictures. */
  readonly picture: number;
  /** The box for what it is about, and the number of the boxes for the heads. */
  readonly stage: 'img_star' | 'img_car' | 'img_yg' | 'img_ds';
  readonly heads: 1 | 2 | 4;
  readonly change: string;
  readonly lights: readonly Light[];
}

/** What sets the kinds of star funds apart. */
export const fundLooks: Readonly<Record<number, FundLook>> = {
  [STAFF]: {
    picture: 3,
    stage: 'img_yg',
    heads: 1,
    change: '更换员工',
    lights: [
      { source: 'yyjj_yg_bj1', x: 0, y: 27, place: 1 },
      { source: 'yyjj_yg_bj2', x: 54, y: 545, place: 1, isAdded: true },
      { source: 'yyjj_yg_bj3', x: 0, y: 0, place: 1 },
      { source: 'yyjj_yg_bj4', x: 197, y: 0, place: 1 },
    ],
  },
  [ARTIST]: {
    picture: 1,
    stage: 'img_star',
    heads: 2,
    change: '更换艺人',
    lights: [{ source: 'yrjj_beijing', x: 0, y: 74, place: 1 }],
  },
  [TUTOR]: {
    picture: 2,
    stage: 'img_ds',
    heads: 2,
    change: '更换导师',
    lights: [
      { source: 'yrjj_ds_bj1', x: 0, y: 348, place: 1 },
      { source: 'yrjj_ds_bj2', x: 289, y: 200, place: 2 },
      { source: 'yrjj_ds_bj3', x: 41, y: 599, place: 3 },
      { source: 'yrjj_ds_bj2', x: 421, y: 200, place: 4, isMirrored: true },
    ],
  },
  [CAR]: {
    picture: 4,
    stage: 'img_car',
    heads: 4,
    change: '更换座驾',
    lights: [
      { source: 'yrjj_zj_bj1', x: 13, y: 11, scale: 1.42, isAdded: true },
      { source: 'yrjj_zj_bj2', x: 3, y: 343, place: 1, scale: 1.42 },
      { source: 'yrjj_zj_bj3', x: 89, y: 312 },
    ],
  },
};

/** Where a head stands, by its kind. */
export const headNames = {
  1: ['img_yg_ssr', 'img_yg_sp'],
  2: ['img_ssr_head', 'img_sp_head'],
  4: ['img_car_ssr', 'img_car_sp'],
} as const;

export const lightOf = (source: string): EffectData => ({
  source,
  fileName: '',
  frameCount: 12,
  interval: 12,
  start: 10000,
});

const folder = 'ui/yirenjijin/';
/** The pictures of the grades are numbered through all kinds. */
const nth = (type: number, grade: Grade) => 2 * fundLooks[type].picture + grade - 1;

export const fundPictures = {
  tab: (type: number, grade: Grade) => `${folder}btn_${nth(type, grade)}.png`,
  title: (type: number, grade: Grade) => `${folder}tu_zi${nth(type, grade)}.png`,
  ground: (type: number) => `${folder}tu_di${fundLooks[type].picture}.jpg`,
  label: (type: number) => `${folder}tu_zi0_${fundLooks[type].picture}.png`,
  caption: (name: 'ljhd' | 'ljkd' | 'jrjl') => `${folder}tu_wz_${name}.png`,
  staff: (id: number) => `${folder}tu_yg${id}.png`,
  tutor: (id: number) => `${folder}tu_ds${id}.png`,
};
