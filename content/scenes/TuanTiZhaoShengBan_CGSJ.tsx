/*
 * Announces a group's founding or rise over turning rays and a party picture. Two result boxes
 * fill the same rectangle: box_up compares old and new level, while box_create, hidden at first,
 * greets a new group. Showing one therefore means hiding the other, or their texts overlap.
 */
import { Box, CloseArea, CloseHint, Image, Label, Page } from '../kit';

const folder = 'ui/tuantizhaoshengban';
/**
 * One full turn takes 600 frames at 30 fps, so 20 seconds; 360 looks the same as 0, which leaves
 * no jump if it repeats. The track finds its picture by the name img_rays.
 */
const appear = {
  auto: true,
  fps: 30,
  tracks: { 'img_rays.angle': { 0: 0, 600: 360 } },
} as const;

/**
 * The name becomes part of both label names, so "old" gives label_old_lv and label_old_attr. At x
 * 28 and 374 the two columns end at 318 and 664, leaving room for the arrow at 322 to 370.
 */
const Side = ({ name, x, look }: { name: string; x: number; look: 'price' | 'good' }) => (
  <Box at={[x, 70, 290, 130]}>
    <Label
      name={`label_${name}_lv`}
      look={look}
      fontSize={44}
      align="center"
      at={[0, 0, 290, 64]}
      sample="Lv.4"
    />
    <Label
      name={`label_${name}_attr`}
      look={look}
      fontSize={24}
      align="center"
      at={[0, 70, 290, 44]}
      sample="录制羁绊加成: +12.50%"
    />
  </Box>
);

/** A group has been founded, or has risen. */
export default (
  <Page animations={{ appear }}>
    <CloseArea />
    <Image name="img_rays" skin="ui/tongyong/rays.png" at={[10, 120, 700, 700]} middle alpha={0.7} />
    <Image skin={`${folder}/tu_party.png`} at={[60, 236, 600, 400]} />
    <Box name="box_up" at={[14, 600, 692, 240]}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 692, 240]} />
      <Side name="old" x={28} look="price" />
      <Image skin="ui/tongyong/tu_you.png" at={[322, 106, 48, 48]} />
      <Side name="new" x={374} look="good" />
      <Image name="image_title" skin={`${folder}/tu_cgsj.png`} at={[156, -54, 380, 112]} />
    </Box>
    <Box name="box_create" at={[14, 600, 692, 240]} visible={false}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 692, 240]} />
      <Label look="heading" align="center" text="今晚，又一支乐队诞生了！" at={[40, 74, 612, 56]} />
      <Label
        name="label_desc"
        look="good"
        fontSize={30}
        align="center"
        at={[40, 138, 612, 56]}
        sample="录制羁绊加成： +5.00%"
      />
      <Image name="image_title1" skin={`${folder}/tu_cjcg.png`} at={[156, -54, 380, 112]} />
    </Box>
    <CloseHint />
  </Page>
);
