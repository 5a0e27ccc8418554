/*
 * Draws the pieces of the line-up challenge: blocks to clear, the two shares of the audience, a
 * countdown and the bands that tell how far a stage is. Helpers fix the size and take a tone, so
 * pictures of one kind differ only in colour and content. In a block the pale panel is 56 by 56
 * with radius 28, a circle from 13 to 69; its middle is 41, and the picture's dy of -7 moves it
 * from 48 to exactly there.
 */
import { type ToneName, tones } from '../palette';
import { numbered, type Skin, skin } from './skin';

/** A block of the row that the player clears, in the colour of its attribute. */
const block = (picture: string, tone: ToneName): Skin =>
  skin(84, 96, undefined, [
    { draw: 'shadow', inset: [14, 4, 0, 4], opacity: 0.5, blur: 3, radius: 20 },
    { draw: 'plate', tone, radius: 20, lip: 10, inset: [1, 1, 5, 1] },
    { draw: 'shape', fill: '#ffffff', radius: 28, inset: [13, 14, 27, 14], alpha: 0.45 },
    { draw: 'picture', picture, size: 0.66, dy: -7, rim: '#ffffff' },
  ]);

/** The part of the audience that is for one side. */
const share = (tone: ToneName): Skin =>
  skin(80, 56, '16,20,20,20', [
    { draw: 'plate', tone, radius: 16, lip: 6, inset: [0, 0, 0, 0] },
    { draw: 'shape', fill: ['#ffffff/.55', '#ffffff/0'], radius: 10, inset: [5, 8, 30, 8] },
  ]);

/**
 * Used directly as a map callback, so it has to keep a single parameter. The light comes first and
 * shines from behind the digit.
 */
const count = (text: string): Skin =>
  skin(240, 240, undefined, [
    { draw: 'light', color: '#ffd65a' },
    {
      draw: 'text',
      text,
      size: 170,
      color: ['#ffffff', '#ffe16a', '#ff7a3a'],
      edge: '#7a1c4e',
    },
  ]);

/**
 * The words are outlined in the edge colour of the plate's own tone, so a new band needs only a
 * text and a tone to match.
 */
const band = (text: string, tone: ToneName): Skin =>
  skin(150, 46, undefined, [
    { draw: 'plate', tone, radius: 20, lip: 5, inset: [1, 1, 1, 1] },
    { draw: 'text', text, size: 26, dy: -2, edge: tones[tone].edge },
  ]);

/** The challenges of a line-up. */
export const avenueSkins: Record<string, Skin> = {
  ...numbered('ui/xingguangdadao_tz/tu_sx{0}.png', [
    block('musical-score', 'green'),
    block('ballet-shoes', 'pink'),
    block('studio-microphone', 'blue'),
    block('fountain-pen', 'amber'),
    block('sparkling-heart', 'violet'),
  ]),
  // Joins two blocks of the same kind.
  'ui/xingguangdadao_tz/tu_lian.png': skin(34, 40, undefined, [
    {
      draw: 'shape',
      fill: ['#ffffff', '#ffe27a'],
      stroke: '#b8700c',
      width: 3,
      radius: 10,
      inset: [8, 1, 8, 1],
    },
  ]),
  'ui/xingguangdadao_tz/tu_zhi1.png': share('pink'),
  'ui/xingguangdadao_tz/tu_zhi2.png': share('blue'),
  ...numbered('ui/xingguangdadao_tz/tu_ds{0}.png', ['1', '2', '3'].map(count)),
  'ui/xingguangdadao/tu_tg.png': band('已通关', 'green'),
  'ui/xingguangdadao/tu_dq.png': band('挑战中', 'orange'),
  'ui/xingguangdadao/tu_bfd.png': band('本次分段', 'green'),
  'ui/xingguangdadao/tu_wtz.png': band('尚未挑战', 'gray'),
  'ui/xingguangdadao/tu_jl.png': band('新奖励！', 'red'),
  'ui/xingguangdadao/tu_wc.png': skin(280, 110, undefined, [
    { draw: 'plate', tone: 'green', radius: 40, lip: 8, inset: [2, 2, 2, 2] },
    { draw: 'text', text: '今日已完成', size: 42, dy: -4, edge: tones.green.edge },
  ]),
};
