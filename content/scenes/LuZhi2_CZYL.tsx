import { Box, Card, Image, Inset, Label, List, ProgressBar, Window } from '../kit';

/** The music box and all its levels. */
export default (
  <Window title="音 乐 盒">
    <Card height={230} flow="stack">
      <Image skin="ui/luzhi_czyl/shine.png" at={[-16, 0, 220, 200]} />
      <Image skin="ui/icon/wp_radio.png" at={[14, 20, 160, 160]} />
      <Label name="label_lv" look="heading" at={[200, 12, 360, 48]} sample="音乐盒：LV.3" />
      <Label look="soft" text="SSR刷出概率" at={[200, 62, 170, 40]} />
      <Label name="label_ssr" look="price" at={[372, 62, 80, 40]} sample="+6%" />
      <Label look="soft" text="SP" at={[462, 62, 40, 40]} />
      <Label name="label_sp" look="price" at={[504, 62, 80, 40]} sample="+2%" />
      <ProgressBar name="pro" value={0.4} at={[200, 120, 370, 40]} />
      <Label
        name="txt_zj_desc"
        look="white"
        fontSize={24}
        align="center"
        at={[200, 120, 370, 40]}
        sample="18/26"
      />
    </Card>
    <Box height={40}>
      <Label look="soft" text="拥有的唱片越多，音乐盒等级越高" align="center" at={[0, 0, 620, 40]} />
    </Box>
    <Inset grow>
      <List name="list" cell="component.LuZhi2T_CZYLUI" columns={1} gap={8} sample={12} />
    </Inset>
  </Window>
);
