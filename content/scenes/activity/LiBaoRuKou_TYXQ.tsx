import { Body, Box, CloseButton, Image, Label, List, MoneyBar, Page, Panel, shaking, View } from '../../kit';

/** A group of gifts: limited ones, or rewards for payments. */
export default (
  <Page background="ui/tongyong/bg_violet.jpg">
    <Body>
      <Image name="image_banner" skin="ui/houtailibao/tu_yrlb.jpg" at={[14, 182, 692, 200]} />
      <Image name="image_title" skin="ui/houtailibao/bt_yrlb.png" at={[30, 204, 300, 74]} />
      <Label
        night={[34, 310, 310, 48]}
        name="txt_time"
        align="center"
        at={[42, 310, 294, 46]}
        sample="5天08时后结束"
      />
      <View
        name="box_free"
        at={[350, 202, 120, 160]}
        mouseEnabled
        visible={false}
        animations={{ ani1: shaking('img_chest') }}
      >
        <Image name="img_chest" skin="ui/baoxiang/tu_bx3.png" at={[10, 14, 100, 100]} middle />
        <Image name="image_get" skin="ui/tongyong/night.png" at={[4, 112, 112, 44]} />
        <Label
          name="txt_free"
          look="white"
          fontSize={24}
          text="免费领"
          align="center"
          at={[4, 112, 112, 42]}
        />
      </View>
      <List
        name="list"
        cell="activity.activity_c.LiBaoRuKouT_XQT1UI"
        columns={1}
        gap={10}
        at={[14, 394, 692, 872]}
        top={394}
        bottom={14}
        hideScrollBar
        sample={4}
      />
    </Body>
    <Box name="box_top" at={[0, 0, 720, 176]} mouseThrough>
      <MoneyBar at={[16, 12]} />
      <Panel name="panel_tab" direction="horizontal" at={[0, 64, 626, 116]}>
        <Image name="image_sel" skin="ui/jijin/tu_xuan.png" at={[508, 4, 106, 108]} />
      </Panel>
      <CloseButton x={632} y={84} />
    </Box>
  </Page>
);
