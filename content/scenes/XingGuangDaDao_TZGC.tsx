/*
 * Lays out a stage with five artists above and a panel with the energy bar and the blocks below,
 * with score, time and buff along the top. sp_eff comes last and covers the full 720 by 1280, so
 * effects appear over everything in box_fight; its mouse input is off, because otherwise it would
 * lie between the player and the blocks.
 */
import { Box, Image, Label, Page, ProgressBar, Sprite, StageLights } from '../kit';
import { Blocks } from '../kit/blocks';

/** The centre stands in front. */
const places = [
  [360, 800],
  [200, 740],
  [520, 740],
  [96, 650],
  [624, 650],
] as const;
/** Those in the back are drawn first. */
const order = [3, 4, 1, 2, 0];

/** Five artists on a stage throw points, while the player clears blocks. */
export default (
  <Page background="ui/xingguangdadao/bg_gala.jpg">
    <StageLights />
    <Box name="box_fight" at={[0, 0, 720, 1280]} mouseThrough>
      <Label night={[160, 90, 400, 130]} text="得分" align="center" at={[170, 94, 380, 40]} />
      <Label
        name="txt_score"
        look="white"
        color="#ffe27a"
        stroke={6}
        bold
        fontSize={64}
        align="center"
        at={[170, 130, 380, 84]}
        sample="12860"
      />
      <Label night={[16, 90, 132, 130]} text="剩余" align="center" at={[20, 94, 124, 40]} />
      <Label name="txt_time" look="white" fontSize={56} align="center" at={[20, 134, 124, 76]} sample="45" />
      <Image name="image_buff" skin="ui/xingguangdadao/tu_buff2.png" at={[582, 94, 120, 120]} />
      {order.map((i) => {
        // The index is that of the place, not of the drawing step, so image_ava3 is drawn first
        // and image_ava0 last, over the others. For place 0 at (360, 800) the stand spans x 270 to
        // 450, centred on the artist, and box_fire0 sits 130 higher at y 670.
        const [x, y] = places[i];
        return [
          <Box name={`box_fire${i}`} at={[x, y - 130, 1, 1]} mouseEnabled={false} />,
          <Image skin="ui/jingjichang/tu_tai2.png" at={[x - 90, y - 34, 180, 72]} />,
          <Image name={`image_ava${i}`} skin="" at={[x, y, 1, 1]} mouseEnabled={false} />,
        ];
      })}
      <Box at={[0, 876, 720, 250]} mouseThrough>
        <Image skin="ui/tongyong/night.png" at={[0, 0, 720, 240]} />
        <ProgressBar name="pro" tone="pink" value={0.6} at={[130, 14, 560, 40]} />
        <Label look="white" text="能量" align="center" at={[20, 12, 100, 44]} />
        <Label
          look="white"
          fontSize={24}
          color="#ffe27a"
          text="能量满后，全体艺人一起爆发！"
          align="center"
          at={[20, 186, 680, 40]}
        />
      </Box>
      <Blocks at={[4, 954, 712, 100]} />
      <Sprite name="sp_eff" at={[0, 0, 720, 1280]} mouseEnabled={false} />
    </Box>
  </Page>
);
