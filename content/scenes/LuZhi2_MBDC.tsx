import { Box, Card, Image, Label, Popup, ProgressBar, View } from '../kit';

/** The line-up has met the goals of a song: the company knows it better now. */
export default (
  <Popup title="目 标 达 成" close="beside">
    <Card height={340} flow="stack">
      {[1, 2].map((i) => [
        <Image
          name={`image_Attr${i}`}
          skin={`ui/tongyong/item_${i}.png`}
          at={[30 + 262 * (i - 1), 20, 52, 52]}
        />,
        <Label
          name={`label_Attr${i}`}
          look="good"
          at={[90 + 262 * (i - 1), 22, 190, 48]}
          sample="4250/4000"
        />,
      ])}
      <Label
        name="label_sl"
        look="heading"
        fontSize={28}
        align="center"
        at={[0, 96, 552, 50]}
        sample="唱片熟练程度:Lv.3"
      />
      <View name="view_up" at={[404, 100, 40, 40]}>
        <Image name="img_arrow" skin="ui/tongyong/tu_shang.png" at={[0, 0, 40, 40]} />
      </View>
      <ProgressBar name="progress_exp" tone="green" value={0.6} at={[56, 160, 440, 44]} />
      <Label name="label_exp" look="white" align="center" at={[56, 160, 440, 44]} sample="36/60" />
      <Box name="box_tips" at={[36, 232, 480, 60]}>
        <Label
          name="label_tips"
          look="price"
          fontSize={26}
          align="center"
          at={[0, 0, 480, 56]}
          sample="熟练度加成:唱片分数+6%"
        />
      </Box>
    </Card>
  </Popup>
);
