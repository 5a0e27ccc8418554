import { Box, CheckBox, Image, Label, List, Window } from '../kit';
import { gearSamples } from '../kit/gear';

/** The pieces that fit one place of an artist. The worn one stands above the others. */
export default (
  <Window title="选 择 装 备" height={1110} padding={[70, 34, 30, 34]} gap={10}>
    <Box name="box_content" width={620} height={923}>
      <Box name="box_list" at={[0, 0, 620, 923]}>
        <Image name="image_inset" skin="ui/tongyong/inset.png" top={0} bottom={0} left={0} right={0} />
        <List
          name="list"
          cell="component.YiRenT_SPUI"
          columns={1}
          gap={8}
          at={[6, 8, 608, 907]}
          sample={gearSamples}
        />
      </Box>
      <Box name="box_empty" at={[60, 330, 500, 300]} visible={false}>
        <Image skin="ui/icon/wp_headphone.png" at={[170, 0, 160, 160]} />
        <Label name="label_tips1" look="heading" fontSize={30} align="center" at={[0, 164, 500, 48]} />
        <Label name="label_tips2" look="soft" align="center" at={[0, 206, 500, 40]} />
        <Label
          name="label_chat"
          color="#2f76e0"
          fontSize={28}
          underline
          align="center"
          at={[100, 216, 300, 72]}
          text="前往获取>>"
        />
      </Box>
    </Box>
    <CheckBox name="btn_check" label="只显示未穿戴的装备" self="center" width={290} height={56} />
  </Window>
);
