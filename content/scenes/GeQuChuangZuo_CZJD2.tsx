import { Box, Image, Label, List, RecordIcon, Window } from '../kit';

/** A record that can be created, and the fragments that it takes. */
export default (
  <Window title="唱 片 信 息" height={900}>
    <Box height={210}>
      <RecordIcon name="view_cp" size={190} at={[10, 10]} />
      <Label name="txt_cp_name" look="heading" at={[216, 8, 400, 54]} sample="《夏夜晚风》" />
      <Image name="image_style" skin="ui/tongyong/tu_bqqb4.png" at={[218, 66, 92, 44]} />
      <Label name="label_lv" look="price" at={[324, 66, 160, 44]} sample="lv.5" />
      <Label
        name="txt_desc"
        look="soft"
        wordWrap
        valign="top"
        leading={6}
        at={[218, 118, 394, 92]}
        sample="晚风把城市吹成一首慢歌，适合一个人循环到天亮。"
      />
    </Box>
    <Label text="所需碎片" look="heading" fontSize={28} height={44} />
    <Box height={456}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 620, 456]} />
      <List
        name="list_item"
        cell="component.GeQuChuangZuoT_CZJG2UI"
        columns={2}
        gap={10}
        at={[12, 12, 596, 432]}
        hideScrollBar
        sample={5}
      />
    </Box>
  </Window>
);
