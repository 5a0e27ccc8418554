import {
  Box,
  Button,
  CloseButton,
  Image,
  Input,
  Label,
  List,
  Page,
  Panel,
  Ribbon,
  Sheet,
  TabButton,
  Tabs,
} from '../kit';
import { Empty } from '../kit/empty';

const channels = ['本 服', '商 会', '私 聊', '评 奖'];

export default (
  <Page>
    <Box at={[16, 110, 688, 1090]}>
      <Sheet />
    </Box>
    <Ribbon title="聊 天" y={76} centerX={0} />
    <CloseButton x={640} y={88} />
    <Tabs name="btn_tab" at={[0, 188, 720, 76]}>
      {channels.map((label, i) => (
        <TabButton name={`item${i}`} label={label} at={[71 + 145 * i, 0, 140, 76]} />
      ))}
    </Tabs>
    <Image skin="ui/tongyong/inset.png" at={[24, 270, 672, 800]} />
    <List
      name="list_sl"
      cell="component.LiaoTianT_SLUI"
      columns={1}
      gap={4}
      at={[30, 284, 660, 770]}
      visible={false}
    />
    <Empty title="还没有消息" hint="有人说话时会显示在这里" at={[80, 500, 560, 300]} />
    <Box name="box_channel" at={[0, 0, 720, 1280]} mouseThrough>
      <Panel name="panel_chat" at={[30, 284, 660, 770]}>
        <Box name="box_panel" at={[0, 0, 660, 770]} />
      </Panel>
      <Box name="box_input" at={[30, 1086, 660, 80]}>
        <Button name="btn_face" skin="ui/liaotian/btn_face.png" at={[4, 2, 76, 76]} />
        <Input name="txt_input" prompt="点击输入聊天内容" at={[90, 4, 404, 72]} />
        <Label name="txt_cd" look="soft" fontSize={28} align="center" at={[90, 4, 404, 72]} visible={false} />
      </Box>
      <Button name="btn_send" label="发 送" x={530} y={1086} width={156} height={80} />
      <Box name="box_face" at={[76, 806, 568, 268]} visible={false}>
        <Image skin="ui/tongyong/window.png" at={[0, 0, 568, 268]} mouseEnabled />
        <Panel name="panel_face" at={[24, 20, 524, 232]} />
      </Box>
    </Box>
  </Page>
);
