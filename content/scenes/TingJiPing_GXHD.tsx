/*
 * Lays out a page that presents a new plane, with an animation that brings in the plane first,
 * then the title, then the text.
 */
import { Box, CloseArea, CloseHint, Image, Label, Page } from '../kit';

/**
 * Tracks address the images and the box by name, so renaming one means renaming its tracks. The
 * plane's last keys, 130 and 450, repeat its place in the page. At 30 frames a second it lands
 * after 16 frames, about half a second, while the text waits until then to fade in.
 */
const land = {
  fps: 30,
  tracks: {
    'image_plane.x': { 0: -460, 16: [130, 'backOut'] },
    'image_plane.y': { 0: 260, 16: [450, 'sineOut'] },
    'image_title.alpha': { 0: 0, 10: 0, 16: 1 },
    'image_title.scale': { 0: 1.6, 10: 1.6, 18: [1, 'backOut'] },
    'box_text.alpha': { 0: 0, 16: 0, 24: 1 },
    'img_rays.angle': { 0: 0, 60: 30 },
  },
} as const;

/** The company has a new plane. */
export default (
  <Page animations={{ ani1: land }}>
    <CloseArea />
    <Image name="img_rays" skin="ui/tongyong/rays.png" at={[40, 280, 640, 640]} middle />
    <Image name="image_title" skin="ui/tingjiping/bt_hxfj.png" at={[130, 290]} middle />
    <Image name="image_plane" skin="ui/tingjiping/tu_fj1.png" at={[130, 450, 460, 288]} />
    <Box name="box_text" at={[80, 800, 560, 130]}>
      <Label
        night={[0, 0, 560, 130]}
        name="txt_name"
        fontSize={30}
        align="center"
        at={[20, 12, 520, 50]}
        sample="恭喜老板喜提云雀号"
      />
      <Label
        name="txt_attr"
        look="white"
        color="#ffe27a"
        align="center"
        at={[20, 66, 520, 46]}
        sample="艺人全属性+10"
      />
    </Box>
    <CloseHint />
  </Page>
);
