import { Body, Image, MoneyBar, Panel, Screen } from '../../kit';

/** All events that go on for a time. */
export default (
  <Screen title="音乐盛典" money={<MoneyBar at={[16, 12]} />} background="ui/yinyueshengdian1/bg_gala.jpg">
    <Body>
      <Image name="image_top" skin="ui/yinyueshengdian1/tu_top.png" at={[14, 158]} />
      <Panel name="panel" at={[0, 238, 720, 1042]} top={238} bottom={0} />
    </Body>
  </Screen>
);
