import { Box, Image, Label, Panel, RichText, View } from '../../kit';

const sample = '1. 全新部门开放，快去看看吧！\n2. 修复了若干已知问题。';

export default (
  <View width={620} height={360}>
    <Image skin="ui/tongyong/card.png" x={0} y={0} width={620} height={360} />
    <Image name="img_new" skin="ui/tongyong/tishi_3.png" x={20} y={18} />
    <Label
      name="label_Title"
      look="heading"
      align="center"
      x={90}
      y={14}
      width={440}
      height={46}
      sample="更新公告"
    />
    <Panel name="panel_0" x={24} y={72} width={572} height={268} direction="vertical">
      <Box name="box_c" x={0} y={0} width={572} height={268}>
        <RichText
          name="label_Content"
          fontSize={26}
          leading={8}
          valign="top"
          x={0}
          y={0}
          width={572}
          sample={sample}
        />
      </Box>
    </Panel>
  </View>
);
