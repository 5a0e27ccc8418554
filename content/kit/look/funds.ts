/*
 * Draws the strip of characters from which prices are set.
 */
import { type Skin, skin } from './skin';

/** Prices in yuan. */
export const priceSheet = '0123456789¥';

/**
 * Eleven characters at 32 each make it 352 wide.
 */
export const fundSkins: Record<string, Skin> = {
  'ui/yirenjijin/font_jg.png': skin(priceSheet.length * 32, 62, undefined, [
    {
      draw: 'letters',
      letters: priceSheet,
      size: 46,
      color: ['#fff6c0', '#ffb52e', '#ff6a2a'],
      edge: '#7a1f3c',
    },
  ]),
};
