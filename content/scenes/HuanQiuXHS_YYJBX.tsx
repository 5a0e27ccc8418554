/*
 * Builds the window where music boxes open: the current bonus on top, four places in two rows, and
 * the help of friends below. Each Place contains its empty look as well as its filled one, and
 * visibility alone chooses between them. The rows of states give each place a different look to
 * start with.
 */
import {
  Badge,
  Box,
  Button,
  Counter,
  Image,
  Label,
  MusicBox,
  ProgressBar,
  RichText,
  View,
  Window,
} from '../kit';

/**
 * Backs the panels above and below the four places, both 620 wide. The places stand on the inset
 * picture instead, so a change here leaves them as they are.
 */
const card = 'ui/tongyong/card.png';
/**
 * A row with a look counts as filled, and one without it, like the last, as empty. Place tests
 * look just for being set, so 2 and 4 act alike, while 0 would count as empty. Give a row either
 * running or state: the state text and the progress part overlap, from y 180 to 240.
 */
const states = [
  { running: true, look: 2 },
  { state: '点击领取', look: 4 },
  { state: '等待中', look: 1 },
  {},
] as const;

/** Where a music box opens. */
const Place = ({ i }: { i: 0 | 1 | 2 | 3 }) => {
  // The wider type lets each field be read from each row, even from the empty one, where the
  // result is undefined. The double negation below turns that into a plain false for visible. With
  // i = 3 no field is set, so box_empty shows and box_bx does not.
  const sample: { running?: boolean; state?: string; look?: number } = states[i];
  // The remainder gives the column and the rounded half gives the row: i = 3 leads to x 316 and y
  // 206 + 284 = 490. Steps are 12 larger than the places, and the right column ends at 620, the
  // full width. The two speed-up buttons overlap and both end at x 290; the free one starts
  // hidden, so swap their visibility together.
  return (
    <View name={`view_bx_${i}`} at={[316 * (i % 2), 206 + 284 * Math.floor(i / 2), 304, 272]}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 304, 272]} />
      <Box name="box_empty" at={[0, 0, 304, 272]} mouseEnabled visible={!sample.look}>
        <Image skin="ui/tongyong/tu_jia1.png" at={[102, 62, 100, 100]} />
        <Label look="soft" fontSize={26} text="放入音盒" align="center" at={[0, 176, 304, 44]} />
      </Box>
      <Box name="box_bx" at={[0, 0, 304, 272]} mouseThrough visible={!!sample.look}>
        <MusicBox name="view_reward" size={150} at={[77, 8]} mouseEnabled />
        <Label
          name="lab_state"
          look="price"
          fontSize={30}
          align="center"
          at={[0, 180, 304, 60]}
          visible={!!sample.state}
          sample={sample.state}
        />
        <Box name="box_no_finish" at={[0, 154, 304, 114]} mouseThrough visible={!!sample.running}>
          <ProgressBar name="pro" tone="green" value={0.4} at={[20, 0, 264, 36]} />
          <Label
            name="lab_time"
            look="white"
            fontSize={24}
            align="center"
            at={[20, -1, 264, 36]}
            sample="用时:00:12:33"
          />
          <Box name="box_cost" at={[12, 50, 134, 52]}>
            <Image skin="ui/tongyong/night.png" at={[20, 4, 112, 44]} />
            <Image skin="ui/icon/item_1.png" at={[0, 0, 52, 52]} />
            <Label name="lab_cost" look="white" align="center" at={[52, 4, 76, 44]} sample="20" />
          </Box>
          <Button name="btn_finish" label="加速" skin="small" width={136} at={[154, 38]} />
          <Button
            name="btn_finish_free"
            label="免费加速"
            skin="small_green"
            width={160}
            at={[130, 38]}
            visible={false}
          />
        </Box>
      </Box>
    </View>
  );
};

/** The music boxes that famous songs have brought, while they open. */
export default (
  <Window title="音乐宝盒" height={1064} y={10}>
    <Box width={620} height={930}>
      <Image skin={card} at={[0, 0, 620, 194]} />
      <Image name="img_buff" skin="ui/huanqiuxunhuisai_mq/tu_buff1.png" at={[22, 24, 120, 120]} />
      <Label name="lab_name" look="heading" at={[160, 14, 300, 48]} sample="金色旋律" />
      <RichText name="lab_desc" at={[160, 62, 380, 40]} sample="音盒中的音乐币+50%" />
      <Button name="btn_buff" skin="help" at={[534, 10]} />
      <Counter icon="ui/icon/item_1.png" label="lab_cost" colored at={[184, 116, 196, 52]} sample="30" />
      <Button name="btn_change" label="更换加成" skin="small_blue" width={180} at={[410, 104]} />
      {([0, 1, 2, 3] as const).map((i) => (
        <Place i={i} />
      ))}
      <Label
        name="lab_tip"
        look="soft"
        align="center"
        text="音盒依次开启，点击空位可以放入新的音盒"
        at={[0, 768, 620, 36]}
      />
      <Box at={[0, 808, 620, 122]} mouseThrough>
        <Image skin={card} at={[0, 0, 620, 122]} />
        <Label name="lab_help" fontSize={28} at={[26, 14, 360, 46]} sample="好友祝福(2/4):" />
        <Label
          name="lab_add"
          look="good"
          fontSize={24}
          at={[26, 62, 412, 40]}
          sample="额外获得一件相同装备的概率+10%"
        />
        <Button name="btn_detail" label="祝 福" skin="pink" width={160} at={[444, 16]} />
        <Badge name="img_red" at={[580, 8]} visible={false} />
      </Box>
    </Box>
  </Window>
);
