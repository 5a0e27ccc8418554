import { Box, Button, CheckBox, Image, Label, List, Window } from '../kit';

/** Which tutor to choose for a place. */
export default (
  <Window title="选 择 导 师" height={900} close="backdrop">
    <Box name="box_root" height={750}>
      <Box name="box_attr_tip" at={[6, 2, 380, 44]} visible={false}>
        <Label name="label_attr_tip" look="soft" at={[0, 0, 380, 44]} />
      </Box>
      <Box name="box_check" at={[400, -2, 220, 52]} visible={false}>
        <CheckBox name="checkBox" at={[0, 2]} />
        <Label look="soft" text="隐藏已上阵" at={[58, 2, 160, 46]} />
      </Box>
      <Box name="box_ability" at={[0, 50, 620, 44]}>
        <Label
          name="txt_ability"
          look="price"
          fontSize={24}
          align="center"
          at={[0, 0, 620, 44]}
          sample="列表按能力数值进行排序"
        />
      </Box>
      <Box name="box_list" at={[0, 98, 620, 512]}>
        <Image skin="ui/tongyong/inset.png" left={0} right={0} top={0} bottom={0} />
        <List
          name="list"
          cell="component.ZhenRongT_DSUI"
          columns={4}
          gap={4}
          at={[10, 8, 600, 496]}
          sample={8}
        />
      </Box>
      <Box name="box_empty" at={[0, 250, 620, 110]} visible={false}>
        <Label name="label_tips1" look="heading" text="暂无可选导师" align="center" at={[0, 0, 620, 50]} />
        <Label
          name="label_tips2"
          look="soft"
          text="先去邀请更多导师吧"
          align="center"
          at={[130, 48, 360, 50]}
        />
      </Box>
      {['use', 'recall', 'cancel'].map((name) => (
        <Button name={`btn_${name}`} label="上 阵" at={[200, 640, 220, 92]} visible={name === 'use'} />
      ))}
    </Box>
  </Window>
);
