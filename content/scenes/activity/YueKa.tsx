/*
 * Draws two cards of the same build, one above the other, from a short description of each. What
 * differs is passed in, and the index keeps their element names apart. Each card starts with its
 * buying button, while the one for claiming waits hidden in the same rectangle.
 */
import { Box, Button, Image, ItemCell, Label, Screen } from '../../kit';

interface Card {
  /**
   * Sets the card's y, 196 or 682, and ends up in its element names. The second card ends at 1152,
   * just above the closing note at 1176.
   */
  index: 0 | 1;
  picture: string;
  title: string;
  /**
   * Given to the cost label as its sample, unlike the privileges, which are given as fixed text.
   */
  price: string;
  /**
   * One line of 38 each from y = 230. Three end at 344; a fourth would reach 382 and run into the
   * button at 356.
   */
  privileges: readonly string[];
}

/**
 * The names join the index with or without an underscore, as in lab_time0 and lab_name_0, so copy
 * them exactly. img_btn_0 lies over btn_0 as a sibling, not a child, so hiding the button alone
 * leaves its picture in view.
 */
const card = ({ index: i, picture, title, price, privileges }: Card) => (
  <Box name={`box_yk${i}`} at={[9, 196 + 486 * i, 702, 470]}>
    <Image skin={picture} at={[0, 0, 702, 470]} />
    <Image name={`img_quality_${i}`} skin="ui/tongyong/pzk_yr5.png" at={[26, 78, 244, 372]} />
    <Image name={`image_ava${i}`} skin="ui/tongyong/clear.png" at={[48, 156, 200, 240]} />
    <Image name={`img_type_${i}`} skin="ui/tongyong/tu_sf1.png" at={[30, 22, 48, 48]} />
    {[0, 1].map((genre) => (
      <Image
        name={`img_qf${i}_${genre}`}
        skin="ui/tongyong/tu_bqqb1.png"
        at={[86 + 84 * genre, 26, 80, 42]}
      />
    ))}
    <Label
      night={[40, 400, 216, 48]}
      name={`lab_name_${i}`}
      align="center"
      overflow="shrink"
      at={[48, 402, 200, 44]}
      sample="夏知行"
    />
    <Image skin={title} at={[300, 16]} />
    <Label
      name={`lab_time${i}`}
      look="white"
      fontSize={24}
      align="right"
      at={[300, 82, 372, 40]}
      sample="剩余时间：29天3时"
    />
    {[0, 1].map((reward) => (
      <ItemCell name={`view_reward${i}_${reward}`} size={92} at={[326 + 108 * reward, 128]} />
    ))}
    <Label look="dark" text="每日可领" fontSize={24} at={[552, 152, 130, 44]} />
    {privileges.map((text, line) => (
      <Label look="dark" fontSize={24} text={text} at={[326, 230 + 38 * line, 360, 38]} />
    ))}
    <Label
      name={`lab_cost${i}`}
      look="white"
      fontSize={44}
      align="center"
      at={[318, 366, 130, 64]}
      sample={price}
    />
    <Button name={`btn_${i}`} skin="green" at={[456, 356, 220, 88]} />
    <Image name={`img_btn_${i}`} skin="ui/yueka/tu_gm1.png" at={[471, 366]} />
    <Button name={`btn_get_${i}`} label="领 取" at={[456, 356, 220, 88]} visible={false} />
  </Box>
);

/** Two cards that pay every day for a month. */
export default (
  <Screen title="月 卡" background="ui/yueka/bg_gala.jpg">
    {card({
      index: 0,
      picture: 'ui/yueka/tu_baiyin.png',
      title: 'ui/yueka/bt_baiyin.png',
      price: '￥30',
      privileges: ['1.录制跳过功能', '2.录制体力减少5点', '3.名曲挑战收益+20%'],
    })}
    {card({
      index: 1,
      picture: 'ui/yueka/tu_huangjin.png',
      title: 'ui/yueka/bt_huangjin.png',
      price: '￥98',
      privileges: ['1.节奏创作自动点击功能', '2.门店收益+30%', '3.商业演出收益+30%'],
    })}
    <Label
      look="white"
      fontSize={24}
      text="月卡充值金额，不参与其他充值类活动，计入VIP经验。"
      align="center"
      at={[20, 1176, 680, 44]}
    />
  </Screen>
);
