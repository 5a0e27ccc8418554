import { Box, Button, Icon, Image, ItemStars, Label, List, Window } from '../kit';

/** Which song goes into a place of the mix. */
export default (
  <Window title="选 择 材 料" height={1040}>
    <Box height={916}>
      <Label look="soft" text="至少需要" at={[180, 0, 100, 44]} />
      <ItemStars name="view_star" scale={0.9} at={[284, 6]} />
      <Image name="image_type" skin="ui/tongyong/tu_bqqb4.png" at={[290, 0, 92, 44]} visible={false} />
      <List
        name="list"
        cell="component.HeChengQiT_CPUI"
        columns={3}
        gap={28}
        at={[36, 56, 548, 744]}
        hideScrollBar
        sample={7}
      />
      <Box name="box_empty" at={[60, 220, 500, 290]} visible={false}>
        <Icon picture="optical-disk" at={[175, 0]} size={150} />
        <Label
          name="label_tips2"
          look="soft"
          fontSize={28}
          align="center"
          at={[0, 166, 500, 50]}
          sample="没有符合要求唱片"
        />
        <Label look="soft" text="试试其他曲风，或提升唱片星级" align="center" at={[0, 214, 500, 50]} />
      </Box>
      <Button name="btn_use" label="放 入" labelSize={36} at={[190, 816, 240, 96]} />
    </Box>
  </Window>
);
