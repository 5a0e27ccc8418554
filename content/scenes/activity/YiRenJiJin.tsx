/*
 * Shows one fund at a time, chosen by the tabs at the left, with its subject in the middle and its
 * rewards and price below. The subject may be an artist, a member of staff, a tutor or a car: each
 * has a picture of its own in the same area, and only the artist's starts visible. The heads on
 * the tabs work the same way. The lower part also has two states, before and after the purchase,
 * and begins with the first.
 */
import {
  Box,
  Button,
  Digits,
  figureSample,
  Image,
  ItemCell,
  Label,
  RichText,
  Row,
  Tabs,
  View,
} from '../../kit';
import { priceSheet } from '../../kit/look/funds';

/**
 * Holds the fund's own pictures; those shared with other scenes are given by their full paths.
 */
const folder = 'ui/yirenjijin';
/**
 * The order ties everything on a tab together: index 0 gives item0, btn_1.png and the ssr boxes,
 * index 1 gives item1, btn_2.png and the sp boxes. A third grade would start at y = 380, just
 * below the box that holds the tabs.
 */
const grades = ['ssr', 'sp'] as const;

/** The head of whom a grade is for: staff, artists and tutors, cars. */
const Heads = ({ i }: { i: number }) => {
  // The grade goes into the element names, as in box_ssr1 or img_sp_head. The type allows any
  // number, so callers must pass an index of grades.
  const grade = grades[i];
  // One place for all three boxes, since they replace each other and only box 2 starts visible.
  // The const keeps it a tuple of four numbers rather than an array of any length.
  const at = [15, 14, 110, 110] as const;
  // Covers the tab button of the same index, with the same y and size. It takes no mouse input, so
  // that a click on the head still reaches the button. The sample pictures follow from i: for 1
  // they are yg_16, star_21 and car_5.
  return (
    <Box at={[0, 190 * i, 140, 180]} mouseEnabled={false}>
      <Box name={`box_${grade}1`} at={at} visible={false}>
        <Image name={`img_yg_${grade}`} skin={`ui/icon/yg_${15 + i}.png`} at={[0, 0, 110, 110]} />
      </Box>
      <Box name={`box_${grade}2`} at={at}>
        <Image name={`img_${grade}_head`} skin={`ui/icon/star_${15 + 6 * i}.png`} at={[0, 0, 110, 110]} />
      </Box>
      <Box name={`box_${grade}4`} at={at} visible={false}>
        <Image name={`img_car_${grade}`} skin={`ui/chezi/car_${3 + 2 * i}.png`} at={[-5, 12, 120, 86]} />
      </Box>
    </Box>
  );
};

/** A reward with a word over it. */
const Reward = ({ name, x, item }: { name: string; x: number; item: string }) => (
  <View name={name} at={[x, 0, 130, 142]}>
    <Image name="img_title" skin={`${folder}/tu_wz_${item}.png`} at={[7, 0, 116, 34]} />
    <ItemCell name="grid" size={100} at={[15, 40]} />
  </View>
);

/**
 * Before the purchase box_all_reward, font_cost and btn_buy are shown. Afterwards box_day,
 * box_day_reward and btn_get take their room, and as btn_get spans 230 to 490 it would cover part
 * of both the price and btn_buy if they stayed. Every reward names its parts img_title and grid,
 * so these have to be looked up inside all_grid0 and its like.
 */
const info = (
  <Box name="box_info" at={[0, 663, 720, 467]}>
    <Image skin="ui/tongyong/window.png" at={[-10, -8, 740, 660]} mouseEnabled />
    <Image name="img_sp" skin={`${folder}/tu_zi1.png`} at={[30, 14, 300, 64]} />
    <Row at={[350, 24, 350, 44]} justify="end">
      <Label look="soft" text="基金剩余时间：" />
      <Label name="txt_time" look="price" fontSize={24} align="right" width={180} sample="09天08时" />
    </Row>
    <Box at={[24, 88, 672, 166]}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 672, 166]} />
      <Box name="box_all_reward" at={[96, 10, 480, 142]}>
        {['ljhd', 'ljkd', 'ljkd'].map((item, i) => (
          <Reward name={`all_grid${i}`} x={175 * i} item={item} />
        ))}
      </Box>
      <Box name="box_day" at={[90, 46, 220, 80]} visible={false}>
        <Label look="heading" text="第" at={[0, 10, 40, 60]} />
        <Digits name="clip_day" font="big" align="center" at={[44, 6, 100, 64]} sample="5" />
        <Label look="heading" text="天" at={[150, 10, 40, 60]} />
      </Box>
      <Box name="box_day_reward" at={[350, 10, 130, 142]} visible={false}>
        <Reward name="day_grid0" x={0} item="jrjl" />
      </Box>
    </Box>
    <RichText
      name="txt_desc"
      fontSize={26}
      align="center"
      at={[24, 264, 672, 48]}
      sample="购后可连领14天奖励，当前可立即领取5天"
    />
    <Digits
      name="font_cost"
      skin={`${folder}/font_jg.png`}
      sheet={priceSheet}
      at={[90, 352, 220, 62]}
      align="center"
      sample="¥98"
    />
    <Button name="btn_buy" label="购 买" at={[370, 336]} />
    <Button name="btn_get" label="领 取" skin="green" width={260} at={[230, 336]} visible={false} />
  </Box>
);

/** A fund that pays for 14 days, for one of the artists, the staff, the tutors or the cars. */
export default (
  <View width={720} height={1130}>
    <Image name="img_back" skin={`${folder}/tu_di1.jpg`} at={[0, -170, 720, 1600]} mouseEnabled />
    <Box name="img_star" at={[260, 125, 322, 500]} sample={figureSample(161, 495, 15, 1.15)} />
    <Image name="img_car" skin="ui/chezi/car_3.png" at={[211, 300, 420, 300]} visible={false} />
    <Image name="img_yg" skin={`${folder}/tu_yg15.png`} at={[241, 175, 360, 450]} visible={false} />
    <Image name="img_ds" skin={`${folder}/tu_ds5.png`} at={[241, 175, 360, 450]} visible={false} />
    <Image name="img_fl" skin={`${folder}/tu_zi0_1.png`} at={[301, 124, 240, 48]} />
    <Label
      night={[311, 604, 220, 46]}
      name="txt_name"
      fontSize={28}
      align="center"
      at={[315, 604, 212, 44]}
      sample="洛依依"
    />
    <Box at={[16, 156, 140, 380]} mouseThrough>
      <Tabs name="btn_tap" at={[0, 0, 140, 370]} selectedIndex={-1}>
        {grades.map((_, i) => (
          <Button
            name={`item${i}`}
            skin={`${folder}/btn_${i + 1}.png`}
            stateNum={3}
            lastLook="selected"
            at={[0, 190 * i, 140, 180]}
            selected={i === 0}
          />
        ))}
      </Tabs>
      {grades.map((_, i) => (
        <Heads i={i} />
      ))}
    </Box>
    <Button name="btn_yl" label="奖励预览" skin="small_blue" width={160} at={[548, 196]} />
    <Box name="btn_change" at={[548, 286, 160, 76]} mouseEnabled>
      <Button skin="small_green" label="　" width={160} mouseEnabled={false} />
      <Label name="txt_change" look="white" align="center" at={[6, 0, 148, 66]} sample="更换艺人" />
    </Box>
    {info}
  </View>
);
