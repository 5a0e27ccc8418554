import { Button, Card, CheckBox, Icon, Label, Popup, Row } from '../kit';

const switches = [
  { name: 'check_0', label: '音 乐', picture: 'musical-notes' },
  { name: 'check_1', label: '音 效', picture: 'speaker-high-volume' },
];

export default (
  <Popup title="设 置">
    {switches.map(({ name, label, picture }) => (
      <Card padding={[14, 28, 14, 28]}>
        <Row gap={20}>
          <Icon picture={picture} size={56} />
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
