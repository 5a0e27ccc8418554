/*
 * Checks that packed frames can be put back into their whole pictures, and that picture paths lead
 * to the right atlas.
 */
import { expect, test } from 'vitest';
import { atlasOf, packAtlas } from './atlas';
import { describePicture, renderPixels } from './pictures';

test('every frame of an atlas holds the pixels of its picture', () => {
  const names = ['item_1.png', 'item_2.png', 'star_3.png', 'wp_guitar.png'];
  const drawings = names.map((name) => describePicture(`ui/icon/${name}`));
  const { data, sheets } = packAtlas('res/atlas/ui/icon.atlas', 'ui/icon/', names, drawings);
  names.forEach((name, i) => {
    const picture = renderPixels(drawings[i]);
    const { frame, spriteSourceSize: offset, sourceSize } = data.frames[name];
    expect(sourceSize).toEqual({ w: picture.width, h: picture.height });
    const sheet = sheets[frame.idx];
    // Starts fully transparent, so the comparison below also fails if cutting off the border lost
    // a visible pixel.
    const unpacked = new Uint8Array(picture.data.length);
    for (let y = 0; y < frame.h; y++) {
      // Four bytes a pixel: in a sheet 100 wide, the first row of a frame at (10, 2) begins at (2
      // * 100 + 10) * 4 = 840.
      const from = ((frame.y + y) * sheet.width + frame.x) * 4;
      unpacked.set(
        sheet.data.subarray(from, from + frame.w * 4),
        ((offset.y + y) * picture.width + offset.x) * 4,
      );
    }
    expect(Buffer.compare(unpacked, picture.data), name).toBe(0);
  });
});

test('pictures find their atlas by their folder', () => {
  // The `anim_` folders also fit the general pattern for maps, so these cases hold only while the
  // narrower pattern is tried first. The last two have no atlas: one is not a PNG, the other is an
  // icon.
  const cases = {
    'ui/tongyong/x.png': 'res/atlas/ui/tongyong.atlas',
    'effect/LuZhi_JieZou/Good_pink/10000.png': 'res/atlas/effect/LuZhi_JieZou/Good_pink.atlas',
    'maps/part/desk_1.png': 'custom_atlas/maps/part.atlas',
    'maps/part/anim_star/build_xx1.png': 'custom_atlas/maps/part/anim_star.atlas',
    'maps/map_item/anim_plane3/10000.png': 'custom_atlas/maps/map_item/anim_plane3.atlas',
    'scene/avatar/worker/yg_1/10001.png': 'custom_atlas/scene/avatar/worker/yg_1.atlas',
    'ui/denglu/tu_beijing.jpg': undefined,
    'ui/icon/item_1.png': undefined,
  };
  for (const [picture, atlas] of Object.entries(cases)) expect(atlasOf(picture)?.atlas).toBe(atlas);
});
