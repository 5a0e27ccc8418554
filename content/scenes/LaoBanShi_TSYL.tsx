/*
 * Lays out a popup that previews one company scale at a time: badge and name on top with arrow
 * buttons at the sides, three gains and the unlocked place below, then two reward panels. The box
 * has a fixed height and its children have fixed positions, so an added row means moving those
 * beneath it.
 */
import { Box, Button, CompanyBadge, Image, ItemCell, Label, Popup } from '../kit';

/**
 * Panel, caption and four reward cells, all placed from y. The panel is 138 high, so the calls
 * with 446 and 600 leave 16 between them and end at 738, inside the box of 780. The name prefix
 * keeps view_daily0 and view_item0 apart.
 */
const rewards = (text: string, name: string, y: number) => [
  <Image skin="ui/tongyong/inset.png" at={[0, y, 552, 138]} />,
  <Label look="soft" text={text} at={[20, y + 6, 300, 36]} />,
  [0, 1, 2, 3].map((i) => <ItemCell name={`${name}${i}`} at={[54 + 122 * i, y + 48]} />),
];

/** What each scale of the company gives. */
export default (
  <Popup title="规 模 预 览">
    <Box height={780}>
      <CompanyBadge name="view_dw" size={170} at={[191, 0]} />
      <Image name="img_cur" skin="ui/laobanshi/tu_dangqian.png" at={[221, 160]} />
      <Label name="lab_name" look="heading" align="center" at={[0, 204, 552, 46]} sample="知名唱片行" />
      <Button name="btn_left" skin="prev" at={[60, 60]} />
      <Button name="btn_right" skin="next" at={[424, 60]} />
      {[0, 1, 2].map((i) => (
        <Label
          name={`lab_add${i}`}
          look="good"
          align="center"
          at={[0, 256 + 44 * i, 552, 44]}
          sample={['企业效益：+3600/时', '艺人等级上限：25', '唱片销量：+6%'][i]}
        />
      ))}
      <Label
        name="lab_scene"
        look="price"
        align="center"
        at={[0, 392, 552, 44]}
        sample="场景区域解锁：滨江写字楼"
      />
      {rewards('每日奖励', 'view_daily', 446)}
      {rewards('晋升奖励', 'view_item', 600)}
    </Box>
  </Popup>
);
