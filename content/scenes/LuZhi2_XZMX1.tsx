import { Box, Button, CloseButton, Image, Label, List, Page, View } from '../kit';

/** An artist of another company helps out. */
export default (
  <Page background="ui/luzhi/bg_stage.jpg">
    <Box name="image_title" at={[110, 30, 500, 90]} middle>
      <Label look="title" fontSize={52} text="租 借 艺 人" align="center" at={[0, 0, 500, 90]} />
    </Box>
    <View name="view_star" at={[207, 128, 306, 340]} anchorX={0.5} anchorY={0.5}>
      <Image skin="ui/luzhi1/tu_mxszd1_2.png" at={[28, 40, 250, 282]} />
      <Image name="image_avatar" at={[53, 28, 200, 254]} sample="effect/yuangong/star_15/20001.png" />
      <Box name="box_add" at={[103, 120, 100, 100]} visible={false}>
        <Image skin="ui/tongyong/plus.png" at={[14, 14, 72, 72]} />
      </Box>
    </View>
    <Box name="box_star" at={[0, 544, 720, 896]}>
      <Image skin="ui/luzhi/foot.png" at={[0, 0, 720, 896]} mouseEnabled />
      <List
        name="list_star"
        cell="component.LuZhi2T_MXXZ3UI"
        columns={2}
        gap={12}
        at={[18, 36, 684, 580]}
        sample={6}
      />
      <Box name="box_empty" at={[0, 140, 720, 240]} visible={false}>
        <View name="view_empty" at={[0, 0, 720, 240]}>
          <Image skin="ui/icon/wp_microphone.png" at={[290, 0, 140, 140]} />
          <Label
            name="label_tips1"
            look="white"
            fontSize={30}
            align="center"
            at={[0, 146, 720, 44]}
            sample="尚无艺人"
          />
          <Label
            name="label_tips2"
            look="white"
            fontSize={24}
            align="center"
            at={[0, 190, 720, 40]}
            sample="还没有相关的艺人哦~"
          />
        </View>
      </Box>
    </Box>
    <Box name="image_ability" at={[200, 500, 320, 58]} middle>
      <Label
        night={[0, 0, 320, 58]}
        name="label_ability"
        color="#ffe27a"
        fontSize={30}
        align="center"
        at={[0, 0, 320, 56]}
        sample="能力：12.8万"
      />
    </Box>
    <Button
      name="btn_start"
      label="开始录制"
      labelSize={34}
      at={[370, 1183, 270, 90]}
      anchorX={0.5}
      anchorY={0.5}
    />
    <Box name="box_bottom" at={[0, 1183, 720, 97]} mouseThrough>
      <Button name="btn_skip" label="不用帮忙" skin="secondary" at={[80, 0, 250, 90]} />
    </Box>
    <Box name="box_top" at={[0, 0, 720, 120]} mouseThrough>
      <CloseButton at={[632, 20]} />
    </Box>
  </Page>
);
