/*
 * Lays out the popup for earnings made while away: the sum, the time away beside its maximum, a
 * line on the VIP bonus, and two buttons.
 */
import { Button, Image, Inset, Label, Popup, Row, Stack } from '../kit';

/**
 * The glow and the icon share a centre, 156 + 110 and 206 + 60 both giving 266, so they have to be
 * moved together.
 */
export default (
  <Popup title="离 线 收 益">
    <Label align="center" text="老板，您不在的时候，大家也在努力赚钱！" />
    <Inset height={250}>
      <Stack grow>
        <Image skin="ui/tongyong/glow.png" at={[156, 0, 220, 220]} />
        <Image skin="ui/icon/item_19.png" at={[206, 24, 120, 120]} />
        <Label
          name="label_profit"
          look="price"
          fontSize={52}
          align="center"
          at={[0, 146, 524, 70]}
          sample="128.5万"
        />
      </Stack>
    </Inset>
    <Row justify="between">
      <Label name="label_offline_time" look="soft" width={290} sample="离线时间：08时20分" />
      <Label name="label_max_time" look="soft" align="right" width={250} sample="最大累计：14小时" />
    </Row>
    <Label
      name="label_vip"
      look="price"
      fontSize={26}
      align="center"
      height={40}
      sample="VIP3：增加累计时间3小时"
    />
    <Row justify="center" gap={36}>
      <Button name="btn_0" label="收 下" />
      <Button name="btn_1" label="提升VIP" skin="secondary" />
    </Row>
  </Popup>
);
