/*
 * Shows duplicate records being turned into items: up to three records above, an arrow, and two
 * item counts below. All of it sits in box_show and springs in together, while the rays behind
 * turn separately. Records step by 176, with a 160 wide icon inset by 8 so that it is centred over
 * its name. The two items step by 286, and the second ends at 428, the full width of box_items.
 */
import { type Animation, Box, CloseArea, CloseHint, Image, Label, Page, RecordIcon } from '../kit';

/**
 * The keys are frames at 24 per second: the box reaches 1.1 at frame 8 and rests at 1 by frame 12,
 * half a second in, while the rays take four seconds for 45 degrees. Tracks find their targets by
 * name, so renaming box_show or image_rays in the layout has to be matched here.
 */
const enter: Animation = {
  fps: 24,
  tracks: {
    'box_show.scale': { 0: 0, 8: [1.1, 'sineOut'], 12: 1 },
    'image_rays.angle': { 0: 0, 96: 45 },
  },
};

/** Records that the company has already turn into something else. */
export default (
  <Page animations={{ ani1: enter }}>
    <CloseArea />
    <Image skin="ui/tongyong/reward.png" at={[0, 300, 720, 640]} />
    <Image name="image_rays" skin="ui/luzhi_xzcd/tu_jq4_2.png" at={[-40, 260, 800, 700]} middle />
    <Box name="box_show" at={[0, 340, 720, 560]} middle>
      <Label look="title" text="重复唱片转化" align="center" at={[0, 0, 720, 80]} />
      <Box name="box_stand" at={[96, 126, 528, 250]}>
        <Box name="box_records" at={[0, 0, 528, 250]}>
          {[0, 1, 2].map((i) => [
            <RecordIcon name={`view_record${i}`} size={160} at={[8 + 176 * i, 0]} />,
            <Label
              name={`label_name${i}`}
              look="white"
              fontSize={24}
              align="center"
              at={[176 * i, 176, 176, 44]}
              sample="霓虹心跳"
            />,
          ])}
        </Box>
      </Box>
      <Image skin="ui/tongyong/tu_xia.png" at={[336, 390, 48, 48]} />
      <Box name="box_items" at={[146, 450, 428, 84]}>
        {[0, 1].map((i) => (
          <Box name={`box_item_${i}`} at={[286 * i, 0, 142, 80]}>
            <Image name={`image_icon_${i}`} skin="ui/icon/item_27.png" at={[0, 4, 72, 72]} />
            <Label name={`txt_count_${i}`} look="white" fontSize={32} at={[78, 14, 80, 52]} sample="X8" />
          </Box>
        ))}
      </Box>
    </Box>
    <CloseHint />
  </Page>
);
