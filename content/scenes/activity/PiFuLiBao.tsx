/*
 * Lays out an offer: boxes for the backdrop, the stage and the figure at the left, a panel of
 * details at the right, then the gifts and the price. The name is written twice, with txt_star_di
 * 2 pixels right of and below txt_star as its dark shadow, so both need the same text. A thin line
 * across label_old_prive strikes out the old price. The button btn_get starts hidden and lies over
 * box_buy, so showing it means hiding that box.
 */
import { Box, Button, Image, ItemCell, Label, RichText, Screen } from '../../kit';

/**
 * Dark plate behind the details and behind the prices, placed before the white text that has to be
 * read on it. Both copies are children of the box they back, image_info_bg and box_buy, so they
 * move and vanish with it.
 */
const night = 'ui/tongyong/night.png';

/** An outfit that is sold for money. */
export default (
  <Screen
    title={<Image name="image_title" skin="ui/pifulibao/bt_pflb.png" />}
    background="ui/pifulibao/bg_yigui.jpg"
  >
    <Box name="image_bg" at={[0, 190, 380, 620]} mouseEnabled={false} />
    <Image skin="ui/tongyong/glow.png" at={[-60, 260, 500, 500]} alpha={0.8} />
    <Box name="image_stage" at={[14, 740, 360, 130]} mouseEnabled={false} />
    <Box name="image_ava" at={[60, 430, 270, 400]} />
    <Box name="image_info_bg" at={[374, 206, 336, 600]} mouseThrough>
      <Image skin={night} at={[0, 0, 336, 600]} />
      <Box name="box_audio" at={[18, 496, 300, 92]} mouseEnabled={false} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr7.png" at={[18, 18, 92, 92]} />
      <Image name="image_face" skin="ui/icon/star_24.png" at={[25, 25, 78, 78]} />
      <Label
        name="txt_star_di"
        look="white"
        color="#5a1c74"
        fontSize={40}
        at={[124, 34, 204, 60]}
        sample="沐晴"
      />
      <Label name="txt_star" look="white" fontSize={40} at={[122, 32, 204, 60]} sample="沐晴" />
      <Label
        name="label_skin_name"
        look="title"
        fontSize={44}
        align="center"
        at={[12, 126, 312, 72]}
        sample="银河歌姬"
      />
      <Image skin="ui/tongyong/line.png" at={[24, 212, 288, 6]} />
      <Label
        look="white"
        color="#ffe27a"
        fontSize={30}
        text="皮肤效果"
        align="center"
        at={[12, 228, 312, 50]}
      />
      {['全属性增加8%', '解锁技能：银河回响', '演唱专属唱片时，全属性加成+15%'].map((text, i) => (
        <RichText
          name={`label_effect${i}`}
          look="white"
          fontSize={26}
          valign="top"
          at={[26, 290 + 60 * i, 290, i < 2 ? 50 : 150]}
          sample={text}
        />
      ))}
    </Box>
    <Box at={[14, 880, 692, 172]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 172]} />
      <ItemCell name="view_item" size={136} at={[28, 16]} />
      <Label look="heading" fontSize={30} text="同时赠送" at={[196, 14, 200, 44]} />
      {[0, 1, 2].map((i) => (
        <ItemCell name={`view_item${i}`} size={92} at={[196 + 112 * i, 62]} />
      ))}
    </Box>
    <Box name="box_buy" at={[0, 1070, 720, 180]}>
      <Image skin={night} at={[40, 16, 300, 132]} />
      <Label
        name="label_old_prive"
        look="white"
        fontSize={26}
        align="center"
        at={[50, 22, 280, 42]}
        sample="原价：198"
      />
      <Image skin="ui/tongyong/line.png" at={[96, 40, 188, 6]} />
      <Label
        name="clip_price"
        look="white"
        color="#ffe27a"
        fontSize={56}
        align="center"
        at={[50, 64, 280, 76]}
        sample="¥98"
      />
      <Button name="btn_buy" label="立即购买" width={300} at={[380, 34]} />
    </Box>
    <Button name="btn_get" skin="ui/tongyong_huodong/btn_lq.png" at={[210, 1094, 300, 100]} visible={false} />
  </Screen>
);
