/*
 * Checks two pages through their buttons: a gallery that can be leafed through in both directions,
 * and a deed that has to be unfolded before it can be closed.
 */
import { expect, test } from 'vitest';
import { pass } from '../../testing/openUi';
import { press } from '../../testing/press';
import { PageId } from '../../ui/registry/PageId';
import { openPremises } from './openPremises';

test('the premises of all company sizes can be looked at in turn', async () => {
  const { open } = await openPremises();
  const { view } = await open(PageId.FURNITURE_LT);
  const seen = () => [view.image_lt.skin.replace(/.*_/, ''), view.btn_left.visible, view.btn_right.visible];
  expect(seen()).toEqual(['0.jpg', false, true]);
  // One press more than there are steps from picture 0 to 3, so the last must change nothing.
  for (let i = 0; i < 4; i++) press(view.btn_right);
  expect(seen()).toEqual(['3.jpg', true, false]);
  press(view.btn_left);
  expect(seen()).toEqual(['2.jpg', true, true]);
});

// Each row holds a company scale, the background picture and the text expected for it.
test.each([
  [3, 'tu_1.jpg', '公关部、商务部、其他部门'],
  [7, 'tu_2.jpg', '车位、停机坪、其他部门'],
  [14, 'tu_2.jpg', '无'],
])(
  'the deed of company scale %i can only be closed once it is unfolded',
  async (scale, picture, departments) => {
    const { open, tell, root } = await openPremises();
    tell(({ player }) => {
      player.SetCompanyScale(scale);
      player.SetName('1_100%');
    });
    const { view } = await open(PageId.FANG_CHAN_ZHENG);
    expect([view.txt_desc.text, view.image_back.skin.replace(/.*\//, ''), view.btn_close.visible]).toEqual([
      departments,
      picture,
      false,
    ]);
    press(view.btn_open);
    expect([view.box0.visible, view.box1.visible, view.btn_close.visible]).toEqual([false, true, true]);
    press(view.btn_close);
    // Gives the close time to finish before the root is asked for the page.
    pass(32);
    expect(root.general.getPage(PageId.FANG_CHAN_ZHENG)).toBeUndefined();
  },
);
