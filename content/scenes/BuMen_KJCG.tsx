/*
 * Builds the popup that sets a department's values before and after an extension side by side,
 * with an arrow between. Each entry of sides becomes a column, and its index supplies the
 * position, the looks and the suffix of the node names.
 */
import { ArtistStars, Box, Image, Label, Popup, Stack } from '../kit';

/**
 * Order matters: index 0 is the plain left column, index 1 the highlighted right one, whose sample
 * also shows star4. Columns are 256 wide at steps of 296, so the 36 wide arrow at 258 fits the gap
 * of 40.
 */
const sides = [
  ['扩建前', '效益加成：8400/时', '部门能力：1400', '核心粉丝上限占比+13.5%'],
  ['扩建后', '效益加成：1008.8万/时', '部门能力：1800', '核心粉丝上限占比+14%'],
];

/** A department has got another star: what it was, and what it is now. */
export default (
  <Popup title="扩 建 成 功" close="beside">
    <Stack name="box_info" height={420}>
      {sides.map(([title, income, ability, effect], i) => (
        <Box at={[296 * i, 0, 256, 420]}>
          <Image skin={`ui/tongyong/${i ? 'card' : 'inset'}.png`} at={[0, 0, 256, 420]} />
          <Label look={i ? 'price' : 'soft'} text={title} align="center" at={[0, 16, 256, 44]} />
          <ArtistStars name={`view_stars${i}`} at={[43, 78]} sample={{ star4: { visible: i === 1 } }} />
          <Label
            name={`txt_xy${i}`}
            fontSize={21}
            align="center"
            wordWrap
            at={[10, 130, 236, 80]}
            sample={income}
          />
          <Label
            name={`txt_nl${i}`}
            fontSize={21}
            align="center"
            wordWrap
            at={[10, 216, 236, 80]}
            sample={ability}
          />
          <Label
            name={`txt_eff${i}`}
            look={i ? 'good' : 'dark'}
            fontSize={24}
            align="center"
            wordWrap
            at={[10, 302, 236, 100]}
            sample={effect}
          />
        </Box>
      ))}
      <Image skin="ui/tongyong/tu_you.png" at={[258, 190, 36, 36]} />
    </Stack>
  </Popup>
);
