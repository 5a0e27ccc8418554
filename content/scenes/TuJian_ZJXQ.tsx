/*
 * Lays out an album page: cover and progress on the left, a neon panel with the description on the
 * right, the songs below in three columns, and a top band with the name and the close button
 * outside the Body. The chest comes last in the Body because its reward bubble reaches over the
 * neon panel. The name label_rate occurs twice, once inside view_zj and once in the neon panel, so
 * a lookup has to start from the right parent.
 */
import {
  Album,
  Body,
  Box,
  CloseButton,
  Image,
  ItemCell,
  Label,
  List,
  Page,
  ProgressBar,
  RichText,
  View,
} from '../kit';
import { Neon } from '../kit/recording';

const pale = '#e4d4ff';

/**
 * Drawn from back to front. The disc comes first so that the cover hides most of it: it ends at x
 * 300 and the cover at 256, which leaves 44 showing on the right. The count has to follow the
 * progress bar to be readable on it. image_rate takes nearly the same strip as the bar, y 280
 * against 278, and starts hidden, as do the marks for special states.
 */
const album = (
  <View name="view_zj" at={[40, 150, 280, 330]}>
    <Image skin="ui/luzhi/disc.png" at={[60, 14, 240, 240]} />
    <Album name="view_album" size={256} at={[0, 6]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[0, 6, 256, 256]} />
    <Image name="image_add" skin="ui/tujian/tu_jq.png" at={[152, -6]} visible={false} />
    <Image name="image_rate" skin="ui/tongyong/night.png" at={[0, 280, 256, 40]} visible={false} />
    <Image name="image_yhd" skin="ui/yinyueshangcheng/tu_yhd.png" at={[70, 90]} visible={false} />
    <Image name="image_new" skin="ui/tongyong/tishi_4.png" at={[190, 0, 66, 38]} visible={false} />
    <ProgressBar name="progressBar" tone="pink" value={0.75} at={[0, 278, 256, 40]} />
    <Label name="label_rate" look="white" fontSize={24} align="center" at={[0, 276, 256, 40]} sample="3/4" />
  </View>
);

/** The chest opens once all songs are there; until then a tap shows what is in it. */
const chest = [
  <View name="view_box" at={[560, 343, 110, 149]}>
    <Image name="image_icon" skin="ui/baoxiang/tu_bx2.png" at={[0, 49, 110, 100]} />
  </View>,
  <Box name="box_reward" at={[340, 186, 340, 220]} mouseThrough>
    <View name="view_reward" at={[0, 89, 340, 124]} visible={false}>
      <Image name="image_bubble" skin="ui/luzhi/speech.png" at={[0, 0, 340, 124]} />
      {[0, 1, 2].map((i) => (
        <ItemCell name={`view${i}`} size={92} at={[22 + 102 * i, 10]} />
      ))}
    </View>
  </Box>,
];

/** An album with its songs. */
export default (
  <Page background="ui/tujian/bg_shelves.jpg">
    <Body>
      {album}
      <Neon at={[336, 150, 364, 226]}>
        <RichText name="label_rate" look="white" at={[22, 14, 320, 44]} sample="曲目收录：3/4" />
        <Label
          name="label_desc"
          look="white"
          color={pale}
          fontSize={24}
          wordWrap
          valign="top"
          at={[22, 64, 320, 140]}
          sample="专辑介绍：古老的旋律，年轻的心。"
        />
        <Label name="label_add" look="white" at={[22, 170, 320, 40]} visible={false} />
      </Neon>
      <Label night={[396, 418, 230, 48]} text="集齐奖励" align="center" at={[404, 418, 150, 46]} />
      <Box at={[16, 506, 688, 620]}>
        <Image skin="ui/luzhi/panel.png" at={[0, 0, 688, 620]} />
        <Label look="white" color="#ffe27a" fontSize={30} text="收录曲目" at={[28, 12, 300, 44]} />
        <List name="list" cell="component.TuJianT_ZJXQUI" columns={3} gap={6} at={[29, 64, 630, 534]} />
      </Box>
      {chest}
    </Body>
    <Box name="box_top" at={[0, 0, 720, 120]} mouseThrough>
      <Image skin="ui/tongyong/band.png" at={[0, 18, 720, 84]} />
      <RichText
        name="label_zj_name"
        look="title"
        fontSize={40}
        align="center"
        at={[60, 24, 560, 68]}
        sample="山河入梦"
      />
      <CloseButton at={[632, 22]} />
    </Box>
  </Page>
);
