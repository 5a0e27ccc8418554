/*
 * Offers two ideas side by side, each card with its staff member, texts, two item cells and a
 * button to accept it. Both cards come from one function and use the same inner names, so a lookup
 * has to go through view_0 or view_1 first.
 */
import { Box, Button, CloseButton, Image, ItemCell, Label, Page, Ribbon, View } from '../kit';

/**
 * One row for each card, in the order type, name, description. The card reads them by position:
 * for card 1, [1] puts 校园电台 in txt_name and [0] puts 必定获得 in txt_type, so reordering a row mixes
 * up the labels.
 */
const samples = [
  ['可能获得', '街头快闪', '带上音响去步行街唱一首，路人的手机就是最好的广告！'],
  ['必定获得', '校园电台', '我和几所大学的电台都很熟，午休时间保证天天播。'],
] as const;

/** Somebody with his idea, and what it can bring. */
const idea = (i: 0 | 1) => (
  <View name={`view_${i}`} at={[18 + 350 * i, 310, 334, 690]}>
    <Image name="image_bg" skin={`ui/faxingbu/tu_lg${i + 1}.png`} at={[0, 0, 334, 690]} />
    <Image name="image_icon" skin={`ui/icon/yg_${i + 1}.png`} at={[57, 30, 220, 220]} />
    <Box at={[67, 216, 200, 52]}>
      <Label night={[0, 0, 200, 50]} name="txt_staff" align="center" at={[10, 2, 180, 44]} sample="阿乐" />
    </Box>
    <Label
      name="txt_name"
      look="heading"
      fontSize={34}
      align="center"
      at={[16, 276, 302, 50]}
      sample={samples[i][1]}
    />
    <Label
      name="txt_desc"
      fontSize={24}
      wordWrap
      valign="top"
      align="center"
      at={[24, 328, 286, 108]}
      sample={samples[i][2]}
    />
    <Label
      name="txt_type"
      look="good"
      fontSize={24}
      align="center"
      at={[16, 438, 302, 36]}
      sample={samples[i][0]}
    />
    <ItemCell name="item0" size={80} at={[78, 478]} />
    <ItemCell name="item1" size={80} at={[176, 478]} />
    <Button name="btn_sure" label="采 纳" skin={i ? 'green' : 'pink'} width={220} at={[57, 580]} />
  </View>
);

/** The staff has ideas for a release. */
export default (
  <Page>
    <Ribbon title="灵感来了" y={204} centerX={0} />
    {idea(0)}
    {idea(1)}
    <CloseButton at={[632, 204]} />
  </Page>
);
