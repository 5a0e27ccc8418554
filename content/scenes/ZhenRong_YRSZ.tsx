import { Box, Button, CheckBox, Image, Label, List, RichText, Window } from '../kit';

/** Whom to choose for a place. */
export default (
  <Window title="选 择 艺 人" height={900} close="backdrop">
    <Box name="box_root" height={750}>
      <Label name="lab_max_num" look="soft" at={[6, 2, 380, 44]} sample="每位艺人每天可以出场一次" />
      <Label name="lab_count" look="soft" at={[6, 2, 380, 44]} visible={false} />
      <Box name="box_check" at={[400, -2, 220, 52]}>
        <CheckBox name="checkBox" at={[0, 2]} />
        <Label look="soft" text="隐藏已上阵" at={[58, 2, 160, 46]} />
      </Box>
      <Box name="box_attr_tip" at={[0, 50, 620, 44]}>
        <Label
          name="label_attr_tip"
          look="price"
          fontSize={24}
          align="center"
          at={[0, 0, 620, 44]}
          sample="列表按能力数值进行排序"
        />
      </Box>
      <Box name="box_ability" at={[0, 50, 620, 44]} visible={false}>
        <RichText name="txt_ability" look="price" align="center" at={[0, 0, 620, 44]} />
      </Box>
      <Box name="box_list" at={[0, 98, 620, 512]}>
        <Image skin="ui/tongyong/inset.png" left={0} right={0} top={0} bottom={0} />
        <List
          name="list"
          cell="component.ZhenRongT_YRUI"
          columns={4}
          gap={4}
          at={[10, 8, 600, 496]}
          sample={12}
        />
      </Box>
      <Box name="box_empty" at={[0, 250, 620, 110]} visible={false}>
        <Label name="label_tips1" look="heading" text="暂无可选艺人" align="center" at={[0, 0, 620, 50]} />
        <Label
          name="label_tips2"
          look="soft"
          text="先去招募更多艺人吧"
          align="center"
          at={[130, 48, 360, 72]}
        />
      </Box>
      <Button
        name="btn_use"
        skin="ui/tongyong/btn_2.png"
        stateNum={3}
        label="上 阵"
        at={[200, 640, 220, 92]}
      />
      <Button name="btn_recall" label="下 阵" at={[200, 640]} visible={false} />
    </Box>
  </Window>
);
