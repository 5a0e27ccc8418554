/*
 * Celebrates new records over turning rays. The three icons stand at x 26, 258 and 490, which
 * leaves 26 free at both edges, and each name is centred below its icon. box_zj_reward has the
 * same rectangle as box_record and starts hidden, so the two take turns.
 */
import { type Animation, Box, CloseArea, CloseHint, Image, Label, Page, RecordIcon } from '../kit';

/**
 * The box overshoots to 1.1 at frame 8 and settles at 1 at frame 12, half a second in. The rays
 * need 240 frames, ten seconds, for their 60 degrees.
 */
const enter: Animation = {
  fps: 24,
  tracks: {
    'box_show.scale': { 0: 0, 8: [1.1, 'sineOut'], 12: 1 },
    'image_rays.angle': { 0: 0, 240: 60 },
  },
};

/** Up to three new records. */
export default (
  <Page animations={{ ani1: enter }}>
    <CloseArea />
    <Image skin="ui/tongyong/reward.png" at={[0, 320, 720, 600]} mouseEnabled={false} />
    <Image
      name="image_rays"
      skin="ui/luzhi_xzcd/tu_jq4_3.png"
      at={[-40, 260, 800, 700]}
      middle
      mouseEnabled={false}
    />
    <Box name="box_show" at={[0, 340, 720, 560]} middle mouseThrough>
      <Image skin="ui/tujian/bt_hdqm.png" at={[140, 10]} />
      <Box name="box_record" at={[0, 160, 720, 330]} mouseThrough>
        {[0, 1, 2].map((i) => [
          <RecordIcon name={`view_record${i}`} size={204} at={[26 + 232 * i, 20]} />,
          <Label
            name={`label_name${i}`}
            look="white"
            fontSize={28}
            align="center"
            at={[16 + 232 * i, 240, 224, 50]}
            sample="霓虹心跳"
          />,
        ])}
      </Box>
      <Box name="box_zj_reward" at={[0, 160, 720, 330]} visible={false} />
      <Label
        name="label_record_tip"
        look="white"
        align="center"
        text="已放入唱片架"
        at={[110, 490, 500, 50]}
        visible={false}
      />
    </Box>
    <CloseHint />
  </Page>
);
