import { Body, Box, Button, Image, Screen } from '../kit';

/** Red packets of the guild, one beside the other. */
export default (
  <Screen title="抢红包" background="ui/tongyong/bg_gala.jpg">
    <Body>
      <Image skin="ui/tongyong/rays.png" at={[-40, 260, 800, 800]} alpha={0.35} />
      <Box name="panel_hb" at={[0, 200, 720, 900]} mouseThrough />
    </Body>
    <Box name="box_bottom" at={[0, 1146, 720, 120]}>
      <Button
        name="btn_sure"
        label="全部打开"
        width={260}
        at={[230, 6]}
        visible={false}
        sample={{ visible: true }}
      />
    </Box>
  </Screen>
);
