import { Body, Box, Button, Image, MoneyBar, Panel, Screen, View } from '../../kit';

/** The contests of the first days of a server. */
export default (
  <Screen title="魁首争夺" money={<MoneyBar at={[16, 12]} />} background="ui/kuishouzhengduo/bg_gala.jpg">
    <Body>
      <Image skin="ui/tongyong/glass.png" at={[0, 172, 720, 130]} />
      <Panel name="panel_btn" direction="horizontal" at={[0, 172, 720, 130]}>
        <Box at={[0, 0, 1160, 130]}>
          <Image name="img_select" skin="ui/kuishouzhengduo/tu_xz.png" at={[5, 8]} mouseEnabled={false} />
          {[0, 1, 2, 3, 4, 5, 6, 7].map((i) => (
            <Button
              name={`item${i}`}
              skin="ui/kuishouzhengduo/btn_records.png"
              anchorX={0.5}
              at={[75 + 143 * i, 16, 100, 104]}
            />
          ))}
        </Box>
      </Panel>
      <View name="view_ks" view="activity.KuiShouZhengDuo_PHBUI" at={[0, 306]} />
    </Body>
  </Screen>
);
