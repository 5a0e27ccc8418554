/*
 * Shows what a purchase gives at once and what the whole season gives, as two lists of the same
 * make above one button.
 */
import { Box, Button, Icon, Image, Label, List, Row, Window } from '../../kit';

/**
 * Returns a heading and a box as an array, so both become direct rows of the window. Each box
 * grows, which lets the two lists share the height that the fixed rows leave.
 */
const rewards = (name: string, text: string) => [
  <Label look="heading" fontSize={30} text={text} align="center" />,
  <Box grow>
    <Image skin="ui/tongyong/inset.png" left={0} right={0} top={0} bottom={0} />
    <List
      name={name}
      cell="component.T_wpk2UI"
      direction="vertical"
      columns={6}
      left={16}
      right={16}
      top={12}
      bottom={12}
      hideScrollBar
      sample={10}
    />
  </Box>,
];

/** What the pass of the season brings, before it is bought. */
export default (
  <Window title="品 牌 通 行 证" height={860}>
    <Row justify="center" gap={8}>
      <Label text="购买立即赠送 活跃度" />
      <Icon picture="fire" size={52} />
      <Label look="price" fontSize={40} text="700" />
    </Row>
    {rewards('list_cur', '购买后立即可领')}
    {rewards('list_total', '本季全部奖励')}
    <Row justify="center">
      <Button name="btn_buy" label="￥ 68 购买" width={260} />
    </Row>
  </Window>
);
