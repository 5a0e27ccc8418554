/*
 * The page sets the current level beside the next one, with the upgrade cost and the buttons
 * underneath. At the top level another layout takes over: `box_full` lies across both value panels
 * and the arrow, and `txt_full` lies across `box_cost`. Both start hidden, so showing them goes
 * together with hiding what they cover.
 */
import {
  Badge,
  Box,
  Button,
  CloseButton,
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
 * Fills the left panel and also `view_full`, since at the top level there is only one set of
 * values to show.
 */
const now = ['薪资：180/小时', '能力：1280', '企业效益：8400/小时'];
/**
 * Keeps the order of `now`, so that equal lines face each other: 1280 on the left stands against
 * 1340 on the right.
 */
const then = ['薪资：195/小时', '能力：1340', '企业效益：8880/小时'];

/** One of the staff: who he is, and what the next level brings. */
export default (
  <Page>
    <Box at={[12, 40, 696, 1166]}>
      <Sheet />
      <Ribbon title="员 工 提 升" at={[128, -34, 440, 96]} />
    </Box>
    <StaffHeader />
    <StaffSkills />
    <Box at={[40, 596, 640, 262]}>
      <Worth name="view_cur" x={0} title="LV.12" texts={now} />
      <Worth name="view_next" x={340} title="LV.13" texts={then} />
      <Image name="image_arrow" skin="ui/tongyong/tu_you.png" at={[302, 112, 36, 36]} />
      <Box name="box_full" at={[170, 0, 300, 262]} visible={false}>
        <Worth name="view_full" x={0} title="LV.30" texts={now} />
      </Box>
    </Box>
    <Box name="box_cost" at={[40, 872, 640, 136]}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 640, 136]} />
      <Label look="soft" text="升级消耗" at={[24, 8, 120, 120]} />
      {[0, 1, 2, 3].map((i) => (
        <ItemCell name={`view_cost${i}`} size={100} at={[160 + 116 * i, 18]} />
      ))}
    </Box>
    <Label
      name="txt_full"
      look="heading"
      text="已升至最高等级"
      align="center"
      at={[40, 900, 640, 80]}
      visible={false}
    />
    <Box name="box_buttons" at={[40, 1036, 640, 140]}>
      <Button name="btn_dismiss" label="解 雇" skin="secondary" width={170} at={[0, 24]} />
      <Button name="btn_culture" label="培 养" skin="green" width={200} at={[196, 24]} />
      <Badge name="image_red" at={[376, 14]} visible={false} />
      <Button name="btn_up" label="升 级" width={220} at={[420, 24]} />
      <Badge name="image_red_lv" at={[620, 14]} visible={false} />
    </Box>
    <CloseButton x={640} y={18} />
  </Page>
);
