import { Box, Image, ItemCell, Label, Popup } from '../kit';

/** What a game of the park asks for. */
export default (
  <Popup title="游戏目标" background="ui/youxizhongxin/tu_di3.jpg">
    <Label name="label_target" look="heading" align="center" wordWrap height={90} sample="获得300分" />
    <Box height={140}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 552, 140]} />
      {[0, 1, 2, 3].map((i) => (
        <ItemCell name={`item_${i}`} size={104} at={[34 + 126 * i, 18]} />
      ))}
    </Box>
  </Popup>
);
