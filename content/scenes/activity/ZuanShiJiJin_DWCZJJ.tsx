/*
 * Builds a popup that sets two amounts in a card above a line of text and a purchase button. Both
 * amount rows come from one helper, which keeps their plate, caption, gem and number aligned.
 */
import { Box, Button, Card, Icon, Image, Label, Popup } from '../../kit';

/**
 * The y counts from the top of the card: rows at 208 and 308, each 84 high, leave 16 between them.
 */
const amount = (name: string, text: string, y: number, sample: string) => (
  <Box at={[26, y, 500, 84]}>
    <Image skin="ui/tongyong/inset.png" at={[0, 0, 500, 84]} />
    <Label text={text} at={[24, 16, 230, 52]} />
    <Icon picture="gem-stone" size={52} at={[262, 16]} />
    <Label name={name} look="price" fontSize={36} at={[326, 14, 166, 56]} sample={sample} />
  </Box>
);

/** What the diamond fund brings, before it is bought. */
export default (
  <Popup title="钻 石 基 金">
    <Card height={420} flow="stack">
      <Image skin="ui/tongyong/glow.png" at={[166, -30, 220, 220]} />
      <Icon picture="gem-stone" size={130} at={[158, 28]} angle={-8} />
      <Icon picture="gem-stone" size={110} at={[278, 52]} angle={10} />
      {amount('lab_count_0', '累计可获得', 208, '1.28万')}
      {amount('lab_count_1', '当前可领取', 308, '2600')}
    </Card>
    <Label look="soft" text="一次购买，随企业成长返还钻石" align="center" />
    <Box height={88}>
      <Button name="btn_buy" label="￥ 98 购买" self="center" centerX={0} />
    </Box>
  </Popup>
);
