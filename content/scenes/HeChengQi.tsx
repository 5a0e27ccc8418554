/*
 * Builds the mixing screen from three blocks placed one below the other: the chosen record from y
 * 86 to 566, the material songs from 579 to 904, and the start button with its cost from 914. The
 * first block holds two states in one space: a filled one, which is shown, and an empty one with
 * image_add, txt_empty, box_require and btn_add, which is hidden. They overlap, so a switch has to
 * turn one set off along with turning the other on.
 */
import { Box, Button, Icon, Image, Label, MoneyBar, Screen } from '../kit';
import { Material } from '../kit/material';

/**
 * The backing of the record block, drawn before the turntable and the texts so that they stand on
 * it.
 */
const glass = 'ui/hechengqi/glass.png';
/**
 * Colour of the small captions in the record block, such as the one above the required grade.
 */
const pale = '#bff4ff';
/**
 * Colour of what the captions lead to, and of the line above the materials. The gold question mark
 * has exactly the same place as image_type_1, which is drawn after it, so the mark can be seen
 * only while that picture is hidden or lets it through.
 */
const gold = '#ffe27a';

/** The record that is mixed, on its turntable. */
const source = (
  <Box name="box_act_0" at={[0, 86, 720, 480]} mouseThrough>
    <Image skin={glass} at={[20, 96, 680, 384]} />
    <Image skin="ui/luzhi/turntable.png" at={[34, 128, 350, 320]} />
    <Image skin="ui/luzhi/disc.png" at={[74, 146, 270, 270]} />
    <Box name="box_info_image" at={[114, 186, 190, 190]}>
      <Image name="img_head" skin="ui/icon/cp_22.jpg" at={[8, 8, 174, 174]} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[0, 0, 190, 190]} />
      <Image name="image_style" skin="ui/tongyong/tu_bq2.png" at={[-8, -12, 84, 42]} />
    </Box>
    <Box name="image_add" at={[84, 156, 250, 250]} visible={false}>
      <Image skin="ui/tongyong/plus.png" at={[85, 85, 80, 80]} />
    </Box>
    <Image skin="ui/luzhi/arm.png" at={[270, 142, 92, 134]} mouseEnabled={false} />
    <Label
      name="txt_empty"
      look="white"
      fontSize={28}
      text="放上一张唱片"
      align="center"
      at={[396, 126, 290, 48]}
      visible={false}
    />
    <Box name="box_require" at={[396, 186, 290, 130]} visible={false}>
      <Label
        look="white"
        color={pale}
        fontSize={24}
        text="评级至少达到"
        align="center"
        at={[0, 0, 290, 38]}
      />
      <Image name="image_require" skin="ui/tongyong/item_pingduan3.png" at={[85, 54, 120, 60]} />
    </Box>
    <Button name="btn_add" label="选择唱片" skin="pink" at={[431, 352]} visible={false} />
    <Box name="box_cp_info" at={[396, 116, 290, 130]}>
      <Label name="txt_desc" look="white" fontSize={30} align="center" at={[0, 0, 290, 48]} sample="千山雪" />
      <Image name="image_grade" skin="ui/tongyong/item_pingduan4.png" at={[85, 62, 120, 60]} />
    </Box>
    <Box name="box_eff" at={[396, 256, 290, 92]}>
      <Label look="white" color={pale} fontSize={24} text="曲风" at={[0, 0, 56, 42]} />
      <Image name="image_type_0" skin="ui/tongyong/tu_bq2.png" at={[60, 0, 84, 42]} />
      <Icon picture="right-arrow" at={[152, 3]} size={36} />
      <Label look="white" color={gold} fontSize={32} text="?" align="center" at={[196, 0, 84, 42]} />
      <Image name="image_type_1" skin="ui/tongyong/tu_bq5.png" at={[196, 0, 84, 42]} />
      <Label look="white" color={pale} fontSize={24} text="艺人能力加成" at={[0, 48, 180, 42]} />
      <Label name="txt_add" look="white" color={gold} fontSize={30} at={[184, 48, 106, 42]} sample="+22%" />
    </Box>
    <Button name="btn_delect" label="更 换" skin="small_blue" width={170} at={[456, 372]} />
  </Box>
);

/** The songs that go into it. */
const materials = (
  <Box name="box_act_1" at={[0, 579, 720, 325]} mouseThrough>
    <Box name="box_compose_txt" at={[130, 0, 460, 46]}>
      <Label
        night={[0, 0, 460, 46]}
        color={gold}
        fontSize={24}
        text="加入材料唱片，第一张决定新曲风"
        align="center"
        at={[6, 1, 448, 42]}
      />
    </Box>
    {[3, 4].map((count) => (
      <Box name={`box_type_${count}`} at={[0, 50, 720, 276]} visible={count === 3} mouseThrough>
        {Array.from({ length: count }, (_, i) => (
          <Material
            name={`view_type_${count}_${i}`}
            first={i === 0}
            x={count === 3 ? 72 + 206 * i : 14 + 176 * i}
            y={0}
          />
        ))}
      </Box>
    ))}
  </Box>
);

/**
 * The cost icon and txt_cost are siblings of btn_compose, laid over its lower half: the button
 * spans y 98 to 228 and they start at 166. They come after it to be drawn on top, and have the
 * mouse switched off so that a press on them still reaches the button. The label's bottom padding
 * of 50 lifts its words clear of them. If the button moves, both must move with it, as their
 * places are counted from box_act_2.
 */
const start = (
  <Box name="box_act_2" at={[0, 914, 720, 300]} mouseThrough>
    <Label
      night={[190, 30, 340, 52]}
      name="txt_times"
      align="center"
      at={[200, 32, 320, 46]}
      sample="今日可合成：0/3"
    />
    <Button
      name="btn_compose"
      label="开始合成"
      labelSize={40}
      labelPadding="0,0,50,0"
      at={[190, 98, 340, 130]}
      middle
    />
    <Image skin="ui/icon/item_4.png" at={[288, 166, 44, 44]} mouseEnabled={false} />
    <Label
      name="txt_cost"
      look="white"
      fontSize={28}
      at={[340, 166, 130, 44]}
      mouseEnabled={false}
      sample="12/1"
    />
    <Button name="btn_tips" skin="help" at={[616, 120]} />
  </Box>
);

/** The synthesizer: one record and some songs become a new record. */
export default (
  <Screen title="唱 片 合 成" background="ui/hechengqi/bg_mixer.jpg" money={<MoneyBar y={8} centerX={0} />}>
    {source}
    {materials}
    {start}
  </Screen>
);
