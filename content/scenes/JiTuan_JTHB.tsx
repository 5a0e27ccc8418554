import { Box, Button, Image, Label, List, Window } from '../kit';

/** Red packets that the player can send to his guild. */
export default (
  <Window title="发红包" height={860}>
    <Box height={730}>
      <Button name="image_doubt" skin="help" at={[0, -20]} />
      <Label look="soft" align="center" text="充值获得红包，和商会的伙伴一起分享" at={[80, -10, 520, 50]} />
      <Image skin="ui/tongyong/inset.png" at={[-10, 60, 640, 550]} />
      <List
        name="list_packet"
        cell="component.JiTuanT_JTHBUI"
        columns={1}
        gap={10}
        at={[0, 72, 620, 526]}
        sample={['音乐币红包', '钻石红包', '豪华红包'].map((txt_name) => ({ txt_name }))}
      />
      <Button name="btn_sure" label="前往充值" width={240} at={[190, 628]} />
    </Box>
  </Window>
);
