/*
 * Builds the settings popup from a small table of sound switches, followed by a version label and
 * a button back to the login.
 */
import { Button, Card, CheckBox, Image, Label, Popup, Row } from '../kit';

/**
 * Each entry becomes one card: picture 'yinyue' loads ui/shezhi/tu_yinyue.png, and the name goes
 * to the checkbox, which starts selected.
 */
const switches = [
  { name: 'check_0', label: '音 乐', picture: 'yinyue' },
  { name: 'check_1', label: '音 效', picture: 'yinxiao' },
];

export default (
  <Popup title="设 置">
    {switches.map(({ name, label, picture }) => (
      <Card padding={[14, 28, 14, 28]}>
        <Row gap={20}>
          <Image skin={`ui/shezhi/tu_${picture}.png`} />
          <Label look="heading" text={label} grow />
          <CheckBox name={name} selected />
        </Row>
      </Card>
    ))}
    <Label name="lab_version" look="soft" align="center" sample="版本号：1.0.0" />
    <Row justify="center">
      <Button name="btn_back" label="返回登录" skin="secondary" />
    </Row>
  </Popup>
);
