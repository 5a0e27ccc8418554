import { Button, Input, Label, Popup, Row, TextArea } from '../kit';

/** Writes the notes of a song down while it plays. */
export default (
  <Popup title="节 奏 编 辑" width={660} height={980}>
    <Row gap={16}>
      <Label text="歌曲" width={80} />
      <Input name="text_music" text="" grow sample="cp_1" />
    </Row>
    <Row gap={16}>
      <Label text="间隔" width={80} />
      <Input name="label_interval" text="1500" width={180} />
      <Label name="label_time" look="price" grow align="center" sample="12.350" />
      <Button name="btn_start" label="开 始" skin="small" />
    </Row>
    <TextArea name="text_config" text="" height={620} />
    <Label
      name="label_config"
      look="soft"
      wordWrap
      valign="top"
      grow
      sample="[时间，类型，分组，组内序号，长按时间，[位置]]"
    />
  </Popup>
);
