/*
 * Lays out the detail screen of one tutor as a fixed tree. The portrait block `who` and the strip
 * `guided` are built once when the module loads, then set into the Screen above a lower window
 * with attributes, skills and a description. Positions inside a box count from that box, so moving
 * a box carries its contents along.
 */
import { ArtistStars, Box, Image, Label, RichText, Screen, View } from '../kit';
import { BigNumber } from '../kit/recording';
import { Skills } from '../kit/tutor';

/**
 * The index names the cell and the value picks its icon, so image_attr0 shows item_3 and
 * image_attr4 shows item_5. Cells are 134 apart: the fifth starts at 28 + 134 * 4 = 564 and ends
 * at 692, inside the window's right edge of 716. A sixth would not fit.
 */
const signs = [3, 2, 4, 1, 5];

/**
 * image_wqy and image_already share the position [86, 388], and just the second starts visible;
 * showing both would stack them. The picture sits 12 inside its 236 frame on each side.
 */
const who = (
  <Box at={[0, 0, 720, 560]}>
    <Image skin="ui/tongyong/head.png" at={[34, 190, 236, 236]} />
    <Image name="image_ava" skin="ui/icon/daoshi_6.png" at={[46, 202, 212, 212]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[34, 190, 236, 236]} />
    <Image name="image_wqy" skin="ui/xiangqing/tu_wqy.png" at={[86, 388]} visible={false} />
    <Image name="image_already" skin="ui/xiangqing/tu_yqy.png" at={[86, 388]} />
    <Image skin="ui/tongyong/glass.png" at={[288, 190, 400, 236]} />
    <ArtistStars name="view_star" at={[310, 208]} />
    <Label
      name="label_maxStars"
      look="white"
      fontSize={24}
      align="right"
      at={[488, 204, 186, 42]}
      sample="(最高星级：5)"
    />
    <Label look="white" fontSize={28} text="能力" at={[310, 262, 70, 60]} />
    <BigNumber name="clip_ability" font="force" align="left" at={[384, 264, 280, 56]} value="12850" />
    {[0, 1].map((i) => (
      <Image
        name={`image_style${i}`}
        skin={`ui/tongyong/tu_bq${i + 1}.png`}
        at={[310 + 100 * i, 346, 88, 46]}
      />
    ))}
  </Box>
);

/**
 * Starts at 444, which is 18 below the portrait frame (190 + 236 = 426), and ends at 564, ahead of
 * the window box at 588. The effect text stops at 134 + 420 = 554, leaving 18 before the state
 * mark at 572.
 */
const guided = (
  <Box name="box_star" at={[34, 444, 654, 120]}>
    <Image skin="ui/luzhi/panel.png" at={[0, 0, 654, 120]} />
    <View name="view_starHead" at={[16, 10, 98, 98]}>
      <Image skin="ui/tongyong/wpk_3.png" at={[0, 0, 98, 98]} />
      <Image name="img_head" skin="ui/icon/star_15.png" at={[6, 6, 86, 86]} />
    </View>
    <Label name="label_star_title" look="white" fontSize={28} at={[134, 14, 400, 44]} sample="指导艺人" />
    <RichText
      name="label_effect"
      look="white"
      fontSize={24}
      at={[134, 60, 420, 44]}
      sample="效果：艺人属性+12%"
    />
    <Image name="image_starState" skin="ui/xiangqing/tu_gou1.png" at={[572, 28, 64, 64]} />
  </Box>
);

/** A tutor, whether the company has him or not. */
export default (
  <Screen
    background="ui/tujian/bg_shelves.jpg"
    title={<Label name="txt_name" look="title" align="center" sample="姜大师" />}
  >
    {who}
    {guided}
    <Box at={[0, 588, 720, 692]}>
      <Image skin="ui/tongyong/window.png" at={[4, 0, 712, 880]} mouseEnabled />
      {signs.map((sign, i) => (
        <Box at={[28 + 134 * i, 32, 128, 112]}>
          <Image skin="ui/tongyong/inset.png" at={[0, 0, 128, 112]} />
          <Image name={`image_attr${i}`} skin={`ui/tongyong/item_${sign}.png`} at={[40, 8, 48, 48]} />
          <Label
            name={`txt_attr${i}`}
            look="price"
            fontSize={26}
            align="center"
            at={[4, 62, 120, 40]}
            sample="3250"
          />
        </Box>
      ))}
      <Label look="heading" fontSize={28} text="技能" at={[34, 158, 200, 44]} />
      <Label look="heading" fontSize={28} text="简介" at={[34, 428, 200, 44]} />
      <Image skin="ui/tongyong/card.png" at={[28, 480, 664, 170]} />
      <Label
        name="txt_star_desc"
        look="soft"
        wordWrap
        valign="top"
        at={[52, 502, 616, 126]}
        sample="国乐泰斗，弹琴时连窗外的鸟都会停下。"
      />
      <Skills at={[4, 210]} />
    </Box>
  </Screen>
);
