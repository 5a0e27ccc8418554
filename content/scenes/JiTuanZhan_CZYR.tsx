import { Box, Button, CheckBox, Image, Label, List, Window } from '../kit';
import { Empty } from '../kit/empty';

/** Which of his artists the player sends into the battle of his guild. */
export default (
  <Window title="选 择 艺 人" height={1010}>
    <Box height={886}>
      <Label look="soft" text="主题曲风会提升艺人能力" at={[8, 4, 360, 50]} />
      <Box name="box_check" at={[390, 0, 230, 60]} mouseEnabled>
        <CheckBox name="check_0" at={[0, 6]} mouseEnabled={false} />
        <Label look="soft" text="隐藏已上阵" at={[58, 6, 164, 46]} />
      </Box>
      <Box at={[0, 64, 620, 710]}>
        <Image skin="ui/tongyong/inset.png" left={0} right={0} top={0} bottom={0} />
        <List
          name="list"
          cell="component.JiTuanZhanT_GRZRUI"
          columns={3}
          gap={6}
          at={[10, 10, 600, 690]}
          sample={6}
        />
        <Empty title="暂无可选艺人" hint="先去招募更多艺人吧" at={[30, 200, 560, 280]} />
      </Box>
      <Button name="btn_sure" label="确 定" at={[200, 790]} />
    </Box>
  </Window>
);
