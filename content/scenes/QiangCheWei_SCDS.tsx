/*
 * Shows four racers as cards that slide in from alternate sides, one below the other. The list of
 * names drives both the tracks and the cards, so view_0 to view_3 stay matched. The tracks move
 * dx, an offset that ends at 0, which leaves each card where its layout puts it.
 */
import { type Animation, Box, Image, Label, Page, View } from '../kit';

/**
 * Index decides the side and the delay: card 1 waits at 760, wholly outside the right edge, until
 * frame 5 and arrives at 17. Card 0 also gets a background of its own.
 */
const names = ['星河唱片', '橙子娱乐', '麦田音乐', '小鹿唱片'];

/** One after the other drives in. */
const arrive: Animation = {
  fps: 30,
  tracks: Object.fromEntries(
    names.map((_, i) => [
      `view_${i}.dx`,
      { 0: i % 2 ? 760 : -760, [4 * i + 1]: i % 2 ? 760 : -760, [4 * i + 13]: [0, 'sineOut'] },
    ]),
  ),
};

/** The four who race, with their cars. */
export default (
  <Page background="ui/qiangchewei_scyx/bg_saiche.jpg" animations={{ ani1: arrive }}>
    {names.map((name, i) => (
      <View name={`view_${i}`} at={[20, 100 + 278 * i, 680, 260]}>
        <Image name="image_bg" skin={`ui/qiangchewei_scwf/tu_di${i ? 4 : 5}.png`} at={[0, 0, 680, 260]} />
        <Image skin="ui/tongyong/glow.png" at={[330, -20, 320, 280]} alpha={0.6} />
        <Image skin="ui/tongyong/head.png" at={[24, 26, 116, 116]} />
        <Image name="image_head" skin={`ui/q_head/head_${i + 3}.jpg`} at={[33, 34, 98, 98]} />
        <Label name="label_name" look="white" fontSize={32} at={[154, 30, 230, 50]} sample={name} />
        <Label name="label_grade" look="white" color="#ffe27a" at={[154, 84, 230, 42]} sample="街头车队" />
        <Label look="white" fontSize={28} text="能力" at={[30, 170, 70, 46]} />
        <Label
          name="label_force"
          look="white"
          color="#ffe27a"
          fontSize={32}
          at={[106, 170, 250, 46]}
          sample="1280"
        />
        <Image name="image_car" skin={`ui/chezi/car_${i + 1}.png`} at={[336, 50, 250, 178]} />
        <Box name="image_ava" at={[600, 236, 1, 1]} />
      </View>
    ))}
  </Page>
);
