import { Box, Icon, Image, Label, List, RichText, View, Window } from '../kit';

/** The trainees of a group. */
export default (
  <Window title="练 习 生" height={934}>
    <Box height={806}>
      <RichText night={[0, 0, 620, 56]} name="lab_max_num" at={[20, 0, 320, 54]} sample="可拥有4/5名练习生" />
      <Label
        name="label_attr_tip"
        look="white"
        color="#ffe27a"
        align="right"
        at={[340, 0, 260, 54]}
        sample="能力贡献：3.2万"
      />
      <Image skin="ui/tongyong/inset.png" at={[0, 70, 620, 730]} />
      <List
        name="list"
        cell="component.TuanTiZhaoShengBanT_TTSJUI"
        columns={4}
        gap={4}
        at={[10, 82, 600, 706]}
        sample={5}
      />
      <View name="view_empty" at={[60, 280, 500, 260]} visible={false}>
        <Icon picture="microphone" size={120} at={[190, 0]} />
        <Label name="label_tips1" look="heading" align="center" at={[0, 130, 500, 50]} sample="暂无练习生" />
        <Label
          name="label_tips2"
          look="soft"
          align="center"
          at={[0, 184, 500, 42]}
          sample="还没有相关的练习生哦~"
        />
        <Label name="label_chat" at={[0, 226, 500, 30]} />
      </View>
    </Box>
  </Window>
);
