import {
  AwardPanel,
  Box,
  Button,
  CloseButton,
  Foot,
  Image,
  Label,
  Neon,
  Page,
  RecordCard,
  RhythmGauge,
  RhythmTips,
  RichText,
  View,
} from '../kit';

/** Which of the records shall be made. */
export default (
  <Page background="ui/luzhi/bg_studio.jpg">
    <Box name="box_cp" at={[0, 0, 720, 1280]} mouseThrough>
      {[1, 2, 3, 4].map((i) => (
        <View name={`view_${i}`} view="kit.RecordOfferUI" at={[5, 200 + 228 * (i - 1)]} />
      ))}
    </Box>
    <Box name="box_cpMore" at={[0, 250, 720, 720]} visible={false} mouseThrough>
      {[0, 1].map((shelf) => (
        <Neon at={[10, 340 * shelf, 700, 310]} />
      ))}
      {[1, 2, 3, 4, 5, 6].map((i) => (
        <RecordCard
          name={`view_cp${i}`}
          size={208}
          at={[32 + 224 * ((i - 1) % 3), 40 + 340 * Math.floor((i - 1) / 3)]}
        />
      ))}
    </Box>
    <Box name="box_top" at={[0, 0, 720, 176]} mouseThrough>
      <Image name="image_title" skin="ui/luzhi_cpxz/tu_tzbt1.png" at={[180, 16]} />
      <AwardPanel at={[16, 100]} />
      <Button name="image_pjxq" skin="help" at={[642, 112, 64, 68]} />
      <CloseButton at={[632, 20]} />
    </Box>
    <Foot height={166}>
      <RhythmGauge at={[24, 14]} />
      <Button name="btn_jq" skin="ui/luzhi_cpxz/btn_jqtz.png" stateNum={3} at={[235, 50]} />
      <Box name="image_jqLock" at={[452, 34, 48, 48]} mouseThrough>
        <Image skin="ui/tongyong/tu_suo.png" at={[0, 0, 48, 48]} />
      </Box>
      <Box name="image_jqCount" at={[440, 32, 72, 44]} mouseThrough>
        <Image skin="ui/tongyong/tag.png" at={[0, 0, 72, 44]} />
        <Label
          name="label_jqCount"
          look="white"
          fontSize={24}
          align="center"
          at={[0, 0, 72, 40]}
          sample="3/3"
        />
      </Box>
      <Box name="image_jqSale" at={[235, 6, 250, 44]} mouseThrough>
        <Label
          name="label_jqSale"
          look="white"
          color="#ffe27a"
          align="center"
          at={[0, 2, 250, 42]}
          sample="销量+50%"
        />
      </Box>
      <Label
        name="label_jqTips"
        look="white"
        color="#ffe27a"
        fontSize={24}
        align="center"
        text="录制难度提升，销量更高"
        at={[190, 8, 340, 40]}
        visible={false}
      />
      <Box name="box_tips" at={[140, -40, 440, 52]} visible={false}>
        <RichText
          night={[0, 0, 440, 50]}
          name="label_tips"
          fontSize={24}
          align="center"
          at={[20, 0, 400, 48]}
          sample="今日还可挑战3次(录制难度增加)"
        />
      </Box>
    </Foot>
    <RhythmTips y={900} />
  </Page>
);
