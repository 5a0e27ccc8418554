/*
 * Stacks a street scene in layers whose order matters. The moving figures in ava_sp lie lowest,
 * followed by the hint, the flyer rewards and the notice of a gain, which start hidden. Then comes
 * box_cover, which darkens everything before it, and after it the promotion box and the bars at
 * the top and bottom, which therefore stay bright. Flyers are counted at the bottom and their
 * progress is shown in pro_send at the top; the promotion itself has its own bar, pro_tg, inside
 * box_tg. Large boxes such as box_top and box_tg let the mouse through, so their empty parts do
 * not block the street.
 */
import {
  Badge,
  Box,
  Button,
  CloseButton,
  Image,
  ItemCell,
  Label,
  Page,
  ProgressBar,
  RichText,
  Shade,
  Sprite,
  View,
} from '../kit';

/**
 * Dark backing for the rewards, the price of a promotion, the title bar and the flyer progress. It
 * is drawn at sizes from 170 by 48 to 590 by 72, so a new picture has to bear stretching. The
 * labels on it use the white look, and a light picture would make them hard to read.
 */
const night = 'ui/tongyong/night.png';
/**
 * Ends with a slash because file names are appended directly, as in the street background and the
 * posters. The four posters start at 18, 138, 258 and 378, and the last ends at 494, just before
 * box_flyer at 500, so a fifth would not fit without moving that box. Their first state depends on
 * the index: 0 to 2 show a head, taken from star_3 to star_5, while 3 shows the plus sign instead.
 * Both pictures are present in every poster, so filling a place means showing image_head and
 * hiding image_add.
 */
const folder = 'ui/mendianjingying_xc/';

/** A place for an artist whose face brings people into the store, and whom it wants. */
const Poster = ({ i }: { i: number }) => (
  <View name={`view${i}`} at={[18 + 120 * i, 92, 116, 132]}>
    <Image skin={`${folder}tu_haibao.png`} at={[0, 0, 116, 132]} />
    <Image name="image_head" skin={`ui/icon/star_${i + 3}.png`} at={[11, 14, 94, 94]} visible={i < 3} />
    <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[24, 26, 68, 68]} visible={i === 3} />
    <Image name="image_type" skin="ui/tongyong/tu_bq4.png" at={[16, 94, 84, 42]} visible={i > 0} />
    <Badge name="image_red" at={[90, -8]} visible={i === 1} />
  </View>
);

/** The street before a store: passers-by get flyers, and artists look down from the posters. */
export default (
  <Page background={`${folder}bg_jie.jpg`}>
    <Image name="image_sign" skin="ui/mendianjingying/tu_zp1.png" at={[314, 328, 330, 90]} />
    <Label
      name="txt_name"
      look="white"
      fontSize={32}
      stroke={5}
      align="center"
      at={[366, 342, 226, 58]}
      sample="街角唱片铺"
    />
    <Sprite name="ava_sp" at={[13, 170, 694, 832]} />
    <Image
      name="image_guide"
      skin={`${folder}tu_yindao.png`}
      at={[210, 560, 300, 110]}
      middle
      visible={false}
    />
    <Box name="box_reward" at={[16, 450, 210, 128]} visible={false}>
      <Image skin={night} at={[0, 0, 210, 128]} />
      <Label look="white" fontSize={24} text="传单奖励" align="center" at={[0, 4, 210, 38]} />
      {[0, 1, 2].map((i) => (
        <ItemCell name={`view_item${i}`} size={60} at={[12 + 64 * i, 48]} />
      ))}
    </Box>
    <Box name="box_up" at={[180, 450, 360, 110]} middle visible={false}>
      <Image skin={`${folder}tu_tisheng.png`} at={[0, 0, 360, 110]} />
      <Label
        name="txt_up"
        look="white"
        fontSize={34}
        stroke={5}
        align="center"
        at={[20, 22, 320, 60]}
        sample="门店效益+12%"
      />
    </Box>
    <Shade name="box_cover" alpha={0.55} visible={false} mouseEnabled={false} />
    <Box name="box_tg" at={[60, 440, 600, 430]} visible={false} mouseThrough>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 600, 430]} />
      <Label look="heading" fontSize={40} text="门 店 推 广" align="center" at={[40, 30, 520, 60]} />
      <Label look="soft" text="街上人气正旺，快来一场推广活动！" align="center" at={[30, 90, 540, 40]} />
      <ProgressBar name="pro_tg" tone="pink" at={[60, 146, 480, 44]} sample={0.4} />
      <Label name="txt_tg" look="white" align="center" at={[60, 145, 480, 42]} sample="40%" />
      <RichText
        name="txt_tg_sale"
        fontSize={28}
        align="center"
        at={[30, 204, 540, 50]}
        sample="门店总销量12.8万（+200）"
      />
      <Image skin={night} at={[84, 294, 170, 48]} />
      <Image name="image_cost" skin="ui/icon/item_19.png" at={[68, 290, 56, 56]} />
      <Label name="txt_cost" look="white" align="center" at={[126, 294, 120, 46]} sample="500" />
      <Button name="btn_tg" label="推 广" skin="pink" width={250} at={[284, 270]} />
    </Box>
    <Box name="box_top" at={[0, 0, 720, 240]} mouseThrough>
      <Image skin={night} at={[16, 16, 590, 72]} />
      <Label look="white" fontSize={32} color="#ffe27a" text="门店宣传" at={[40, 16, 160, 70]} />
      <Label look="white" fontSize={24} text="艺人宣传加成" align="right" at={[230, 16, 200, 70]} />
      <Label
        name="txt_add"
        look="white"
        color="#a9ff9a"
        fontSize={36}
        at={[444, 16, 140, 70]}
        sample="+38%"
      />
      <CloseButton at={[632, 14]} />
      <Box name="box_send" at={[16, 100, 420, 76]}>
        <Image skin={night} at={[0, 0, 420, 76]} />
        <Image skin="ui/icon/wp_megaphone.png" at={[10, 6, 62, 62]} />
        <Label look="white" fontSize={24} text="发放传单，开启推广" at={[82, 2, 330, 36]} />
        <ProgressBar name="pro_send" tone="pink" at={[82, 38, 320, 30]} sample={0.4} />
        <Label
          name="txt_send"
          look="white"
          fontSize={24}
          align="center"
          at={[82, 36, 320, 32]}
          sample="4/10"
        />
      </Box>
    </Box>
    <Box name="box_bottom" at={[0, 1036, 720, 244]} mouseThrough>
      <Image skin="ui/tongyong/window.png" at={[4, 20, 712, 236]} mouseEnabled />
      <Label look="soft" text="宣传艺人" at={[28, 46, 200, 38]} />
      <Label look="soft" text="满足要求，效益更高" align="right" at={[180, 46, 310, 38]} />
      {[0, 1, 2, 3].map((i) => (
        <Poster i={i} />
      ))}
      <Box name="box_flyer" at={[500, 42, 202, 188]} mouseEnabled>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 202, 188]} />
        <Image skin="ui/icon/item_743.png" at={[14, 10, 88, 88]} />
        <Image skin="ui/tongyong/plus.png" at={[152, 10, 38, 38]} />
        <Label name="txt_count" fontSize={32} align="center" at={[96, 48, 100, 48]} sample="3/10" />
        <Box name="box_time" at={[0, 102, 202, 82]}>
          <ProgressBar name="pro_time" tone="green" at={[14, 6, 174, 26]} sample={0.5} />
          <Label name="txt_time" look="soft" align="center" at={[4, 36, 194, 38]} sample="00:10:00后+1张" />
        </Box>
      </Box>
    </Box>
  </Page>
);
