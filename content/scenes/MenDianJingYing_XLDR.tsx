import { Box, Button, Image, Label, Popup, Stack } from '../kit';

/** Nothing but the boss is left in a city. */
export default (
  <Popup title="城 市 对 手">
    <Stack height={430}>
      <Image skin="ui/tongyong/rays.png" at={[86, -50, 380, 380]} alpha={0.8} />
      <Image skin="ui/tongyong/head.png" at={[166, 16, 220, 220]} />
      <Image name="image_head" skin="ui/icon/star_4.png" at={[178, 28, 196, 196]} />
      <Image name="image_type" skin="ui/tongyong/tu_sf1.png" at={[344, 12, 64, 64]} />
      <Label
        name="txt_name"
        look="heading"
        fontSize={40}
        align="center"
        at={[0, 244, 552, 60]}
        sample="地下唱片商"
      />
      <Box at={[66, 310, 420, 56]}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 420, 56]} />
        <Label look="soft" text="能力" align="right" at={[20, 0, 150, 54]} />
        <Label name="txt_force" look="price" fontSize={32} at={[190, 0, 210, 54]} sample="1.2万" />
      </Box>
      <Label name="txt_rate" look="bad" align="center" at={[0, 376, 552, 44]} sample="（失败概率较高）" />
    </Stack>
    <Label look="soft" align="center" text="战胜TA，就能前往下一座城市！" height={40} />
    <Box height={90}>
      <Button name="btn_go" label="前往挑战" width={260} at={[146, 0]} />
    </Box>
  </Popup>
);
