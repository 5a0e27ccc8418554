/*
 * Holds the colours and choices for the surroundings of the map, one set per theme name of the
 * layout. It is plain data with no drawing of its own: code that has a layout looks up its theme
 * in `themes` and reads the fields. The lists differ in length, four trees and flowers but five
 * walls, so a reader has to go by the length of the list.
 */
import type { Layout } from '../../map/layout';
import type { Light } from './city';
import type { TreeKind } from './plants';

/** How the surroundings of a company look. */
export interface Theme {
  /**
   * Set only by `night`; the others spell out false because the field is not optional.
   */
  isNight: boolean;
  /** Stones of the paths, and their edges. */
  path: string;
  /**
   * Lighter than `path` in all four themes, which keeps the edge visible.
   */
  curb: string;
  lawn: string;
  /**
   * An entry may stand twice, as the pink round tree of `spring` does, so the pairs are not
   * unique.
   */
  trees: readonly (readonly [kind: TreeKind, color: string])[];
  flowers: readonly string[];
  /** Houses, or towers. */
  city: 'houses' | 'towers';
  walls: readonly string[];
  light: Light;
  street: string;
  /** What lies behind the street. */
  beyond: 'gardens' | 'sea' | 'river';
  /**
   * The deeper colour comes first, the lighter one second. Needed even where `beyond` is
   * 'gardens'.
   */
  water: readonly [string, string];
}

const day: Light = { lit: '#e4f6ff', dark: '#a8cde8', share: 0.6 };

/**
 * Keyed by the theme names of the layout, so a new name there does not compile until it has an
 * entry here. Colours are written as # and six digits, the form that `tone` in solid.ts cuts up by
 * position.
 */
export const themes: Record<Layout['theme'], Theme> = {
  spring: {
    isNight: false,
    path: '#f1e2c6',
    curb: '#fbf3e0',
    lawn: '#a5de86',
    trees: [
      ['round', '#74c75e'],
      ['round', '#ffa6c9'],
      ['round', '#ffa6c9'],
      ['tall', '#5fb872'],
    ],
    flowers: ['#ff8fb8', '#ffffff', '#ffd34f', '#c39bff'],
    city: 'houses',
    walls: ['#ffe3c8', '#fff0c4', '#ffd8dc', '#dcefff', '#e9ddff'],
    light: day,
    street: '#9aa0bd',
    beyond: 'gardens',
    water: ['#5cc4f0', '#a6e8fc'],
  },
  seaside: {
    isNight: false,
    path: '#f7ead0',
    curb: '#ffffff',
    lawn: '#93dd9c',
    trees: [
      ['palm', '#58bf6a'],
      ['palm', '#4fb884'],
      ['round', '#6fca6a'],
      ['bush', '#ff9fb8'],
    ],
    flowers: ['#ff7a7a', '#ffffff', '#ffb84a', '#ff9fd0'],
    city: 'towers',
    walls: ['#ffffff', '#d8f0ff', '#ffe0d0', '#c8f0e8', '#fff0c0'],
    light: { lit: '#d4f2ff', dark: '#8cc8ea', share: 0.6 },
    street: '#a8aec6',
    beyond: 'sea',
    water: ['#2fb4dc', '#8ff0ea'],
  },
  autumn: {
    isNight: false,
    path: '#e9c9a4',
    curb: '#f8e6cc',
    lawn: '#d2d06e',
    trees: [
      ['round', '#ff9c3c'],
      ['round', '#f2683c'],
      ['tall', '#ffc23c'],
      ['pine', '#5aa06a'],
    ],
    flowers: ['#ff7a4a', '#ffd34f', '#fff3d0', '#d86a9c'],
    city: 'towers',
    walls: ['#f6c9a0', '#f0d8b8', '#e8b0a0', '#d8c4e8', '#ffe0a8'],
    light: { lit: '#fff0c0', dark: '#a08cc0', share: 0.6 },
    street: '#94909c',
    beyond: 'river',
    water: ['#4fa8cc', '#a8e0ec'],
  },
  night: {
    isNight: true,
    path: '#8a80c4',
    curb: '#b0a6e8',
    lawn: '#4c8a94',
    trees: [
      ['round', '#4fa894'],
      ['tall', '#5f7fd0'],
      ['round', '#b47ae0'],
      ['round', '#e07ab8'],
    ],
    flowers: ['#ff9fe0', '#ffe27a', '#9fe8ff', '#ffffff'],
    city: 'towers',
    walls: ['#6a5cc0', '#5a6cc8', '#8a5cb8', '#4f80b8', '#a05ca8'],
    light: { lit: '#ffe89a', dark: '#4a4490', share: 0.72 },
    street: '#5c5690',
    beyond: 'river',
    water: ['#3a4fb0', '#8a7af0'],
  },
};
