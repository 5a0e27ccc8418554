/*
 * Builds the business card of a company: a head with its name, figures and friend buttons, and
 * below it a panel with the best record, four grade counts and a section at the bottom. Three
 * sections start at the same height of 330, and only box_car is visible at first, so showing
 * another one means hiding it. The buttons btn_add and btn_delete also share one place, where the
 * later one covers the other if both are visible.
 */
import { Box, Button, HeadAndName, Icon, Image, Label, Panel, RecordIcon, View, Window } from '../kit';

const card = 'ui/tongyong/card.png';

/**
 * A titled section that starts hidden. Its title sits at -14, slightly above the box, to match the
 * heading of box_car.
 */
const Section = ({ name, title, children }: { name: string; title: string; children?: any }) => (
  <Box name={name} at={[12, 330, 588, 500]} visible={false}>
    <Label look="heading" text={title} align="center" at={[0, -14, 600, 40]} />
    {children}
  </Box>
);

/**
 * Names count from 1 while positions count from 0, hence i - 1. The first uses picture 3 and the
 * last picture 6, and the samples fall from 39 to 6. Four cells of 150 fill the panel's width of
 * 600, between the record, which ends at 256, and the sections at 330.
 */
const grades = [1, 2, 3, 4].map((i) => (
  <Box at={[150 * (i - 1), 270, 150, 44]}>
    <Image skin={`ui/tongyong/item_pingduan${i + 2}.png`} at={[0, 2, 74, 40]} />
    <Label name={`lab_pf${i}`} fontSize={26} at={[80, 0, 68, 44]} sample={`${50 - 11 * i}`} />
  </Box>
));

/**
 * A ready element rather than a function, since it is placed once, at the top of the panel.
 */
const record = (
  <Box at={[0, 0, 600, 256]}>
    <Image skin={card} at={[0, 0, 600, 256]} />
    <Label look="heading" text="销售记录" at={[24, 14, 200, 44]} />
    <RecordIcon name="view_cp" size={150} at={[24, 74]} />
    <Label name="lab_record" fontSize={30} at={[196, 92, 380, 48]} sample="霓虹心跳" />
    <Label look="soft" text="销量" fontSize={26} at={[196, 150, 70, 48]} />
    <Label name="lab_number" look="price" fontSize={32} at={[266, 148, 300, 48]} sample="128.5万" />
  </Box>
);

/**
 * Three cars at steps of 204 end at 598, just inside the 600 wide section. They start at 30
 * because the heading reaches down to 26.
 */
const car = (i: number) => (
  <View name={`box_car${i}`} at={[204 * i, 30, 190, 140]}>
    <Image name="img_quality" skin="ui/tongyong/pzk_yr5.png" at={[0, 0, 190, 140]} />
    <Image name="img_car" skin="ui/chezi/car_1.png" at={[10, 16, 170, 110]} />
  </View>
);

export default (
  <Window title="公 司 名 片" height={1100}>
    <Box width={620} height={964}>
      <Image skin={card} at={[0, 0, 620, 262]} />
      <HeadAndName name="view_head" size={150} at={[20, 18]} sample={{ label_name: '' }} />
      <Image name="img_sex" skin="ui/tongyong/tu_nan.png" at={[190, 22]} />
      <Label name="lab_name" fontSize={30} at={[236, 18, 240, 46]} sample="橙子娱乐" />
      <Label
        name="lab_id"
        look="soft"
        fontSize={24}
        align="right"
        at={[450, 20, 150, 42]}
        sample="ID:10086"
      />
      <Label text="称号：" look="soft" fontSize={24} at={[190, 76, 74, 42]} />
      <Image name="img_ch" skin="ui/chenghao/ch_1.png" at={[258, 74, 138, 46]} />
      <Icon picture="flexed-biceps" size={40} at={[404, 78]} />
      <Label name="lab_ability" look="price" fontSize={28} at={[450, 76, 150, 44]} sample="128.5万" />
      <Label name="lab_lv" fontSize={26} at={[190, 130, 210, 42]} sample="企业等级:30" />
      <Icon picture="trophy" size={40} at={[404, 130]} />
      <Label name="lab_num" look="price" fontSize={26} at={[450, 130, 150, 42]} sample="12个" />
      <Label name="lab_xy" fontSize={26} at={[190, 184, 232, 42]} sample="效益:12.8万/时" />
      <Button name="btn_add" label="加好友" skin="small_green" width={180} at={[424, 176]} />
      <Button name="btn_delete" label="删除好友" skin="small_blue" width={180} at={[424, 176]} />
      <Image skin="ui/tongyong/inset.png" at={[0, 276, 620, 688]} />
      <Panel name="panel_info" at={[10, 286, 600, 668]}>
        {record}
        {grades}
        <Section name="box_toupai" title="头 牌" />
        <Section name="box_daoshi" title="导 师" />
        <Box name="box_car" at={[0, 330, 600, 190]}>
          <Label look="heading" text="座驾" align="center" at={[0, -14, 600, 40]} />
          {[0, 1, 2].map(car)}
        </Box>
      </Panel>
    </Box>
  </Window>
);
