import { Button, Counter, Image, Inset, Label, Popup, Row, Stack } from '../kit';

/** Asks before all missing fragments are robbed. */
export default (
  <Popup title="一 键 创 作">
    <Inset height={300}>
      <Stack grow>
        <Image skin="ui/tongyong/glow.png" at={[146, -16, 230, 210]} />
        <Image skin="ui/icon/wp_musical-notes.png" at={[196, 6, 130, 130]} />
        <Label
          text="自动争夺所有缺少的碎片，直到收集完成，或者次数与争夺票用完。"
          align="center"
          wordWrap
          leading={8}
          at={[20, 148, 482, 110]}
        />
      </Stack>
    </Inset>
    <Row justify="between">
      <Label name="label_count" width={320} height={52} sample="今日剩余次数：4/5" />
      <Counter image="image_zdp" icon="ui/icon/item_654.png" label="txt_zd" sample="3" />
    </Row>
    <Row justify="center" gap={36}>
      <Button name="btn_0" label="取 消" skin="secondary" />
      <Button name="btn_1" label="开 始" />
    </Row>
  </Popup>
);
