/*
 * Holds three stamps for the state of an offer and a strip of large digits for its discount.
 */
import { type Skin, skin } from './skin';
import { stamp } from './wardrobe';

/** How much more an offer is worth than it costs. */
export const discountSheet = '0123456789';

/**
 * The strip's width follows the sheet: ten digits at 62 make 620.
 */
export const giftSkins: Record<string, Skin> = {
  'ui/houtailibao/tu_wkq.png': stamp('未开启', '#8d879c'),
  'ui/houtailibao/tu_wdc.png': stamp('未达成', '#8d879c'),
  'ui/tequanlibao/tu_yj.png': stamp('永久生效', '#e8860c'),
  'ui/xianshilibao/font_zk.png': skin(discountSheet.length * 62, 92, undefined, [
    {
      draw: 'letters',
      letters: discountSheet,
      size: 78,
      color: ['#fff6c0', '#ffc23a', '#ff7a2a'],
      edge: '#7a1f3c',
    },
  ]),
};
