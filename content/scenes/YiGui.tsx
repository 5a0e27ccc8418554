import { Background, Box, Button, CloseButton, Image, List, MoneyBar, Page, Ribbon } from '../kit';
import { OutfitDetails } from '../kit/outfit';

/** The wardrobe of an artist: what he can wear, and how it looks on him. */
export default (
  <Page>
    <Background skin="ui/yigui/bg_yigui.jpg" />
    <Box at={[0, 0, 720, 1280]} mouseThrough>
      <Image name="image_ava" at={[245, 262, 230, 330]} />
    </Box>
    <Box name="box_bottom" at={[0, 650, 720, 630]} mouseThrough>
      <List
        name="list"
        cell="component.YiGui_TUI"
        direction="horizontal"
        spaceX={10}
        at={[10, 0, 700, 214]}
        hideScrollBar
        sample={4}
      />
      <Box at={[10, 216, 700, 410]} mouseThrough>
        <OutfitDetails
          folder="yigui"
          skill={{ name: 'txt_skill_name', text: 'txt_skill_desc', icon: 'view_skill' }}
          button={
            <Button name="btn_manager" label="属性总览" skin="small_green" width={160} at={[516, 14]} />
          }
        />
      </Box>
    </Box>
    <Box name="box_top" at={[0, 0, 720, 176]} mouseThrough>
      <MoneyBar at={[16, 12]} />
      <Ribbon title="衣 柜" y={72} centerX={0} />
      <CloseButton at={[632, 74]} />
    </Box>
  </Page>
);
