import { Background, Box, CloseButton, Image, Label, Page, Ribbon } from '../kit';
import { OutfitDetails } from '../kit/outfit';

/** A single outfit that somebody has shown. */
export default (
  <Page>
    <Background skin="ui/yigui/bg_yigui.jpg" />
    <Box at={[0, 0, 720, 1280]} mouseThrough>
      <Image name="image_ava" at={[245, 340, 230, 330]} />
      <Label
        glass={[180, 730, 360, 60]}
        name="txt_name"
        fontSize={32}
        align="center"
        at={[190, 732, 340, 54]}
        sample="星光礼服"
      />
    </Box>
    <Box name="box_bottom" at={[0, 830, 720, 450]} mouseThrough>
      <Box at={[10, 6, 700, 420]} mouseThrough>
        <OutfitDetails
          folder="rongyutuisong"
          skill={{ box: 'box_skill', name: 'txt_skill', text: 'txt_desc', icon: 'view_spell_detail' }}
        />
      </Box>
    </Box>
    <Box name="box_top" at={[0, 0, 720, 176]} mouseThrough>
      <Ribbon title="造 型" y={72} centerX={0} />
      <CloseButton at={[632, 74]} />
    </Box>
  </Page>
);
