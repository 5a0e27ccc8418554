/*
 * Draws the recurring pieces of a tutor's page as named controls. Pieces that take `at` return a
 * list without a box and add their own offsets to that point. The others return one element and
 * hand the remaining props on to it, after the defaults, so that a page can override size or
 * visibility. In `Attributes` one index picks sign, caption and place, and numbers the control
 * names.
 */
import { Box, Image, View } from './boxes';
import type { PropertiesOf } from './controls';
import { ArtistStars } from './game';
import { Label } from './texts';

// What the pages of tutors have in common.

const types = [0, 1, 2, 3, 4];
/**
 * Picture number for each attribute index. It differs from the index: `image_attr0` shows
 * `item_3.png`. An entry belongs to the caption at the same position in `names`, so both lists
 * must be reordered together.
 */
const signs = [3, 2, 4, 1, 5];
/**
 * These captions are drawn in any case; `named` only gives their labels control names,
 * `txt_attr_name0` to `txt_attr_name4`.
 */
const names = ['声线', '舞蹈', '创作', '音准', '魅力'];

/** The five attributes beside each other, 664 wide, with what each will gain. */
export const Attributes = ({ named, ...props }: PropertiesOf<'Box'> & { named?: boolean }) => (
  <Box width={664} height={122} {...props}>
    {types.map((i) => {
      // Cells are 128 wide with a gap of 6, so the last one begins at 536 and ends at 664, the
      // width of the box.
      const x = 134 * i;
      // The controls of a cell lie directly in the outer box, not in one of their own. Each
      // therefore adds `x` itself and needs the index in its name.
      return [
        <Image skin="ui/tongyong/inset.png" at={[x, 0, 128, 122]} />,
        <Image name={`image_attr${i}`} skin={`ui/tongyong/item_${signs[i]}.png`} at={[x + 14, 8, 36, 36]} />,
        <Label
          name={named ? `txt_attr_name${i}` : undefined}
          look="soft"
          text={names[i]}
          at={[x + 54, 6, 66, 40]}
        />,
        <Label
          name={`txt_attr${i}`}
          look="price"
          fontSize={26}
          align="center"
          at={[x + 4, 44, 120, 38]}
          sample="3250"
        />,
        <Label
          name={`txt_add${i}`}
          look="good"
          fontSize={24}
          align="center"
          at={[x + 4, 78, 120, 36]}
          sample="+75"
        />,
      ];
    })}
  </Box>
);

/** The skills of a tutor, and over them what one of them does at its levels. */
export const Skills = ({ at: [x, y] }: { at: readonly [x: number, y: number] }) => [
  <View name="view_skill" view="kit.SkillListUI" at={[x, y]} />,
  <View name="view_skill_info" view="kit.SkillDetailUI" at={[x + 46, y - 290]} sample={{ visible: false }} />,
];

/** Portrait in its frame. */
export const Portrait = ({ size = 210, at: [x, y] }: { size?: number; at: readonly [number, number] }) => [
  <Image skin="ui/tongyong/head.png" at={[x, y, size, size]} />,
  <Image name="image_tutor" skin="ui/icon/daoshi_7.png" at={[x + 10, y + 10, size - 20, size - 20]} />,
  <Image name="image_quality" skin="ui/tongyong/pzk_yr6.png" at={[x, y, size, size]} />,
];

/** Two genres beside each other. */
export const Genres = ({ at: [x, y] }: { at: readonly [number, number] }) =>
  [0, 1].map((i) => (
    <Image name={`image_genre${i}`} skin={`ui/tongyong/tu_bq${i + 1}.png`} at={[x + 96 * i, y, 84, 44]} />
  ));

export const Stars = ({ name = 'view_stars', ...props }: PropertiesOf<'View'>) => (
  <ArtistStars name={name} {...props} />
);

/** Stands where a list has nothing to show. */
export const Empty = ({ link, ...props }: PropertiesOf<'View'> & { link?: boolean }) => (
  <View name="view_empty" width={500} height={300} visible={false} {...props}>
    <Image skin="ui/icon/wp_graduation-cap.png" at={[170, 0, 160, 160]} />
    <Box name="box_words" at={[0, 164, 500, 130]}>
      <Label
        glass={[60, 0, 380, link ? 120 : 60]}
        name="label_tips1"
        fontSize={30}
        align="center"
        at={[60, 4, 380, 48]}
      />
      {link && (
        <Label
          name="label_tips2"
          look="white"
          color="#ffe27a"
          fontSize={28}
          underline
          align="center"
          at={[60, 46, 380, 72]}
        />
      )}
    </Box>
  </View>
);
