/*
 * Builds the pieces for the group pages as a table keyed by image path. Entries carry short names,
 * and the closing map puts the shared folder and ".png" around each, so renaming an entry renames
 * its picture.
 */
import type { ToneName } from '../palette';
import { type Layer, type Skin, skin, tag } from './skin';
import { stamp } from './wardrobe';

/** A tab with words in its three states. */
const tab = (text: string): Skin => {
  // A raised label sits 3 higher, half the lip of 6, and drops to 0 when pressed, so the word
  // sinks with its plate.
  const plate = (tone: ToneName, pressed = false): Layer[] => [
    { draw: 'plate', tone, radius: 24, lip: 6, inset: [2, 2, 4, 2], pressed },
    { draw: 'text', text, size: 30, dy: pressed ? 0 : -3, edge: '#4a1a5a' },
  ];
  // The last two lists are the states: the pressed one keeps the violet, the third is raised again
  // but pink.
  return skin(144, 78, undefined, plate('violet'), plate('violet', true), plate('pink'));
};

/** Pieces of the pages of groups. */
export const groupSkins: Record<string, Skin> = Object.fromEntries(
  Object.entries({
    btn_dytt: tab('一团'),
    btn_dett: tab('二团'),
    btn_dstt: tab('三团'),
    btn_dstt2: tab('四团'),
    tu_cwcy: tag('C位成员', 'amber', 136, 42),
    tu_ptcy: tag('普通成员', 'blue', 136, 42),
    tu_tuijian: tag('推 荐', 'red', 112, 50),
    tu_yjh: stamp('已激活', '#3fa02c'),
    tu_wjh: stamp('未激活', '#8a7a9c'),
    tu_max: stamp('满 级', '#f07a12'),
    btn_gm: skin(
      72,
      72,
      undefined,
      ...[false, true, false].map((pressed): Layer[] => [
        { draw: 'plate', tone: 'orange', radius: 22, lip: 6, inset: [2, 2, 4, 2], pressed },
        { draw: 'picture', picture: 'pencil', size: 0.62, dy: pressed ? 0 : -3, rim: '#ffffff' },
      ]),
    ),
    // Around the poster of a group.
    tu_frame: skin(120, 120, '40,40,40,40', [
      { draw: 'shape', fill: 'none', stroke: '#7c2a5c', width: 11, radius: 7, inset: [6, 6, 6, 6] },
      { draw: 'shape', fill: 'none', stroke: '#ffe08f', width: 6, radius: 7, inset: [6, 6, 6, 6] },
    ]),
  }).map(([name, picture]) => [`ui/tuantizhaoshengban/${name}.png`, picture]),
);
