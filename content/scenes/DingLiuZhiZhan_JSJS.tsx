/*
 * Lays out the result of a knock-out match, with the winner's name as a heading over the cards of
 * both companies. Each card is told only its number, which chooses its sample data, its column and
 * the endings of its node names.
 */
import { Box, CloseArea, CloseHint, Image, Label, Page } from '../kit';

/**
 * The first entry has the state sl and is also the company named in the sample heading, so the two
 * samples should be changed together.
 */
const sides = [
  ['星河唱片', 'head_3', 'sl'],
  ['橙子娱乐', 'head_5', 'sb'],
] as const;

/**
 * Only 0 and 1 are possible: another number finds no entry, and taking it apart on the next line
 * throws. The type number does not prevent this.
 */
const Side = ({ i }: { i: number }) => {
  const [name, head, state] = sides[i];
  // The columns start at 56 + 310 * 0 = 56 and 56 + 310 * 1 = 366, which leaves 12 between the
  // cards. The state picture comes after the portrait because it overlaps the frame.
  return (
    <Box at={[56 + 310 * i, 520, 298, 300]} mouseThrough>
      <Image name={`image_bg${i}`} skin="ui/tongyong/card.png" at={[0, 0, 298, 300]} />
      <Image skin="ui/tongyong/head.png" at={[74, 22, 150, 150]} />
      <Image name={`image_head${i}`} skin={`ui/q_head/${head}.jpg`} at={[87, 34, 124, 124]} />
      <Image name={`image_state${i}`} skin={`ui/dingliuzhizhan/tu_${state}.png`} at={[190, 4, 104, 60]} />
      <Label name={`txt_name${i}`} fontSize={30} align="center" at={[10, 180, 278, 48]} sample={name} />
      <Label look="soft" text="阵容能力" align="center" at={[10, 226, 278, 32]} />
      <Label name={`txt_force${i}`} look="price" align="center" at={[10, 254, 278, 38]} sample="28.5万" />
    </Box>
  );
};

/** Who has won a match of the knock-out. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[-40, 200, 800, 800]} mouseEnabled={false} />
    <Box at={[0, 0, 720, 1280]} mouseThrough>
      <Image skin="ui/tongyong/window.png" at={[30, 450, 660, 400]} />
      <Image skin="ui/shengji/tu_di0.png" at={[60, 374, 600, 150]} />
      <Label
        name="txt_title"
        look="title"
        fontSize={40}
        align="center"
        at={[130, 396, 460, 70]}
        sample="恭喜星河唱片胜出"
      />
      <Side i={0} />
      <Side i={1} />
      <Image skin="ui/laobanshi/tu_vs.png" at={[316, 600, 88, 88]} />
    </Box>
    <CloseHint />
  </Page>
);
