/** Pieces of equipment for lists, as their rows show them. */
export const gearSamples = (
  [
    [6, 7, '传世音箱', '+812'],
    [5, 6, '天籁音箱', '+540'],
    [4, 5, '星光音箱', '+236'],
    [3, 4, '怀旧音箱', '+98'],
    [1, 2, '练习音箱', '+15'],
  ] as const
).map(([picture, quality, name, txt_attr], i) => ({
  img_item: `ui/icon/zb_${picture}.png`,
  image_quality: `ui/tongyong/pzk_yr${quality}.png`,
  txt_name: `Lv.${30 - 6 * i} ${name}`,
  txt_attr,
  txt_user: i === 0 ? '洛依依正在使用' : '',
}));
