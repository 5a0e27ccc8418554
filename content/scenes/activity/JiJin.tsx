/*
 * Lays out a hall with three fund views stacked at one place beneath a bar of six picture tabs.
 * The bar starts at selectedIndex -1, so no tab counts as selected until one is set.
 */
import { Box, Button, CloseButton, Image, MoneyBar, Page, Tabs, View } from '../../kit';

/**
 * The position gives the name and the entry the picture: item0 shows btn_qypp.png.
 */
const tabs = ['qypp', 'zsjj', 'yrjj', 'ygjj', 'dsjj', 'zjjj'];
/**
 * The last entry is the view that starts visible, so appending or reordering changes what is seen
 * first.
 */
const funds = [
  ['view_yiren', 'activity.YiRenJiJinUI'],
  ['view_zhuanshi', 'activity.ZuanShiJiJinUI'],
  ['view_zhanling', 'activity.QiYePinPai_1UI'],
] as const;

/** The hall of the funds: each is bought once and pays out over time. */
export default (
  <Page background="ui/tongyong/bg_violet.jpg">
    {funds.map(([name, view], i) => (
      <View name={name} view={view} at={[0, 150]} visible={i === funds.length - 1} />
    ))}
    <Box name="box_top" at={[0, 0, 720, 280]} mouseThrough>
      <MoneyBar at={[16, 12]} />
      <Tabs name="tab_btn" at={[0, 64, 626, 126]} selectedIndex={-1}>
        <Image name="image_sel" skin="ui/jijin/tu_xuan.png" at={[4, 1, 122, 126]} />
        {tabs.map((tab, i) => (
          <Button
            name={`item${i}`}
            skin={`ui/jijin/btn_${tab}.png`}
            stateNum={1}
            at={[17 + 102 * i, 16, 96, 96]}
            middle
          />
        ))}
      </Tabs>
      <Image name="img_title" skin="ui/jijin/bt_qypp.png" at={[180, 196, 360, 74]} />
      <Button name="btn_tip" skin="help" at={[632, 194]} />
      <CloseButton x={632} y={84} />
    </Box>
  </Page>
);
