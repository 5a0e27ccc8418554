/*
 * Places the wished artist in the middle, the details at the right, and rewards and draws below.
 * Both turning points of the stars fall together at 280, 600, since the smaller one is moved in by
 * half the difference in size; resizing one means moving it as well. The artist's name is written
 * twice, in purple and then in white 2 up and left, which gives it a shadow, so both labels need
 * the same text. label_refresh repeats the x and width of the single draw's box and so belongs
 * under that button.
 */
import { Box, Button, Digits, Image, ItemCell, Label, View } from '../../kit';

/**
 * Shared by the costs of the draws, the panel of details and the strip with the remaining time, so
 * another picture here changes them all.
 */
const night = 'ui/tongyong/night.png';

/** What a draw costs, over its button. */
const Draw = ({ ten }: { ten?: boolean }) => {
  // Becomes part of the names of the box, the button and the cost label, as in box_order_ten and
  // txt_order_ten. The names of the ticket pictures are written out instead, because
  // image_order_ten and image_prder_one do not follow one pattern.
  const times = ten ? 'ten' : 'one';
  // The boxes run from 36 to 348 and from 372 to 684, which leaves 36 at either edge of the view
  // and 24 between them. A new width needs a new x for the draw of ten to keep this balance.
  return (
    <Box name={`box_order_${times}`} at={[ten ? 372 : 36, 1098, 312, 150]} mouseEnabled>
      <Button
        name={`btn_order_${times}`}
        label={ten ? '招募十次' : '招募一次'}
        skin={ten ? 'primary' : 'secondary'}
        width={300}
        at={[6, 62]}
      />
      <Image skin={night} at={[60, 4, 200, 48]} />
      <Image
        name={ten ? 'image_order_ten' : 'image_prder_one'}
        skin="ui/icon/wp_love-letter.png"
        at={[48, 0, 54, 54]}
      />
      <Label
        name={`txt_order_${times}`}
        look="white"
        align="center"
        at={[100, 4, 152, 46]}
        sample={ten ? '2000' : '本次免费'}
      />
    </Box>
  );
};

/** The artist whom the player wishes for, and the draws that may bring him. */
export default (
  <View width={720} height={1280}>
    <Image
      name="image_star0"
      skin="ui/xinyuanzhaomu/tu_xing.png"
      at={[-40, 280, 640, 640]}
      middle
      blendMode="add"
    />
    <Image
      name="image_star1"
      skin="ui/xinyuanzhaomu/tu_xing.png"
      at={[20, 340, 520, 520]}
      middle
      blendMode="add"
    />
    <Box name="image_bg" at={[0, 250, 720, 680]} mouseEnabled={false} />
    <Box name="box_mike" at={[120, 800, 300, 100]} mouseEnabled={false} />
    <Box name="image_order_ava" at={[270, 900]} scale={0.78} />
    <Image name="image_title" skin="ui/xinyuanzhaomu/tu_xinyuan.png" at={[24, 262]} mouseEnabled={false} />
    <Box name="box_info" at={[474, 282, 232, 430]} mouseThrough>
      <Image skin={night} at={[0, 0, 232, 430]} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr6.png" at={[46, 14, 140, 140]} />
      <Image name="image_face" skin="ui/icon/star_20.png" at={[55, 23, 122, 122]} />
      <Image name="image_type" skin="ui/tongyong/tu_sf1.png" at={[34, 8, 50, 50]} />
      <Label
        name="txt_order_star_di"
        look="white"
        color="#5a1c74"
        fontSize={32}
        align="center"
        at={[12, 158, 212, 44]}
        sample="程曜"
      />
      <Label
        name="txt_order_star"
        look="white"
        fontSize={32}
        align="center"
        at={[10, 156, 212, 44]}
        sample="程曜"
      />
      {[0, 1].map((i) => (
        <Image
          name={`image_style${i}`}
          skin={`ui/tongyong/tu_bqqb${4 + i}.png`}
          at={[24 + 96 * i, 204, 88, 46]}
        />
      ))}
      <Box name="box_sure" at={[0, 256, 232, 84]}>
        <Label look="white" fontSize={24} text="再招募" at={[16, 4, 80, 40]} />
        <Digits name="clip_count" font="num" value="60" align="center" at={[98, 4, 70, 44]} />
        <Label look="white" fontSize={24} text="次" at={[172, 4, 40, 40]} />
        <Label
          look="white"
          color="#ffe27a"
          fontSize={26}
          align="center"
          text="必得心愿艺人"
          at={[10, 44, 212, 38]}
        />
      </Box>
      <Button name="btn_reOrder" label="更换心愿" skin="small_green" width={180} at={[26, 344]} />
    </Box>
    <Box at={[14, 916, 692, 124]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 124]} />
      {[0, 1, 2, 3].map((i) => (
        <ItemCell name={`view_item${i}`} size={92} at={[24 + 108 * i, 14]} />
      ))}
      <Button name="btn_jlyl" label="奖励预览" skin="small_blue" width={186} at={[484, 22]} />
    </Box>
    <Image skin={night} at={[14, 1046, 692, 54]} />
    <Label
      name="txt_order_remain"
      look="white"
      fontSize={24}
      at={[36, 1048, 330, 48]}
      sample="活动剩余时间：6天05时"
    />
    <Label
      name="label_limit"
      look="white"
      fontSize={24}
      align="right"
      at={[370, 1048, 312, 48]}
      sample="今日钻石招募次数：20"
    />
    <Draw />
    <Draw ten />
    <Label
      name="label_refresh"
      look="white"
      fontSize={24}
      align="center"
      at={[36, 1240, 312, 38]}
      sample="05:30:12后免费"
    />
  </View>
);
