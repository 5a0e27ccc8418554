import { Box, Image, Panel } from './boxes';
import { Button, CloseButton } from './buttons';
import type { Nested } from './controls';
import { Input } from './fields';
import { Icon, VipBadge } from './game';
import type { SceneChild, SceneElement } from './jsx-runtime';
import { Label } from './texts';
import { Page, Ribbon, Sheet } from './windows';

interface SheetOptions extends Nested {
  title: string | SceneElement;
  /** A picture behind the sheet, where no other page can be seen. */
  background?: string;
  children?: SceneChild;
}

/** A tall sheet of paper for long lists of people and what they say. */
export const TallSheet = ({ title, children, ...page }: SheetOptions) => (
  <Page {...page}>
    <Box at={[16, 110, 688, 1090]}>
      <Sheet />
    </Box>
    <Ribbon title={title} y={76} centerX={0} />
    <CloseButton x={650} y={88} />
    {children}
  </Page>
);

/** The lines of a chat from `top` on, and where the player writes his own. */
export const Talk = ({ top }: { top: number }) => (
  <Box name="box_channel" at={[0, 0, 720, 1280]} mouseThrough>
    <Panel name="panel_chat" at={[30, top, 660, 1054 - top]}>
      <Box name="box_panel" at={[0, 0, 660, 1054 - top]} />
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
);

/** Another company in a list: head, sex, title, name, and its ability or a line about it. */
export const Person = ({ nameX }: { nameX: number }) => (
  <>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 660, 130]} />
    <Image skin="ui/tongyong/head.png" at={[18, 12, 100, 100]} />
    <Image name="img_head" skin="ui/q_head/head_2.jpg" at={[27, 20, 82, 82]} />
    <VipBadge name="view_vip" size={76} at={[30, 92]} />
    <Image name="img_sex" skin="ui/tongyong/tu_nan.png" at={[nameX - 146, 22, 34, 34]} />
    <Image name="img_ch" skin="ui/chenghao/ch_1.png" at={[nameX - 104, 23, 96, 32]} />
    <Label name="txt_name" fontSize={28} at={[nameX, 18, 450 - nameX, 42]} sample="小糖果" />
    <Box name="box_force" at={[140, 68, 300, 42]}>
      <Icon picture="flexed-biceps" size={38} at={[0, 2]} />
      <Label name="txt_force" look="price" at={[48, 0, 250, 42]} sample="12.8万" />
    </Box>
    <Label
      name="txt_desc"
      look="soft"
      at={[140, 68, 320, 42]}
      visible={false}
      sample="神秘的音乐人，实力深不可测。"
    />
  </>
);
