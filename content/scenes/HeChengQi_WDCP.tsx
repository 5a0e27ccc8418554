import { Body, Box, Icon, Image, Label, List, Screen } from '../kit';

/** Which of the records that wait is mixed. */
export default (
  <Screen title="我 的 唱 片" background="ui/hechengqi/bg_mixer.jpg">
    <Body>
      <Box name="box_need" at={[130, 184, 460, 52]}>
        <Label night={[0, 0, 460, 52]} text="合成需要评级达到" at={[60, 3, 230, 46]} />
        <Label
          name="txt_require"
          look="white"
          color="#ffe27a"
          fontSize={30}
          at={[294, 3, 130, 46]}
          sample="传唱"
        />
      </Box>
      <List
        name="list"
        cell="component.HeChengQiT_WDCPUI"
        x={20}
        width={680}
        top={252}
        bottom={30}
        gap={10}
        hideScrollBar
        sample={4}
      />
      <Box name="box_empty" at={[90, 0, 540, 330]} centerY={-20} visible={false}>
        <Image skin="ui/hechengqi/glass.png" at={[0, 60, 540, 270]} />
        <Icon picture="optical-disk" at={[185, 0]} size={170} />
        <Label
          name="label_tips2"
          look="white"
          fontSize={30}
          align="center"
          at={[20, 184, 500, 50]}
          sample="没有符合要求唱片"
        />
        <Label
          look="white"
          color="#bff4ff"
          fontSize={24}
          text="录制出好唱片后，选择“歌曲合成”即可存入"
          align="center"
          at={[20, 238, 500, 50]}
        />
      </Box>
    </Body>
  </Screen>
);
