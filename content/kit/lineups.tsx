/*
 * Builds the scene nodes that show two sides before a fight. LineupCard draws a header from the
 * chosen side's entry in the sides table, then its children, then five LineupPlace nodes, handing
 * each its index. The index does three jobs in a place: it ends the node's name, sets the offset
 * from the left and picks the artist's picture. With side 'my' the header is called view_my and
 * the places view_my0 to view_my4.
 */
import { Box, Image, View } from './boxes';
import { ArtistStars } from './game';
import type { SceneChild } from './jsx-runtime';
import { Label } from './texts';

const sides = {
  enemy: { artists: [20, 9, 17, 12, 4], head: 'head_5', sex: 'nv', name: '橙子娱乐' },
  my: { artists: [15, 19, 16, 21, 8], head: 'head_3', sex: 'nan', name: '星河唱片' },
};

export type LineupSide = keyof typeof sides;

/** Who stands in a place of a side, or that somebody can be put there. */
export const LineupPlace = ({
  name,
  i,
  side = 'my',
  x = 12,
  y = 130,
}: {
  name: string;
  /**
   * Runs from 0 to 4, as a side has five artists; 5 would ask for star_undefined.png.
   */
  i: number;
  side?: LineupSide;
  /**
   * Each place is 128 wide in steps of 136, so from 12 the fifth spans 556 to 684 on a card of
   * 700.
   */
  x?: number;
  y?: number;
}) => (
  <View name={`${name}${i}`} at={[x + 136 * i, y, 128, 168]} mouseEnabled>
    <Image skin="ui/tongyong/inset.png" at={[0, 0, 128, 168]} />
    <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[28, 36, 72, 72]} sample="" />
    <Image name="image_star" skin={`ui/icon/star_${sides[side].artists[i]}.png`} at={[8, 6, 112, 112]} />
    <Image name="image_type" skin="ui/tongyong/tu_sf_1.png" at={[2, 2, 42, 42]} />
    <ArtistStars name="view_star" scale={0.7} at={[5, 126]} />
  </View>
);

/** Five artists before a fight, and who sends them. */
export const LineupCard = ({
  side,
  places = `view_${side}`,
  y,
  name,
  children,
}: {
  side: LineupSide;
  /** How its places are called, up to their number. */
  places?: string;
  y: number;
  name?: string;
  children?: SceneChild;
}) => (
  <Box name={name} at={[10, y, 700, 316]} mouseThrough>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 700, 316]} />
    <View name={`view_${side}`} at={[14, 12, 430, 110]}>
      <Image skin="ui/tongyong/head.png" at={[0, 0, 108, 108]} />
      <Image name="img_head" skin={`ui/q_head/${sides[side].head}.jpg`} at={[9, 8, 90, 90]} />
      <Image name="image_sex" skin={`ui/tongyong/tu_${sides[side].sex}.png`} at={[118, 12, 36, 36]} />
      <Label
        name="label_name"
        look="heading"
        fontSize={30}
        at={[160, 6, 270, 48]}
        sample={sides[side].name}
      />
      <Label name="label_force" look="price" at={[120, 56, 310, 44]} sample="能力:12.8万" />
    </View>
    {children}
    {[0, 1, 2, 3, 4].map((i) => (
      <LineupPlace name={places} side={side} i={i} />
    ))}
  </Box>
);
