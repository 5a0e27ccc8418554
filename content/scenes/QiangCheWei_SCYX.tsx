/*
 * Builds the track, four cars with a hidden buff image each, and a bar of four heads on top. The
 * same index ties a lane, its buff, its car and its head together, so lanes and names must keep
 * equal length and order.
 */
import { Box, Image, Label, Page, View } from '../kit';

/**
 * Height of one piece of road. Five of them run from -420 to 1580, which covers the 1280 of the
 * track box with some to spare above and below.
 */
const TILE = 400;
/**
 * Middle of each lane, 150 apart. Pictures subtract half their width: the car in lane 0 starts at
 * 135 - 55 = 80.
 */
const lanes = [135, 285, 435, 585];
/**
 * Heads are 178 apart, so the fourth ends at 714, just inside the page.
 */
const names = ['星河唱片', '橙子娱乐', '麦田音乐', '小鹿唱片'];

/** Four cars on their track, seen from above. It runs as long as the page wants it to. */
export default (
  <Page>
    <Box name="box_track" at={[0, 0, 720, 1280]}>
      {[1, 2, 3, 4, 5].map((i) => (
        <Image
          name={`image_bg_${i}`}
          skin={`ui/qiangchewei_scyx/tu_sd${i}.jpg`}
          at={[0, -420 + TILE * (i - 1), 720, TILE]}
        />
      ))}
      <Image name="image_bg_0" skin="ui/qiangchewei_scyx/tu_sd0.jpg" at={[0, 592, 720, TILE]} />
      <Image name="image_end" skin="ui/qiangchewei_scyx/tu_zd.png" at={[0, -138, 720, 140]} visible={false} />
      {lanes.map((x, i) => (
        <Image
          name={`image_buff_${i}`}
          skin={`ui/qiangchewei_scwf/tu_buff${1 + (i % 3)}.png`}
          at={[x - 60, 720, 120, 120]}
          middle
          visible={false}
        />
      ))}
      {lanes.map((x, i) => (
        <Image
          name={`image_car_${i}`}
          skin={`ui/chezi/car_${i + 1}_1.png`}
          at={[x - 55, 682, 110, 196]}
          middle
        />
      ))}
      <Box name="box_eff" at={[0, 0, 720, 1280]} mouseEnabled={false} />
    </Box>
    <Box name="box_top" at={[0, 0, 720, 168]}>
      {names.map((name, i) => (
        <View name={`view_head_${i}`} at={[6 + 178 * i, 8, 174, 148]}>
          <Image name="image_bg" skin={`ui/qiangchewei_scwf/tu_zdbx${i ? 2 : 3}.png`} at={[0, 0, 174, 148]} />
          <Image name="image_head" skin={`ui/q_head/head_${i + 3}.jpg`} at={[54, 12, 66, 66]} />
          <Label
            name="label_name"
            look="white"
            fontSize={24}
            align="center"
            at={[8, 78, 158, 32]}
            sample={name}
          />
          <Label
            name="label_force"
            look="white"
            color="#ffe27a"
            fontSize={24}
            align="center"
            at={[8, 106, 158, 32]}
            sample="1280"
          />
        </View>
      ))}
    </Box>
  </Page>
);
