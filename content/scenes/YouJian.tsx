/*
 * Lays out the mailbox popup, a list of mails above two buttons that act on all of them.
 */
import { Button, CloseHint, Inset, List, Popup, Row } from '../kit';
import { Empty } from '../kit/empty';

/**
 * The first row has no image_icon, so the sample shows rows with and without a picture of their
 * own.
 */
const mails = [
  { lb_title: '艺人通告' },
  { lb_title: '海外发行排行奖励', image_icon: 'ui/youjian/tu_youjian4.png' },
  { lb_title: '欢迎来到音乐公司', image_icon: 'ui/youjian/tu_youjian2.png' },
];

/**
 * With close set to none, the hint at the bottom stands in for a close button.
 */
export default (
  <Popup title="邮 件" width={688} height={980} close="none">
    <Inset grow>
      <List name="list" cell="component.YouJian_TUI" columns={1} gap={10} grow sample={mails} />
      <Empty title="暂时没有邮件" hint="有新消息时会送到这里" at={[20, 200, 580, 300]} />
    </Inset>
    <Row justify="around" height={90}>
      <Button name="btn_remove" label="一键删除" skin="secondary" />
      <Button name="btn_receive" label="一键领取" skin="green" />
    </Row>
    <CloseHint name="txt_hint" y={1056} />
  </Popup>
);
