/*
 * Joins the tutor's details in the upper half with a panel of attributes, skills and upgrades in
 * the lower half. The blocks info, level and study are elements made once when the module loads,
 * and the page places each of them once. Coordinates within a block count from its own box, so
 * level at y 382 inside box_base lies at 660 + 382 = 1042 on the page.
 */
import { Box, Button, Image, ItemCell, Label, MoneyBar, ProgressBar, RichText, Screen, View } from '../kit';
import { Attributes, Genres, Portrait, Skills, Stars } from '../kit/tutor';

/**
 * Fills the page down to y 650, just above box_base at 660. The portrait and the glass panel share
 * top and height, 252 and 226, so they should be moved or resized together. In box_star the head
 * is inset by 6 on each side of its 112 frame, and image_state overlaps the lower right corner of
 * that frame, so it comes after it in order.
 */
const info = (
  <Box name="box_info" at={[0, 0, 720, 650]}>
    <Box name="box_name" at={[110, 158, 500, 76]}>
      <Label
        night={[0, 0, 500, 76]}
        name="txt_name"
        fontSize={34}
        align="center"
        at={[60, 4, 380, 64]}
        sample="姜大师"
      />
      <Image skin="ui/icon/wp_pencil.png" at={[434, 14, 46, 46]} />
    </Box>
    <Portrait size={226} at={[34, 252]} />
    <Image skin="ui/tongyong/glass.png" at={[276, 252, 414, 226]} />
    <Stars at={[296, 266]} />
    <Label
      name="txt_max"
      look="white"
      fontSize={24}
      align="right"
      at={[470, 262, 204, 40]}
      sample="(最高星级：5)"
    />
    <Label look="white" fontSize={26} text="能力" at={[296, 306, 70, 44]} />
    <Label
      name="txt_ability"
      look="white"
      color="#ffe27a"
      fontSize={32}
      at={[366, 306, 300, 44]}
      sample="12850"
    />
    <Genres at={[292, 354]} />
    <Label
      name="txt_desc"
      look="white"
      fontSize={24}
      wordWrap
      at={[296, 402, 378, 70]}
      sample="国乐泰斗，弹琴时连窗外的鸟都会停下。"
    />
    <Box name="box_star" at={[34, 492, 424, 150]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 424, 150]} />
      <View name="view_starHead" at={[18, 18, 112, 112]}>
        <Image skin="ui/tongyong/wpk_3.png" at={[0, 0, 112, 112]} />
        <Image name="image_head" skin="ui/icon/star_15.png" at={[6, 6, 100, 100]} />
      </View>
      <Image name="image_state" skin="ui/daoshi/tu_gou1.png" at={[98, 94, 44, 44]} />
      <Label name="txt_guide" look="heading" fontSize={28} at={[148, 18, 260, 44]} sample="指导艺人" />
      <RichText name="txt_effect" look="soft" at={[148, 62, 264, 72]} sample="效果：艺人属性+12%" />
    </Box>
    <Button name="btn_starUp" label="升 星" middle at={[476, 490, 214, 80]} />
    <Button name="btn_collection" label="藏 品" skin="secondary" middle at={[476, 568, 214, 80]} />
  </Box>
);

/**
 * Takes the same area as study and is the one visible at first, so the two must be switched
 * together. Within it, image_max starts hidden over the space of box_cost: the level and its bar
 * can stay while the cost and button give way to the mark.
 */
const level = (
  <Box name="box_level" at={[28, 382, 664, 230]}>
    <Label look="heading" fontSize={28} text="等级" at={[4, 0, 70, 48]} />
    <Label name="txt_lv" look="price" fontSize={28} at={[74, 0, 120, 48]} sample="36/40" />
    <ProgressBar name="pro" tone="green" value={0.6} at={[200, 4, 460, 40]} />
    <Label
      name="txt_exp"
      look="white"
      fontSize={24}
      align="center"
      at={[200, 2, 460, 40]}
      sample="1200/2000"
    />
    <Box name="box_cost" at={[0, 60, 664, 150]}>
      <ItemCell name="view_cost" size={100} at={[60, 8]} />
      <Label name="txt_item" look="good" fontSize={28} at={[180, 34, 190, 48]} sample="经验+200" />
      <Button name="btn_jinXiu" label="升 级" middle at={[412, 14]} />
    </Box>
    <Image name="image_max" skin="ui/daoshi/tu_mj.png" at={[182, 84]} visible={false} />
  </Box>
);

/**
 * Has three states in one area: the cost with its button, the text naming a limit, and
 * image_sz_max. Only box_sz_cost starts visible, and the other two overlap it, so showing one
 * calls for hiding the rest. Unlike in level, the old and new grades sit inside the cost box and
 * vanish with it. The three cells stand at x 30, 146 and 262; the last ends at 362, and a fourth
 * would run into the button at 412.
 */
const study = (
  <Box name="box_study" at={[28, 382, 664, 230]} visible={false}>
    <Box name="box_sz_cost" at={[0, 0, 664, 210]}>
      <Label
        name="txt_sz0"
        look="heading"
        fontSize={28}
        align="right"
        at={[100, 0, 200, 48]}
        sample="深造等级：3"
      />
      <Image skin="ui/tongyong/tu_you.png" at={[314, 6, 36, 36]} />
      <Label name="txt_sz1" look="good" fontSize={28} at={[366, 0, 200, 48]} sample="深造等级：4" />
      {[0, 1, 2].map((i) => (
        <ItemCell name={`view_sz${i}`} size={100} at={[30 + 116 * i, 68]} />
      ))}
      <Button name="btn_shenZao" label="深 造" middle at={[412, 74]} />
    </Box>
    <Label
      name="txt_sz_limit"
      look="heading"
      fontSize={28}
      align="center"
      at={[0, 70, 664, 60]}
      visible={false}
      sample="升至企业等级LV.20可继续深造"
    />
    <Image name="image_sz_max" skin="ui/daoshi/tu_mj.png" at={[182, 70]} visible={false} />
  </Box>
);

/** One of the player's tutors, with all that can be done for him. */
export default (
  <Screen
    background="ui/tongyong/bg_warm.jpg"
    money={[
      <MoneyBar at={[16, 8]} />,
      <Button name="btn_recycle" label="重 置" skin="small_blue" width={120} at={[24, 76]} />,
    ]}
  >
    {info}
    <Button name="btn_pre" skin="prev" at={[22, 156]} />
    <Button name="btn_nex" skin="next" at={[622, 156]} />
    <Box name="box_base" at={[0, 660, 720, 620]}>
      <Image skin="ui/tongyong/window.png" at={[4, 0, 712, 820]} mouseEnabled />
      <Attributes named at={[28, 34]} />
      {level}
      {study}
      <Skills at={[4, 166]} />
    </Box>
  </Screen>
);
