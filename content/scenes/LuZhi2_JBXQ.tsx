/*
 * Lays out two bonus cards, one above the other, over an area that closes the page; each shows a
 * group's name, its bonus and five heads.
 */
import { Box, CloseArea, CloseHint, Image, Label, Page, Sheet, View } from '../kit';

/**
 * The veil marks a member as missing; here it starts on heads 3 and 4, as n > 2 says. Heads are
 * 106 wide at a step of 116, so the fifth ends at 606 of 640.
 */
const Group = ({ i }: { i: number }) => (
  <View name={`view_${i}`} at={[40, 390 + 260 * (i - 1), 640, 240]}>
    <Sheet />
    <Label name="txt_name" look="heading" at={[36, 22, 300, 50]} sample="星光少女" />
    <Label
      name="txt_attr"
      look="good"
      fontSize={24}
      align="right"
      at={[300, 16, 304, 72]}
      sample={'羁绊加成:\n单艺人属性+5%'}
    />
    {[0, 1, 2, 3, 4].map((n) => (
      <View name={`view_head_${n}`} at={[36 + 116 * n, 90, 106, 106]}>
        <Image skin="ui/tongyong/pzk_4.png" at={[0, 0, 106, 106]} />
        <Image name="img_head" skin={`ui/icon/star_${n + 4}.png`} at={[9, 8, 88, 88]} />
        <Image
          name="image_mask"
          skin="ui/tongyong/veil.png"
          at={[4, 4, 98, 98]}
          alpha={0.55}
          visible={n > 2}
        />
      </View>
    ))}
  </View>
);

/** Members of one group who stand on the stage together. */
export default (
  <Page>
    <CloseArea />
    <Box name="box_groups" at={[0, 0, 720, 1280]} mouseThrough>
      <Group i={1} />
      <Group i={2} />
    </Box>
    <CloseHint />
  </Page>
);
