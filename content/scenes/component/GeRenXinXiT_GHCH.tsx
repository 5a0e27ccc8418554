/*
 * Lays out a card whose right side has three states in one area: a button to wear the title, one
 * to take it off, and a text with the condition. Only the first starts visible.
 */
import { Box, Button, Image, Label, View } from '../../kit';

/**
 * Pictures run against the index: box_0 shows item_3 and box_2 shows item_1. The last box ends at
 * 394, just before the condition text at 402.
 */
const place = (i: number) => (
  <Box name={`box_${i}`} at={[22 + 126 * i, 84, 120, 40]}>
    <Image name={`img_${i}`} skin={`ui/tongyong/item_${3 - i}.png`} at={[0, 0, 40, 40]} />
    <Label name={`lab_${i}`} look="good" fontSize={24} at={[44, 0, 76, 40]} sample="+60" />
  </Box>
);

/** A title, what it adds, and how to get it. */
export default (
  <View width={592} height={142}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 592, 142]} />
    <Image name="img_ch" skin="ui/chenghao/ch_5.png" at={[20, 18, 168, 56]} />
    <Label name="txt_time" look="bad" fontSize={24} at={[200, 24, 380, 42]} sample="6天12时后失效" />
    {[0, 1, 2].map(place)}
    <Button name="btn_up" label="佩 戴" skin="small" at={[434, 34]} />
    <Button name="btn_down" label="卸 下" skin="small_blue" at={[434, 34]} visible={false} />
    <Box name="box_hq" at={[402, 66, 180, 70]} visible={false}>
      <Label
        name="txt_tj"
        look="soft"
        fontSize={24}
        wordWrap
        align="center"
        at={[0, 0, 180, 70]}
        sample="企业等级达到10级获得"
      />
    </Box>
  </View>
);
