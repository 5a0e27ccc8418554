import { Box, Card, Image, Label, Popup } from '../kit';

/** A short lesson: what a golden record is, or how the mixer works. */
export default (
  <Popup
    title={<Label name="label_title" look="title" text="" align="center" width={300} sample="金曲小课堂" />}
    close="beside"
  >
    <Card height={420} flow="stack">
      <Box name="box_1" at={[0, 0, 552, 420]}>
        <Image skin="ui/tuisong/tu_jq.png" at={[196, 14, 160, 160]} />
        <Label text="金曲挑战可以突破销量评级！" fontSize={28} align="center" at={[0, 180, 552, 50]} />
        <Image name="image_type1" skin="ui/tongyong/item_pingduan5.png" at={[90, 246, 140, 70]} />
        <Image skin="ui/tongyong/tu_you.png" at={[252, 256, 48, 48]} />
        <Image name="image_type2" skin="ui/tongyong/item_pingduan6.png" at={[322, 246, 140, 70]} />
        <Label name="label_jqTips" look="price" align="center" at={[0, 336, 552, 50]} sample="唱片销量+50%" />
      </Box>
      <Box name="box_2" at={[0, 0, 552, 420]} visible={false}>
        <Image skin="ui/tuisong/tu_hcq.png" at={[196, 14, 160, 160]} />
        <Label
          text="选一张录好的唱片，再加入材料唱片，合成一首新歌。上阵艺人能力越高，混音次数越多！"
          fontSize={28}
          wordWrap
          align="center"
          at={[40, 190, 472, 110]}
        />
      </Box>
    </Card>
  </Popup>
);
