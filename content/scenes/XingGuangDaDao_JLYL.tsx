import { Box, Image, Label, List, Window } from '../kit';

/** What each score brings. */
export default (
  <Window title="分 段 奖 励">
    <Box height={76}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 620, 76]} />
      <Label
        name="txt_range"
        look="price"
        align="center"
        at={[200, 10, 410, 56]}
        sample="分段区间：6000-1万"
      />
      <Image name="image_score" skin="ui/xingguangdadao/tu_bfd.png" at={[20, 15]} />
      <Image name="image_non" skin="ui/xingguangdadao/tu_wtz.png" at={[20, 15]} visible={false} />
    </Box>
    <List
      name="list"
      cell="component.XingGuangDaDaoT_JLYLUI"
      columns={1}
      gap={10}
      grow
      hideScrollBar
      sample={[{}, { image_sel: { visible: true } }, {}, {}, {}]}
    />
  </Window>
);
