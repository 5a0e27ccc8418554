/*
 * Lays out the market screen from top to bottom: title and bonus, a strip of stages with arrows on
 * either side, sales progress, rewards and the action row. Several parts share a place and take
 * turns. The hidden box_leader starts at 350 and covers the strip's area at 360 to 660; its
 * caption, at 650 to 750, also reaches into box_sale, which starts at 690. Likewise image_done, at
 * 240 to 560, covers btn_sure at 256 to 556, so whatever shows one of these has to hide its
 * counterpart.
 */
import { Badge, Box, Button, Image, ItemCell, Label, MoneyBar, ProgressBar, RichText, Screen } from '../kit';

/**
 * One dark backing is stretched to quite different sizes, from 170 by 46 under the gift progress
 * to 600 by 124 under the title. It is drawn before the text in each group, because later children
 * lie on top; moving it after a label would cover the label.
 */
const night = 'ui/tongyong/night.png';
/**
 * Backs the reward panel, 600 wide. The five item cells on it are 96 wide and step by 110 from 34,
 * so they start at 34, 144, 254, 364 and 474 and the last ends at 570. A sixth would run past the
 * panel.
 */
const card = 'ui/tongyong/card.png';

/** The market of the town: stage by stage, and then whoever leads it. */
export default (
  <Screen
    money={[
      <MoneyBar at={[16, 12]} />,
      <Label look="title" text="市场占领" at={[24, 78, 250, 80]} />,
      <Button name="btn_tips" skin="help" at={[270, 82]} />,
      <Button name="btn_time" skin="ui/icon/wp_hourglass-done.png" at={[360, 80, 76, 76]} />,
      <Box name="box_time" at={[120, 176, 480, 66]} visible={false}>
        <Image skin={night} at={[0, 0, 480, 66]} />
        <Label
          name="txt_time"
          look="white"
          align="center"
          at={[10, 0, 460, 64]}
          sample="挑战倒计时：6天23时"
        />
      </Box>,
    ]}
  >
    <Image name="image_bg" skin="ui/shichangzhanling/ty_gk.jpg" at={[0, -160, 720, 1600]} />
    <Box at={[60, 190, 600, 124]}>
      <Image skin={night} at={[0, 0, 600, 124]} />
      <Label
        name="txt_title"
        look="white"
        color="#ffe27a"
        fontSize={42}
        align="center"
        at={[20, 6, 560, 62]}
        sample="街角试听会"
      />
      <RichText
        name="txt_add"
        look="white"
        align="center"
        at={[20, 68, 560, 46]}
        sample="本期加成：摇滚 曲风唱片销量+20%"
      />
    </Box>
    <Box name="box_strip" at={[0, 360, 720, 300]} mouseThrough />
    <Image name="image_left" skin="ui/tongyong/btn_prev.png" at={[0, 460, 60, 60]} visible={false} />
    <Image name="image_right" skin="ui/tongyong/btn_next.png" at={[660, 460, 60, 60]} visible={false} />
    <Box name="box_leader" at={[60, 350, 600, 420]} visible={false} mouseThrough>
      <Image skin="ui/tongyong/rays.png" at={[90, -40, 420, 420]} alpha={0.8} />
      <Image skin="ui/icon/wp_trophy.png" at={[190, 50, 220, 220]} />
      <Image skin={night} at={[0, 300, 600, 100]} />
      <RichText
        name="txt_leader"
        look="white"
        fontSize={28}
        align="center"
        at={[20, 300, 560, 98]}
        sample="与本地唱片销量龙头企业进行角逐（0/1）"
      />
    </Box>
    <Box name="box_sale" at={[60, 690, 600, 96]}>
      <Image skin={night} at={[0, 0, 600, 96]} />
      <Label look="white" fontSize={24} text="总销量" at={[28, 4, 120, 38]} />
      <ProgressBar name="pro" at={[24, 44, 552, 40]} sample={0.5} />
      <Label name="txt_sale" look="white" align="center" at={[24, 43, 552, 38]} sample="8000/1.6万" />
    </Box>
    <Box at={[60, 806, 600, 176]}>
      <Image skin={card} at={[0, 0, 600, 176]} />
      <Label
        name="txt_reward"
        look="heading"
        fontSize={30}
        align="center"
        at={[20, 8, 560, 46]}
        sample="完成奖励"
      />
      {[0, 1, 2, 3, 4].map((i) => (
        <ItemCell name={`view_item${i}`} size={96} at={[34 + 110 * i, 60]} />
      ))}
    </Box>
    <Box name="box_bottom" at={[0, 1030, 720, 250]} mouseThrough>
      <Button name="btn_gift" skin="ui/baoxiang/tu_bx4.png" at={[40, 40, 130, 130]} middle />
      <Badge name="image_red" at={[150, 34]} visible={false} />
      <Image skin={night} at={[20, 166, 170, 46]} />
      <Label
        name="txt_gift"
        look="white"
        fontSize={24}
        align="center"
        at={[24, 166, 162, 44]}
        sample="进度:3/5"
      />
      <Button name="btn_sure" label="前往占领" width={300} at={[256, 100]} />
      <Image
        name="image_done"
        skin="ui/shichangzhanling/tu_yitongguan.png"
        at={[240, 80, 320, 130]}
        visible={false}
      />
    </Box>
  </Screen>
);
