import { Body, Button, Label, List, MoneyBar, Screen } from '../kit';

/** The amusement park and its games. */
export default (
  <Screen
    title="星光游乐园"
    money={[<MoneyBar at={[16, 12]} />, <Button name="image_tip" skin="help" at={[14, 74]} />]}
    background="ui/youxizhongxin/tu_di3.jpg"
  >
    <Body>
      <Label
        night={[110, 184, 500, 60]}
        text="每天都有不同的游戏开放，快来玩吧！"
        align="center"
        at={[120, 186, 480, 54]}
      />
      <List
        name="list"
        cell="component.YouLeYuanT_1UI"
        columns={1}
        gap={18}
        at={[14, 262, 692, 990]}
        top={262}
        bottom={20}
        hideScrollBar
        sample={3}
      />
    </Body>
  </Screen>
);
