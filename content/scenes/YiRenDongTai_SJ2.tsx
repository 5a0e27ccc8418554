/*
 * Offers a place for one member of staff and previews what the event will bring. Several spots
 * hold two alternatives, the second hidden at first: box_effect and image_tips, box_fans and
 * lab_max_fans, box_staff and box_no. The page so opens as if a helper were chosen, the fans had
 * room to grow and staff were free. image_add is centred on view_head, both at (296, 194), and
 * takes no mouse input, so a click on the plus sign still reaches the head below it.
 */
import { Box, Button, Image, ItemCell, Label, Popup, View } from '../kit';

/**
 * Backs the two panels, the staff slot from y 96 to 390 and the expected gains from 404 to 636.
 * Both come before their contents in the box, because later nodes are drawn over earlier ones.
 */
const inset = 'ui/tongyong/inset.png';

/** Something has happened: somebody of the staff can go along. */
export default (
  <Popup title="突 发 事 件" width={660}>
    <Box height={700}>
      <Label
        align="center"
        wordWrap
        leading={8}
        text="现场需要有人照应！派一位公关部的员工去帮忙，艺人会收获更多粉丝。"
        at={[10, 0, 572, 84]}
      />
      <Image skin={inset} at={[0, 96, 592, 294]} />
      <View name="view_head" at={[216, 114, 160, 160]} mouseEnabled>
        <Image skin="ui/tongyong/card.png" at={[0, 0, 160, 160]} />
        <Image name="img_head" skin="ui/icon/yg_3.png" at={[10, 10, 140, 140]} />
        <Image name="image_mask" skin="ui/tongyong/veil.png" at={[2, 2, 156, 156]} visible={false} />
      </View>
      <Image
        name="image_add"
        skin="ui/tongyong/tu_jia1.png"
        at={[260, 158, 72, 72]}
        visible={false}
        mouseEnabled={false}
      />
      <Label name="label_tips" look="soft" align="center" at={[16, 280, 560, 40]} sample="点击上阵员工" />
      <Box name="box_effect" at={[196, 324, 200, 56]}>
        <Image name="img_effect" skin="ui/yirendongtai/tu_xg3.png" at={[15, 2, 170, 52]} />
      </Box>
      <Box name="image_tips" at={[96, 322, 400, 60]} middle visible={false}>
        <Label night={[0, 0, 400, 60]} align="center" text="派员工出席，效果更好！" at={[0, 0, 400, 58]} />
      </Box>
      <Label
        name="lab_tip"
        look="good"
        fontSize={24}
        at={[392, 170, 190, 60]}
        wordWrap
        text="将消耗1点行动力"
      />
      <Image skin={inset} at={[0, 404, 592, 232]} />
      <Label look="heading" fontSize={30} text="预计收获" at={[24, 414, 200, 46]} />
      <Box name="box_fans" at={[20, 468, 260, 150]}>
        <Image skin="ui/icon/wp_busts-in-silhouette.png" at={[30, 34, 80, 80]} />
        <Label name="lab_fans" look="price" fontSize={40} at={[120, 34, 140, 80]} sample="1.2万" />
      </Box>
      <Label
        name="lab_max_fans"
        look="bad"
        align="center"
        wordWrap
        text="艺人粉丝已达上限"
        at={[24, 490, 250, 90]}
        visible={false}
      />
      <Box name="box_reward" at={[300, 468, 280, 150]}>
        {[0, 1].map((i) => (
          <ItemCell name={`view_reward_${i}`} size={100} at={[20 + 124 * i, 24]} />
        ))}
      </Box>
      <Box name="box_staff" at={[0, 650, 592, 44]}>
        <Label look="soft" align="center" text="公关部员工随时待命" at={[0, 0, 592, 40]} />
      </Box>
      <Box name="box_no" at={[0, 650, 592, 44]} visible={false}>
        <Label look="bad" align="center" text="公关部员工都累了，艺人可以自己出席" at={[0, 0, 592, 40]} />
      </Box>
    </Box>
    <Button name="btn_sure" label="出 席" skin="green" width={260} self="center" />
  </Popup>
);
