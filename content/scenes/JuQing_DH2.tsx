/*
 * Lays out a phone call in stages: box_0 with the incoming call is visible at first, while box_1
 * for the call itself and box_talk for the conversation start hidden. The phone is drawn in both
 * of the first two, under different label names so that each can be filled separately. In box_1
 * its hint is empty because txt_state occupies the same place. btn_refuse1 stands outside the
 * boxes and so stays on screen through all stages.
 */
import { Box, Button, Image, Label, Page } from '../kit';

/**
 * Shared by both speech labels so that their lines break alike. Aligning to the top keeps the
 * first line still while more text is added below it.
 */
const text = { fontSize: 28, leading: 8, valign: 'top', wordWrap: true } as const;

/**
 * The ring grows while it fades and is gone at frame 30, so the jump back to the start of a repeat
 * is not seen. The phone shakes for 15 frames and rests for 15, half a second each. Both sit in
 * box_1 and show only while that box does.
 */
const ring = {
  fps: 30,
  tracks: {
    'img_ring.scale': { 0: 0.8, 30: 1.7 },
    'img_ring.alpha': { 0: 0.8, 30: 0 },
    'img_phone.angle': { 0: 0, 3: -14, 6: 14, 9: -14, 12: 14, 15: 0, 30: 0 },
  },
} as const;

/** The face of the phone, with who calls. */
const Phone = ({ name, hint }: { name: string; hint: string }) => (
  <>
    <Image skin="ui/juqing/tu_shouji.png" at={[0, 0, 500, 840]} mouseEnabled />
    <Label name={name} look="white" fontSize={44} align="center" at={[40, 480, 420, 64]} sample="秘书" />
    <Label look="white" text={hint} align="center" at={[40, 546, 420, 40]} alpha={0.85} />
  </>
);

/** Somebody calls, and talks with the player. */
export default (
  <Page animations={{ ani1: ring }}>
    <Box name="box_0" at={[110, 150, 500, 840]}>
      <Phone name="txt_name0" hint="邀请你通话……" />
      <Image name="img_head0" skin="ui/icon/npc_5.png" at={[130, 200, 240, 240]} />
      <Button name="btn_refuse" skin="ui/juqing/btn_guaduan.png" stateNum={1} at={[70, 650, 130, 130]} />
      <Button name="btn_accept" skin="ui/juqing/btn_jieting.png" stateNum={1} at={[300, 650, 130, 130]} />
    </Box>
    <Box name="box_1" at={[0, 0, 720, 1280]} visible={false}>
      <Box at={[110, 150, 500, 840]}>
        <Phone name="txt_call_name" hint="" />
        <Image name="img_ring" skin="ui/juqing/tu_quan.png" at={[130, 200, 240, 240]} middle alpha={0} />
        <Image name="img_call" skin="ui/icon/npc_5.png" at={[130, 200, 240, 240]} />
        <Label name="txt_state" look="white" align="center" at={[40, 546, 420, 40]} sample="" />
        <Image name="img_phone" skin="ui/icon/wp_telephone-receiver.png" at={[210, 90, 80, 80]} middle />
      </Box>
      <Box name="box_accept" at={[110, 800, 500, 130]}>
        <Button name="btn_accept1" skin="ui/juqing/btn_jieting.png" stateNum={1} at={[185, 0, 130, 130]} />
      </Box>
    </Box>
    <Box name="box_talk" at={[0, 760, 720, 480]} visible={false}>
      <Box name="box_left" at={[0, 0, 720, 480]} visible={false}>
        <Image name="img_left" skin="ui/icon/lead_1.png" at={[14, 0, 280, 280]} />
        <Image skin="ui/tongyong/window.png" at={[20, 246, 680, 216]} />
        <Label name="lab_typer" {...text} at={[62, 284, 596, 150]} sample="喂？" />
      </Box>
      <Box name="box_right" at={[0, 0, 720, 480]} visible={false}>
        <Image name="img_right" skin="ui/icon/npc_5.png" at={[426, 0, 280, 280]} />
        <Image skin="ui/tongyong/window.png" at={[20, 246, 680, 216]} />
        <Label name="lab_typer1" {...text} at={[62, 284, 596, 150]} sample="董事长，好消息！" />
      </Box>
    </Box>
    <Button name="btn_refuse1" skin="ui/juqing/btn_guaduan.png" stateNum={1} at={[590, 60, 100, 100]} />
  </Page>
);
