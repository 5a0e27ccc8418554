/*
 * Builds a climb of three cards under a header with the city. Index 0 is the lowest card and
 * starts with the mark for the next opponent; 2 is the highest. They are created from 2 down to 0,
 * so a lower card is drawn over the one above it where effects reach across the gap. Each card
 * keeps its names inside its own view, so btn_challenge has to be reached through view_card0,
 * view_card1 or view_card2.
 */
import { Body, Box, Button, Image, Label, MoneyBar, Screen, View } from '../kit';

/**
 * Has to stay below the step of 310 between cards, which now leaves a gap of 6. The highest card
 * starts at 310, also 6 below the header box, which ends at 176 + 128 = 304.
 */
const HEIGHT = 304;
/** From the lowest card up; the way leads from side to side. */
const cards = [930, 620, 310];

/**
 * The button, image_done and image_lock share one spot, so showing a mark means hiding the button.
 */
const Card = ({ i }: { i: number }) => {
  // With three cards, turning the middle one is enough to make the sides alternate.
  const isMirrored = i === 1;
  // Left edges of the figure, the texts and the button. The button is 218 right of the texts in
  // both layouts, 34 + 218 = 252 and 260 + 218 = 478, which leaves 6 after txt_open.
  const [figure, texts, button] = isMirrored ? [472, 34, 252] : [14, 260, 478];
  return (
    <View name={`view_card${i}`} at={[1, cards[i], 718, HEIGHT]}>
      <Box name="box_eff" at={[0, 0, 718, HEIGHT]} mouseEnabled={false} />
      <Image skin="ui/mingrentiaozhan/tu_kp.png" at={[12, 4, 694, HEIGHT - 8]} />
      <Image skin="ui/tongyong/glow.png" at={[figure, 30, 232, 250]} alpha={0.8} />
      <Image name="image_ava" skin="" at={[figure + 116, HEIGHT - 22, 1, 1]} />
      <Image name="image_type" skin="ui/tongyong/tu_sf_1.png" at={[texts, 22, 56, 56]} />
      <Label
        name="txt_title"
        look="white"
        color="#ffe27a"
        fontSize={32}
        at={[texts + 66, 24, 350, 52]}
        sample="街头新声 洛依依"
      />
      <Label
        name="txt_introduce"
        look="white"
        stroke={0}
        color="#e6dcff"
        fontSize={22}
        valign="top"
        wordWrap
        leading={4}
        at={[texts + 4, 86, 410, 54]}
        sample="出道即登顶的天籁嗓音，粉丝叫她“小太阳”。"
      />
      <Label look="white" fontSize={24} text="推荐能力" at={[texts + 4, 142, 110, 44]} />
      <Label
        name="txt_power"
        look="white"
        color="#8ff0ff"
        fontSize={32}
        at={[texts + 118, 140, 160, 46]}
        sample="1.2万"
      />
      <Label
        name="txt_open"
        look="white"
        color="#ffb4e0"
        fontSize={24}
        wordWrap
        at={[texts + 4, 190, 208, 88]}
        sample="可解锁艺人攻略对应目标艺人"
      />
      <Button name="btn_challenge" label="挑 战" width={190} at={[button, 188]} />
      <Image
        name="image_done"
        skin="ui/mingrentiaozhan/tu_ytz.png"
        at={[button + 20, 186, 150, 84]}
        visible={false}
      />
      <Image
        name="image_next"
        skin="ui/mingrentiaozhan/tu_xyw.png"
        at={[button + 37, 142, 116, 46]}
        visible={i === 0}
      />
      <Image
        name="image_lock"
        skin="ui/tongyong/tu_suo.png"
        at={[button + 64, 190, 64, 64]}
        visible={false}
      />
    </View>
  );
};

/** The celebrities of a city, one above the other. */
export default (
  <Screen
    money={[
      <MoneyBar at={[16, 12]} />,
      <Label look="title" text="名人挑战" at={[24, 78, 300, 80]} />,
      <Button name="image_tip" skin="help" at={[330, 82]} />,
      <Button name="btn_rank" label="排 行" skin="small_blue" width={150} at={[450, 82]} />,
    ]}
    background="ui/mingrentiaozhan/bg_carpet.jpg"
  >
    <Body>
      <Box at={[12, 176, 696, 128]}>
        <Image skin="ui/tongyong/night.png" at={[0, 0, 696, 128]} />
        <Image name="image_city" skin="ui/shichangzhanling_tm/city_1.png" at={[14, 10, 172, 108]} />
        <Label
          name="txt_province"
          look="white"
          color="#ffe27a"
          fontSize={40}
          at={[208, 12, 300, 60]}
          sample="上海"
        />
        <Label look="white" fontSize={24} text="战胜这座城市里的每一位名人！" at={[208, 70, 470, 44]} />
      </Box>
      {[2, 1, 0].map((i) => (
        <Card i={i} />
      ))}
    </Body>
  </Screen>
);
