import { Box, Button, CheckBox, Image, Label, List, Window } from '../kit';
import { Empty } from '../kit/empty';

/** Whom of all members' artists to put into a place of the line-up. */
export default (
  <Window title="选 择 艺 人" height={1010}>
    <Box height={886}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 176]} />
      <Box name="box_info" at={[0, 0, 620, 176]}>
        <Image name="image_star" skin="ui/icon/star_15.png" at={[16, 14, 148, 148]} />
        <Label name="label_name" look="heading" fontSize={30} at={[186, 16, 220, 48]} sample="洛依依" />
        <Image name="image_type" skin="ui/tongyong/tu_sf_1.png" at={[410, 12, 56, 56]} />
        <Label
          name="label_force"
          look="price"
          fontSize={26}
          at={[186, 68, 400, 44]}
          sample="艺人能力：8.6万"
        />
        <Label name="label_owner" at={[186, 114, 400, 44]} sample="归属玩家：林星辰" />
      </Box>
      <Box name="box_check" at={[390, 182, 230, 60]} mouseEnabled>
        <CheckBox name="check_0" at={[0, 6]} mouseEnabled={false} />
        <Label look="soft" text="隐藏已布阵" at={[58, 6, 164, 46]} />
      </Box>
      <Box at={[0, 246, 620, 528]}>
        <Image skin="ui/tongyong/inset.png" left={0} right={0} top={0} bottom={0} />
        <List
          name="list"
          cell="component.JiTuanZhanT_MDGLUI"
          columns={4}
          gap={4}
          at={[10, 10, 600, 508]}
          sample={12}
        />
        <Empty title="暂无可布阵的艺人" hint="等成员设置个人阵容后再来吧" at={[30, 120, 560, 280]} />
      </Box>
      <Button name="btn_sure" label="确 定" at={[200, 790]} />
    </Box>
  </Window>
);
