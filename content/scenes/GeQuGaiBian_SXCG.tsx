/*
 * Celebrates the new star with a title, the record and two rows that set the old effect beside the
 * new one. The CloseArea comes first and so lies behind the rest; the large pictures and boxes
 * above it have the mouse switched off, so that a tap on them still reaches it. Index 0 is sales
 * and index 1 is the recording score on both sides of the arrow.
 */
import { type Animation, Box, CloseArea, CloseHint, Image, Label, Page, RecordIcon } from '../kit';

/**
 * At 24 frames per second the title grows past its size within 8 frames, a third of a second, and
 * settles at frame 12. The rays turn 60 degrees in 240 frames, or 10 seconds. The tracks find
 * their nodes by name, so box_title and image_rays can't be renamed alone.
 */
const enter: Animation = {
  fps: 24,
  tracks: {
    'box_title.scale': { 0: 0, 8: [1.15, 'sineOut'], 12: 1 },
    'image_rays.angle': { 0: 0, 240: 60 },
  },
};

/** A song has risen by a star. */
export default (
  <Page animations={{ ani1: enter }}>
    <CloseArea />
    <Image skin="ui/tongyong/reward.png" at={[0, 260, 720, 760]} mouseEnabled={false} />
    <Image
      name="image_rays"
      skin="ui/luzhi_xzcd/tu_jq4_3.png"
      at={[-40, 220, 800, 700]}
      middle
      mouseEnabled={false}
    />
    <Box name="box_title" at={[140, 270, 440, 110]} middle mouseEnabled={false}>
      <Image skin="ui/gequgaibian/bt_cg.png" at={[0, 0, 440, 110]} />
    </Box>
    <RecordIcon name="view_record" size={240} at={[240, 400]} />
    <Label
      name="txt_name"
      look="white"
      fontSize={36}
      align="center"
      at={[140, 650, 440, 60]}
      sample="凌晨两点"
    />
    <Box name="box_act" at={[55, 724, 610, 220]} mouseEnabled={false}>
      {[0, 1].map((i) => (
        <Box at={[0, 100 * i, 610, 92]}>
          <Label
            night={[0, 0, 610, 92]}
            name={`txt_add_old_${i}`}
            fontSize={26}
            align="center"
            wordWrap
            at={[14, 4, 262, 82]}
            sample={i ? '录制评分提升6%' : '唱片销量提升8%'}
          />
          <Image skin="ui/tongyong/tu_you.png" at={[281, 22, 48, 48]} />
          <Label
            name={`txt_add_new_${i}`}
            look="white"
            color="#98ff6f"
            fontSize={26}
            align="center"
            wordWrap
            at={[334, 4, 262, 82]}
            sample={i ? '录制评分提升9%' : '唱片销量提升12%'}
          />
        </Box>
      ))}
    </Box>
    <CloseHint />
  </Page>
);
