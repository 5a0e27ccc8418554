/*
 * Puts a fixed title above a vertically scrolling panel, so a long text stays within the card. The
 * text has a width but no height of its own.
 */
import { Box, Image, Label, Panel, RichText, View } from '../../kit';

/**
 * The \n makes two paragraphs, which shows the line spacing in the sample.
 */
const sample = '1. 全新部门开放，快去看看吧！\n2. 修复了若干已知问题。';

export default (
  <View width={620} height={222}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 222]} />
    <Image name="img_new" skin="ui/tongyong/tishi_4.png" at={[18, 12]} />
    <Label name="label_Title" look="heading" align="center" at={[90, 10, 440, 42]} sample="更新公告" />
    <Panel
      name="panel_0"
      direction="vertical"
      scrollBar="ui/tongyong/vscroll.png"
      hideScrollBar={false}
      at={[22, 56, 586, 146]}
    >
      <Box name="box_c" width={568} height={146}>
        <RichText
          name="label_Content"
          fontSize={26}
          leading={8}
          valign="top"
          at={[0, 0]}
          width={560}
          sample={sample}
        />
      </Box>
    </Panel>
  </View>
);
