import { Box, Image, Label, View, Window } from '../kit';

const STEP = 164;
const states = ['获奖：夏天的风', '未入围', '1时12分30秒后进行颁奖', '尚未进行评奖', '尚未进行评奖'];

/** One of the day's prizes, and how the player has done. */
const Prize = ({ i }: { i: number }) => (
  <>
    <Image name={`image_time${i + 1}`} skin="ui/pingjiang1/tu_wqhg1_1.png" at={[4, 36 + STEP * i]} />
    <View name={`view_info${i + 1}`} at={[88, STEP * i, 530, 140]} middle>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 530, 140]} />
      <Image skin="ui/icon/wp_trophy.png" at={[18, 24, 88, 88]} />
      <Label name="label_name" look="heading" fontSize={32} at={[124, 20, 390, 50]} sample="年度金曲奖" />
      <Label name="label_player" look="price" fontSize={26} at={[124, 74, 390, 44]} sample={states[i]} />
    </View>
  </>
);

/** The day's prizes for companies, from the morning to the evening. */
export default (
  <Window title="颁奖流程" height={960}>
    <Box width={620} height={800}>
      <Image skin="ui/tongyong/inset.png" at={[26, 50, 20, 4 * STEP + 40]} />
      {[0, 1, 2, 3, 4].map((i) => (
        <Prize i={i} />
      ))}
    </Box>
  </Window>
);
