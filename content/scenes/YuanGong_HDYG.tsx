import { Background, Box, CloseArea, CloseHint, Image, ItemCell, Label, Page, Ribbon } from '../kit';
import { figureSample } from '../kit/staff';

/** Somebody new stands in the door, and tells who he is. */
export default (
  <Page>
    <Background skin="ui/yuangong/bg_office.jpg" />
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[-40, 150, 800, 800]} alpha={0.8} />
    <Ribbon title="欢 迎 加 入" at={[120, 130, 480, 96]} />
    <Box name="box_staff" at={[110, 250, 500, 560]} sample={{ image_figure: figureSample(42, 6) }}>
      <Image skin="ui/yuangong/tu_zt.png" at={[50, 470, 400, 110]} />
      <Image name="image_figure" at={[234, 126, 1, 1]} scale={1.6} />
    </Box>
    <Image name="image_quality" skin="ui/yiren/tu_pzk5.png" at={[120, 270, 130, 80]} />
    <Box name="box_text" at={[40, 840, 640, 210]}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 640, 210]} mouseEnabled />
      <Image skin="ui/tongyong/ribbon_blue.png" at={[150, -44, 340, 96]} />
      <Label
        name="txt_name"
        look="white"
        fontSize={34}
        align="center"
        at={[200, -40, 240, 72]}
        sample="韩笑"
      />
      <Label
        name="lab_typer"
        fontSize={28}
        leading={8}
        wordWrap
        valign="top"
        at={[48, 66, 544, 116]}
        sample="金牌作曲人，旋律总在冲咖啡时冒出来。"
      />
    </Box>
    <Box name="box_reward" at={[210, 1060, 300, 130]}>
      <Image skin="ui/tongyong/glass.png" at={[0, 0, 300, 130]} />
      <ItemCell name="view_item0" size={100} at={[36, 14]} />
      <ItemCell name="view_item1" size={100} at={[164, 14]} />
    </Box>
    <CloseHint />
  </Page>
);
