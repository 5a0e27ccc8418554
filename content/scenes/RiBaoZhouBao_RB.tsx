/*
 * Shows the daily report as layers over one another: the cover, the report, the close button and
 * two full-page boxes that start hidden. Within the report, box_data and box_salary fill the same
 * area, and the salary page starts hidden, so btn_salary only makes sense together with a swap of
 * the two. box_tip takes the mouse across the whole page while it is shown, which keeps taps from
 * the controls below it.
 */
import {
  Box,
  Button,
  CloseButton,
  Figures,
  FrontPage,
  Icon,
  Image,
  Label,
  Newspaper,
  Page,
  Slider,
} from '../kit';

/**
 * Shared by the department rows and the two cards for the award evening, so a new picture changes
 * both pages of the report.
 */
const card = 'ui/tongyong/card.png';
/**
 * The index ties an icon and a name to box_bm, slider and txt_rate of the same number. The page
 * calls salary for a fixed list, 0 to 3, so a new entry here needs its index there too. It also
 * needs space: row 3 ends at 224 + 348 + 108 = 680, and the total's strip begins at 700. The
 * samples cycle in threes, so row 1 has its slider at 50 and 110%, and row 3 starts again at 0 and
 * 100%.
 */
const departments = [
  ['studio-microphone', '录音室'],
  ['megaphone', '公关部'],
  ['optical-disk', '市场部'],
  ['briefcase', '商务部'],
];

/** What a department is paid. */
const salary = (i: number) => (
  <Box name={`box_bm${i}`} at={[44, 224 + 116 * i, 596, 108]}>
    <Image skin={card} at={[0, 0, 596, 108]} />
    <Icon picture={departments[i][0]} size={64} at={[16, 18]} />
    <Label text={departments[i][1]} fontSize={28} at={[90, 0, 100, 102]} />
    <Slider name={`slider${i}`} max={100} value={50 * (i % 3)} at={[196, 16, 290, 72]} />
    <Label
      name={`txt_rate${i}`}
      look="price"
      align="center"
      at={[492, 0, 96, 102]}
      sample={['100%', '110%', '125%'][i % 3]}
    />
  </Box>
);

/** The paper of the day: its first page, how the company has done, and what its departments are paid. */
export default (
  <Page>
    <Newspaper name="box_cover" title="bt_rb">
      <FrontPage photo="tu_tp_live" headline="最新战报，新鲜出炉！" />
      <Button name="btn_look" label="查 看" at={[232, 850]} />
    </Newspaper>
    <Newspaper name="box_report" title="bt_rb">
      <Box name="box_data" at={[0, 0, 692, 1010]}>
        <Figures y={168} />
        <Box at={[44, 576, 596, 230]}>
          <Image skin={card} at={[0, 0, 293, 230]} />
          <Label look="soft" text="评奖晚会" align="center" at={[0, 10, 293, 42]} />
          <Image name="image_rank" skin="ui/ribaozhoubao_ty/tu_jb4.png" at={[92, 54, 110, 110]} />
          <Label name="txt_rank" look="price" align="center" at={[0, 168, 293, 46]} sample="亚军" />
          <Image skin={card} at={[303, 0, 293, 230]} />
          <Label look="soft" text="获得奖项" align="center" at={[303, 10, 293, 42]} />
          <Icon picture="trophy" size={110} at={[395, 54]} />
          <Label name="txt_prize" look="price" align="center" at={[313, 168, 273, 46]} sample="年度金曲奖" />
        </Box>
        <Button name="btn_sure" label="确 定" skin="secondary" at={[100, 850]} />
        <Button name="btn_salary" label="员工薪资" at={[372, 850]} />
      </Box>
      <Box name="box_salary" at={[0, 0, 692, 1010]} visible={false}>
        <Label look="heading" text="员工薪资发放" at={[50, 160, 300, 58]} />
        <Button name="image_tip" skin="help" at={[562, 156]} />
        {[0, 1, 2, 3].map(salary)}
        <Image skin="ui/tongyong/inset.png" at={[44, 700, 596, 96]} />
        <Image skin="ui/icon/item_19.png" at={[66, 718, 58, 58]} />
        <Label text="今日需支付" at={[136, 700, 150, 92]} />
        <Label name="txt_total" look="heading" at={[290, 700, 160, 92]} sample="6.4万" />
        <Button name="btn_onekey" label="一键加薪" skin="small_green" width={160} at={[464, 710]} />
        <Button name="btn_sure_0" label="发 放" at={[236, 850]} />
      </Box>
    </Newspaper>
    <CloseButton x={632} y={98} />
    <Box name="box_click" at={[0, 0, 720, 1280]} visible={false} mouseEnabled />
    <Box name="box_tip" at={[0, 0, 720, 1280]} visible={false} mouseEnabled>
      <Label
        night={[120, 356, 540, 130]}
        fontSize={24}
        align="center"
        wordWrap
        text="提高部门薪资，全体员工今天就会发挥出更高的能力。薪资只升不降，每天零点恢复。"
        at={[140, 356, 500, 126]}
      />
    </Box>
  </Page>
);
