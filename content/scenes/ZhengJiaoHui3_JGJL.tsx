import { Button, Image, ItemCell, Label, Popup, Stack } from '../kit';

/** What the stocks of a week have become. */
export default (
  <Popup title="股 市 结 算" width={640}>
    <Label
      name="label_desc"
      fontSize={28}
      align="center"
      wordWrap
      height={96}
      sample="股市今日休市，您的股票已全数交割，并获得股金：1.3万"
    />
    <Stack height={240}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 572, 240]} />
      <Image skin="ui/tongyong/glow.png" at={[46, -4, 220, 220]} />
      <Image skin="ui/tongyong/glow.png" at={[306, -4, 220, 220]} />
      {[0, 1].map((i) => (
        <>
          <ItemCell name={`view_item${i}`} size={132} at={[90 + 260 * i, 30]} />
          <Label
            name={`label_name${i}`}
            look="heading"
            fontSize={28}
            align="center"
            at={[56 + 260 * i, 176, 200, 44]}
            sample={['股金', '红包密钥'][i]}
          />
        </>
      ))}
    </Stack>
    <Button name="btn_use" label="领 取" self="center" />
  </Popup>
);
