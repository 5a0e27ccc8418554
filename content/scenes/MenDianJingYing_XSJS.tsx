import { MOST_HOURS_AWAY } from '../../src/features/store/income';
import { Box, Button, Icon, Image, Label, List, Popup, RichText } from '../kit';

/** What the stores have earned while nobody was there. */
export default (
  <Popup title="门 店 收 益" height={956}>
    <Box height={836}>
      <Image skin="ui/tongyong/rays.png" at={[136, -50, 280, 280]} alpha={0.6} />
      <Icon picture="money-bag" size={130} at={[211, 4]} />
      <RichText
        name="txt_desc"
        align="center"
        leading={8}
        at={[16, 138, 520, 84]}
        sample="您一共离开了3小时20分，在这段时间你赚了不少啊~"
      />
      <List
        name="list"
        cell="component.MenDianJingYingT_XSJSUI"
        columns={1}
        gap={10}
        at={[0, 236, 552, 436]}
        hideScrollBar
        sample={4}
      />
      <Label
        look="soft"
        align="center"
        text={`离开期间最多累计${MOST_HOURS_AWAY}小时的收益`}
        at={[0, 680, 552, 36]}
      />
      <Button name="btn_sure" label="收 下" skin="green" at={[166, 732]} />
    </Box>
  </Popup>
);
