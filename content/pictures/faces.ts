/*
 * Maps the number in a chat face's path to a named icon in an ordered list, so moving an entry
 * changes which face a number shows.
 */
import type { Recipe } from './recipe';
import { icon } from './svg';

/** The faces of the chat, in the order of "tb_expression". */
export const faces = [
  'grinning-face-with-smiling-eyes',
  'rolling-on-the-floor-laughing',
  'smiling-face-with-heart-eyes',
  'star-struck',
  'face-blowing-a-kiss',
  'winking-face-with-tongue',
  'smiling-face-with-sunglasses',
  'thinking-face',
  'smirking-face',
  'face-with-rolling-eyes',
  'flushed-face',
  'pleading-face',
  'crying-face',
  'loudly-crying-face',
  'angry-face',
  'face-with-symbols-on-mouth',
  'exploding-head',
  'partying-face',
  'sleeping-face',
  'drooling-face',
  'nerd-face',
  'shushing-face',
  'money-mouth-face',
  'hugging-face',
  'clown-face',
  'ghost',
  'thumbs-up',
  'clapping-hands',
  'folded-hands',
  'red-heart',
  'party-popper',
  'rose',
] as const;

export const faceRecipes: Recipe[] = [
  {
    pattern: /^ui\/face\/face_(\d+)\.png$/,
    size: [48, 48],
    // The remainder wraps numbers beyond the list: with 32 faces, face_33 takes index 1, the same
    // as face_1. At 48 by 48 the icon is about 46 wide.
    draw: ({ match, width, height }) =>
      icon(faces[Number(match[1]) % faces.length], width / 2, height / 2, Math.min(width, height) * 0.96),
  },
];
