/*
 * Two layouts share one page beneath a common header: `box_employ` with skills, description and
 * rehiring price, and `box_culture` with the star comparison and its cost. Both cover the full 720
 * by 1280, and only `box_culture` starts visible, so switching means showing one and hiding the
 * other. Within `box_culture` the full-star state works the same way: `box_full` overlaps the two
 * panels and `txt_full` overlaps `box_cost`.
 */
import {
  Box,
  Button,
  CloseButton,
  Counter,
  Image,
  ItemCell,
  Label,
  Page,
  Ribbon,
  Sheet,
  StaffHeader,
  StaffSkills,
  Worth,
} from '../kit';

/**
 * Used twice, for `view_cur` and for the single panel at full stars. The panels get `stars` where
 * a level title could stand.
 */
const now = ['薪资：180/小时', '能力：1280', '企业效益：8400/小时', '创意：120'];
/**
 * Line for line the counterpart of `now`: ability goes from 1280 to 1480 and creativity from 120
 * to 135. A line added to one list needs its partner in the other.
 */
const then = ['薪资：195/小时', '能力：1480', '企业效益：9100/小时', '创意：135'];

/** Who somebody is; and whether he comes back, or gets another star. */
export default (
  <Page>
    <Box at={[12, 40, 696, 1166]}>
      <Sheet />
      <Ribbon title="员 工 信 息" at={[128, -34, 440, 96]} />
    </Box>
    <StaffHeader />
    <Box name="box_employ" at={[0, 0, 720, 1280]} visible={false}>
      <StaffSkills />
      <Image skin="ui/tongyong/card.png" at={[40, 604, 640, 250]} />
      <Label look="heading" fontSize={30} text="个人简介" at={[70, 622, 300, 50]} />
      <Label
        name="txt_desc"
        fontSize={28}
        leading={10}
        wordWrap
        valign="top"
        at={[70, 684, 580, 150]}
        sample="金牌作曲人，旋律总在冲咖啡时冒出来。"
      />
      <Box name="box_price" at={[40, 900, 640, 240]}>
        <Image name="image_price_bg" skin="ui/tongyong/inset.png" at={[0, 60, 338, 90]} />
        <Label look="soft" text="返聘费用" at={[26, 64, 120, 80]} />
        <Counter
          icon="ui/icon/item_1.png"
          image="image_price"
          label="txt_price"
          colored
          at={[140, 79]}
          sample="20"
        />
      </Box>
      <Button name="btn_employ" label="返 聘" width={250} at={[420, 964]} />
    </Box>
    <Box name="box_culture" at={[0, 0, 720, 1280]}>
      <Box at={[40, 470, 640, 262]}>
        <Worth name="view_cur" x={0} stars texts={now} />
        <Worth name="view_next" x={340} stars texts={then} />
        <Image name="image_arrow" skin="ui/tongyong/tu_you.png" at={[302, 112, 36, 36]} />
        <Box name="box_full" at={[170, 0, 300, 262]} visible={false}>
          <Worth name="view_full" x={0} stars texts={now} />
        </Box>
      </Box>
      <Box name="box_cost" at={[40, 772, 640, 400]}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 640, 160]} />
        <Label look="soft" text="培养消耗" at={[24, 20, 120, 120]} />
        {[0, 1, 2, 3].map((i) => (
          <ItemCell name={`view_cost${i}`} size={110} at={[160 + 118 * i, 24]} />
        ))}
        <Button name="btn_culture" label="培 养" width={280} at={[180, 226]} />
      </Box>
      <Label
        name="txt_full"
        look="heading"
        text="已培养至满星"
        align="center"
        at={[40, 820, 640, 80]}
        visible={false}
      />
    </Box>
    <CloseButton x={640} y={18} />
  </Page>
);
