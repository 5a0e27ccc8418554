import { Box, Image, Label, Panel, View, Window } from '../kit';

/** What the company has to reach in the cities of its province. */
export default (
  <Window title="城 市 目 标" height={1120} background="ui/mendianjingying/bg_ditu.jpg">
    <Box height={170}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 620, 170]} />
      <Label name="txt_province" look="heading" fontSize={38} at={[24, 10, 360, 56]} sample="上海" />
      <Label
        name="txt_desc"
        look="soft"
        valign="top"
        wordWrap
        leading={4}
        at={[24, 70, 380, 92]}
        sample="霓虹不灭的都市，每天都有新的唱片上架。"
      />
      <View name="view_photo" at={[424, -10, 186, 186]}>
        <Image name="image_quality" skin="ui/tongyong/pzk_yr4.png" at={[0, 0, 186, 186]} />
        <Image name="image_photo" skin="ui/xiangpian/tu_xp1.jpg" at={[12, 14, 162, 110]} />
        <Label
          name="txt_name"
          look="white"
          fontSize={24}
          align="center"
          at={[10, 128, 166, 44]}
          sample="滨江灯火"
        />
      </View>
    </Box>
    <Panel name="panel_list" width={656} height={800} margin={[0, -18]} />
  </Window>
);
