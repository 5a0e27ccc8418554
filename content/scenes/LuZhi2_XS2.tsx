/*
 * Lays out a page on which seats are shown in one of three grids. The three lists share one box
 * and one kind of cell, and only the first starts visible, so whoever shows another has to hide
 * this one. Each sample fills its grid exactly, such as 8 columns by 8 rows for 64.
 */
import { Box, Button, Image, List, Page, ProgressBar, SaleInfo, Shade } from '../kit';

/**
 * The lists spread these props before their own, so a prop repeated further down in a list wins
 * over the one here. Changing the cell changes all three grids.
 */
const seats = { cell: 'component.LuZhi2T_XS6UI', hideScrollBar: true, elasticDistance: 0 } as const;

/** The seats of the house fill. */
export default (
  <Page background="ui/luzhi/bg_stage.jpg">
    <Shade alpha={0.35} />
    <Image skin="ui/luzhi/panel.png" at={[10, 40, 700, 200]} />
    <Image name="image_build" skin="ui/luzhi_tongyong/tu_jz1.png" at={[530, 44, 180, 180]} />
    <Image name="image_title" skin="ui/luzhi_xs/tu_wt1.png" at={[30, 56]} />
    <Image name="image_fansType" skin="ui/luzhi_xs/tu_fsrq3.png" at={[290, 54]} middle />
    <ProgressBar name="progress_fans" tone="pink" value={0.5} at={[40, 158, 480, 38]} />
    <Image name="image_line" skin="ui/luzhi_xs/tu_qdbx7.png" at={[30, 274]} />
    <Box name="box_seats" at={[0, 330, 720, 580]} mouseThrough>
      <List
        name="list_zw1"
        {...seats}
        columns={6}
        rows={4}
        spaceX={36}
        spaceY={60}
        at={[45, 20]}
        sample={24}
      />
      <List
        name="list_zw2"
        {...seats}
        columns={8}
        rows={5}
        spaceX={5}
        spaceY={34}
        at={[52, 20]}
        visible={false}
        sample={40}
      />
      <List
        name="list_zw3"
        {...seats}
        columns={8}
        rows={8}
        spaceX={5}
        spaceY={-8}
        at={[58, 20]}
        visible={false}
        sample={64}
      />
    </Box>
    <SaleInfo name="view_info" at={[10, 989]} />
    <Box name="box_bottom" at={[0, 1204, 720, 76]} mouseThrough>
      <Button name="btn_skip" label="跳 过" skin="small_blue" at={[566, 8]} />
    </Box>
  </Page>
);
