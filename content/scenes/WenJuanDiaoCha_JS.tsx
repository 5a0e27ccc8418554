import { Box, Icon, Label, Popup, Row } from '../kit';

/** Thanks the player for his answers. */
export default (
  <Popup title="感谢参与" width={600}>
    <Row justify="center">
      <Icon picture="love-letter" size={140} />
    </Row>
    <Label
      name="lab_typer"
      fontSize={28}
      leading={10}
      wordWrap
      valign="top"
      height={170}
      sample="感谢您的填写，问卷奖励已通过邮件的方式发送至游戏内邮箱，请您查收。"
    />
    <Box name="box_click" at={[0, 60, 600, 420]} mouseEnabled />
  </Popup>
);
