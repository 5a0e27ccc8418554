import { Image, View } from './boxes';
import type { PropertiesOf } from './controls';
import { Label } from './texts';

// What the pages of collections have in common.

const SIDE = 110;

export const Collection = ({
  name = 'view_cp',
  size = SIDE,
  ...props
}: PropertiesOf<'View'> & { size?: number }) => (
  <View name={name} view="kit.CollectionUI" scale={size / SIDE} {...props} />
);

/** An attribute with its picture; `tail` tells several on a page apart. */
export const Value = ({
  tail = '',
  at: [x, y],
  look = 'good',
  width = 150,
  sample = '+1250',
}: {
  tail?: string;
  at: readonly [x: number, y: number];
  look?: 'good' | 'price';
  width?: number;
  sample?: string;
}) => [
  <Image name={`image_attr${tail}`} skin="ui/tongyong/item_3.png" at={[x, y, 40, 40]} />,
  <Label
    name={`txt_attr${tail}`}
    look={look}
    fontSize={28}
    at={[x + 46, y - 2, width, 44]}
    sample={sample}
  />,
];

/** Collections for the rows of lists. */
export const collectionSamples = [34, 9, 26, 13, 31, 21, 7].map((id, i) => ({
  view_cp: {
    image_icon: `ui/icon/cangpin_${id}.png`,
    image_quality: `ui/tongyong/pzk_yr${[6, 5, 5, 4, 3, 4, 3][i]}.png`,
    label_lv: `${30 - 4 * i}`,
  },
}));
