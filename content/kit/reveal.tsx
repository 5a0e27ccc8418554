import { Box, Image, Row } from './boxes';
import { RecordIcon } from './game';
import { ContinueHint, Label } from './texts';

/** How an artist steps into the light. */
export const entrance = {
  fps: 30,
  tracks: {
    'image_icon.alpha': { 0: 0, 8: 1 },
    'image_icon.scale': { 0: 1.1, 12: [1.75, 'backOut'] },
    'img_rays.alpha': { 0: 0, 10: 0, 20: 0.9 },
    'img_rays.angle': { 0: 0, 34: 40 },
    'box_info.alpha': { 0: 0, 10: 0, 18: 1 },
    'box_info.dy': { 0: 120, 10: 120, 20: [0, 'backOut'] },
    'box_record.alpha': { 0: 0, 10: 0, 18: 1 },
    'image_first.alpha': { 0: 0, 18: 0, 21: 1 },
    'image_first.scale': { 0: 2.4, 18: 2.4, 24: [1, 'sineIn'], 27: 1.1, 30: 1 },
    'txt_next.alpha': { 0: 0, 28: 0, 34: 1 },
  },
} as const;

/** A new artist on the stage, and what there is to know about him. */
export const Reveal = () => [
  <Image name="img_rays" skin="ui/tongyong/rays.png" at={[20, 130, 680, 680]} middle />,
  <Box name="box_star" at={[0, 0, 720, 900]} />,
  <Image name="image_icon" at={[240, 310, 240, 360]} middle sample="effect/yuangong/star_4/20001.png" />,
  <Image name="image_first" skin="ui/chouka/tu_xin.png" at={[500, 230, 150, 90]} middle />,
  <Box name="box_info" at={[30, 830, 660, 330]}>
    <Image skin="ui/tongyong/window.png" at={[0, 0, 660, 330]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr3.png" at={[3, 2, 654, 322]} />
    <Label name="txt_name" look="heading" fontSize={40} at={[40, 28, 400, 58]} sample="苏糖糖" />
    <Image name="image_type" skin="ui/tongyong/tu_sf_1.png" at={[566, 26, 60, 60]} />
    <Box name="box_style" at={[34, 100, 592, 56]}>
      <Row gap={12}>
        <Image name="image_style0" skin="ui/tongyong/tu_bq5.png" width={92} height={48} />
        <Image name="image_style1" skin="ui/tongyong/tu_bq3.png" width={92} height={48} />
      </Row>
    </Box>
    <Label
      name="txt_introduce"
      valign="top"
      wordWrap
      leading={6}
      at={[34, 166, 592, 100]}
      sample="走路都踩着拍子的舞蹈社社长，最爱草莓牛奶。"
    />
    <Label name="txt_desc" look="price" fontSize={24} at={[34, 268, 592, 36]} sample="" />
  </Box>,
  <Box name="box_record" at={[60, 98, 600, 134]} visible={false}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 600, 134]} />
    <RecordIcon name="view_record" size={104} at={[18, 14]} />
    <Label name="label_record_name" look="heading" at={[140, 14, 440, 40]} sample="夏天的风" />
    <Label
      name="label_record_desc"
      look="soft"
      valign="top"
      wordWrap
      at={[140, 56, 440, 66]}
      sample="风把你的名字，吹进了我的耳朵。"
    />
  </Box>,
  <ContinueHint name="txt_next" text="点击任意处继续" />,
];
