/*
 * Shows the outcome of a battle as two guild panels on one card, with a variant of the opening
 * animation for winning and one for losing. Both share the same entrance, and winning also turns
 * the rays behind the card by 60 degrees over 120 frames, or 4 seconds.
 */
import { Box, CloseArea, CloseHint, Image, Label, Page, View } from '../kit';

/**
 * Track keys begin with a node's name, so renaming box_result means changing them too. At 30
 * frames a second the card overshoots to 1.06 at a third of a second and settles at frame 14.
 * ani_win has to spread these tracks again, since its own tracks object replaces the whole one.
 */
const appear = {
  fps: 30,
  tracks: {
    'box_result.scale': { 0: 0.3, 10: [1.06, 'sineOut'], 14: 1 },
    'box_result.alpha': { 0: 0, 6: 1 },
  },
} as const;

/**
 * Both sides use the same child names, so reach them through view_my or view_target.
 */
const Side = ({ name, x, text }: { name: string; x: number; text: string }) => (
  <View name={name} at={[x, 70, 250, 300]}>
    <Label look="soft" text={text} align="center" at={[0, 0, 250, 40]} />
    <Image name="image_logo" skin="ui/groupIcon/jt_logo1.png" at={[50, 44, 150, 150]} />
    <Label
      name="label_name"
      look="heading"
      fontSize={30}
      align="center"
      at={[0, 200, 250, 48]}
      sample="星河商会"
    />
    <Label name="label_force" look="price" align="center" at={[0, 250, 250, 44]} sample="128.6万" />
  </View>
);

/** Which of two guilds has won. */
export default (
  <Page
    animations={{
      ani_win: {
        ...appear,
        tracks: { ...appear.tracks, 'image_guang.angle': { 0: 0, 120: 60 } },
      },
      ani_lose: appear,
    }}
  >
    <CloseArea />
    <Image name="image_guang" skin="ui/tongyong/rays.png" at={[-40, 140, 800, 800]} middle />
    <Box name="box_result" at={[0, 0, 720, 1280]} middle mouseThrough>
      <Image skin="ui/tongyong/window.png" at={[30, 400, 660, 400]} />
      <Image skin="ui/shengji/tu_di0.png" at={[80, 310, 560, 150]} />
      <Image name="image_title" skin="ui/jiesuan/tu_sl.png" at={[170, 288, 380, 150]} />
      <Box at={[30, 400, 660, 400]} mouseThrough>
        <Side name="view_my" x={30} text="我方商会" />
        <Side name="view_target" x={380} text="对方商会" />
        <Image skin="ui/zhandou/tu_vs.png" at={[270, 150, 120, 96]} />
      </Box>
    </Box>
    <CloseHint />
  </Page>
);
