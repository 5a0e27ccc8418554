import { Box, Image, Label, Popup } from '../kit';

/** Another designer runs the music box. */
export default (
  <Popup title="新 设 计 师" width={600} close="beside">
    <Box height={330}>
      <Image skin="ui/tongyong/rays.png" at={[76, -20, 380, 380]} alpha={0.6} />
      <Image name="image_quality" skin="ui/gequchuangzuo/tu_sjsk5.png" at={[136, 24, 260, 260]} />
      <Image name="image_sjs_head" skin="ui/gequchuangzuo/sjs_3.png" at={[154, 40, 224, 224]} />
      <Image name="image_q" skin="ui/tongyong/pzk_yr5.png" at={[136, 24, 260, 260]} />
    </Box>
    <Label name="txt_sjs_name" look="heading" align="center" height={54} sample="顾夜白" />
    <Label
      name="txt_sjs_desc"
      align="center"
      wordWrap
      leading={8}
      height={110}
      sample="只在午夜写歌的制作人。据说他的录音棚里，连时钟都是四四拍。"
    />
  </Popup>
);
