import { Box, Button, CloseButton, Image, Label, List, Page, Ribbon, RichText, Sheet, Slider } from '../kit';
import { Empty } from '../kit/empty';

/** Who works in a department, how well, and what they are paid. */
export default (
  <Page>
    <Box name="box_window" at={[16, 90, 688, 1090]}>
      <Sheet />
      <Ribbon title="部 门 详 情" at={[124, -34, 440, 96]} />
      <Image skin="ui/tongyong/glow.png" at={[24, 66, 180, 180]} />
      <Image name="image_bumen" skin="ui/bumen/tu_lyp.png" at={[44, 86, 140, 140]} />
      <Label look="soft" text="部门能力：" at={[214, 92, 130, 60]} />
      <RichText
        night={[336, 94, 300, 56]}
        name="txt_ability"
        align="center"
        fontSize={28}
        at={[352, 92, 276, 60]}
        sample="1.2万（+1200）"
      />
      <Label look="soft" text="工作状态：" at={[214, 156, 130, 60]} />
      <Label name="txt_state" look="price" at={[344, 156, 200, 60]} sample="积极" />
      <Image skin="ui/tongyong/card.png" at={[34, 246, 620, 242]} />
      <Label look="soft" text="单日薪资：" at={[60, 258, 130, 60]} />
      <Label name="txt_salary" look="price" at={[190, 258, 250, 60]} sample="960/小时" />
      <Button name="image_tip" skin="help" at={[566, 256]} />
      <Label look="soft" text="员工能力发挥比:" at={[60, 322, 200, 56]} />
      <Label name="txt_rate" look="price" at={[262, 322, 160, 56]} sample="110%" />
      <Slider name="slider" max={100} value={50} at={[64, 392, 560, 72]} />
      <Box name="box_pay" at={[34, 496, 400, 84]}>
        <Label look="soft" text="需额外支付薪资：" at={[26, 0, 206, 84]} />
        <Image skin="ui/icon/item_19.png" at={[234, 18, 48, 48]} />
        <Label name="txt_pay" look="price" at={[288, 0, 110, 84]} sample="720" />
      </Box>
      <Button name="btn_sure" label="确 认" at={[434, 494]} />
      <Image skin="ui/tongyong/inset.png" at={[34, 592, 620, 456]} />
      <List
        name="list"
        cell="BuMenT_BMXQUI"
        columns={1}
        gap={10}
        at={[46, 604, 596, 432]}
        direction="vertical"
        sample={3}
      />
      <Empty
        own
        title="部门还没有员工"
        hint="任命员工，部门才能运转起来~"
        picture="briefcase"
        at={[64, 640, 560, 260]}
      />
      <CloseButton x={632} y={-22} />
    </Box>
  </Page>
);
