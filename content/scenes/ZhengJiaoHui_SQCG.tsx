/*
 * Presents a passed step as a seal stamped onto turning rays, with a ribbon, a text and the
 * rewards below. Seal and rays share the centre (360, 470), so both must move together.
 */
import { Box, CloseHint, Image, Label, Page } from '../kit';
import { Rewards } from '../kit/listing';
import { CloseArea } from '../kit/windows';

/**
 * The seal starts at 2.4 times its size and speeds up until it lands at frame 12 (0.4 s), then
 * bounces to 1.1 and rests at 1 on frame 20. The rays turn 10 degrees in the same time.
 */
const enter = {
  fps: 30,
  tracks: {
    'image_seal.scale': { 0: 2.4, 12: [1, 'cubicIn'], 16: 1.1, 20: 1 },
    'image_rays.angle': { 0: 0, 20: 10 },
  },
} as const;

/** A step towards the stock exchange is done. */
export default (
  <Page background="ui/zhengjiaohui/bg_gong.jpg" animations={{ ani1: enter }}>
    <CloseArea />
    <Image name="image_rays" skin="ui/tongyong/rays.png" at={[40, 150, 640, 640]} middle />
    <Image name="image_seal" skin="ui/zhengjiaohui/tu_yz.png" at={[230, 340, 260, 260]} middle />
    <Image skin="ui/tongyong/ribbon.png" at={[110, 600, 500, 104]} />
    <Label look="title" text="认 证 通 过" align="center" at={[160, 608, 400, 68]} />
    <Box at={[40, 720, 640, 330]}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 640, 330]} />
      <Label
        name="label_tip"
        fontSize={28}
        align="center"
        wordWrap
        at={[36, 24, 568, 100]}
        sample="会员认证通过！从今天起，证交所为您留了一个座位。"
      />
      <Rewards at={[94, 170]} size={100} gap={18} />
    </Box>
    <CloseHint />
  </Page>
);
