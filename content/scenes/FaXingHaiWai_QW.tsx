import { Box, Button, Icon, Image, Label, Popup, RichText } from '../kit';

/** A record could be sold abroad, in one of two markets. */
export default (
  <Popup title="走 向 海 外" height={820}>
    <Box height={680}>
      <Box name="box_cp" at={[-171, 0, 700, 230]}>
        <Image skin="ui/luzhi/disc.png" at={[376, 14, 200, 200]} />
        <Image name="image_head" skin="ui/icon/cp_24.jpg" at={[290, 14, 200, 200]} />
      </Box>
      <Icon picture="airplane-departure" at={[452, 30]} size={110} />
      <RichText
        name="label_tips"
        fontSize={27}
        align="center"
        at={[10, 240, 532, 110]}
        sample="由于您的唱片《霓虹心跳》口碑爆棚，我们的员工为唱片打通了海外市场。"
      />
      {[1, 2].map((i) => [
        <Image
          name={`image_market${i}`}
          skin={`ui/faxinghaiwai/tu_sc${i}.png`}
          at={[6 + 276 * (i - 1), 364, 264, 152]}
        />,
        <Image skin="ui/tongyong/night.png" at={[38 + 276 * (i - 1), 490, 200, 50]} />,
        <Label
          name={`label_market${i}`}
          look="white"
          align="center"
          at={[46 + 276 * (i - 1), 492, 184, 44]}
          sample={i === 1 ? '北美市场' : '欧洲市场'}
        />,
      ])}
      <Button name="btn_qw" label="立即前往" labelSize={36} at={[146, 566, 260, 100]} />
    </Box>
  </Popup>
);
