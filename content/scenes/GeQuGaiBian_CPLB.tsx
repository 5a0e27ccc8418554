/*
 * Lists songs in three columns under a row of genre tabs. The box with the message that there are
 * no records starts hidden and lies over the list's area, so it is the alternative to a filled
 * list.
 */
import { Badge, Body, Box, Icon, Image, Label, List, Screen, Tabs } from '../kit';

/**
 * The labels also create the badges, image_red0 to image_red4. Their step of 141 px fits five tabs
 * across 700 px, so another label would need a new step.
 */
const tabs = ['专属', '古风ACG', '民谣嘻哈', '摇滚舞曲', '流行R&B'];

/** The songs that can be adapted, by their genres. */
export default (
  <Screen
    money={[
      <Image skin="ui/gequgaibian/bt_gqgb.png" at={[16, 72, 300, 84]} />,
      <Tabs name="tab_style" labels={tabs} labelSize={24} space={4} at={[10, 172, 700, 74]} />,
      ...tabs.map((_, i) => <Badge name={`image_red${i}`} at={[112 + 141 * i, 164]} visible={i === 1} />),
    ]}
    background="ui/gequgaibian/bg_arranging.jpg"
  >
    <Body>
      <Box name="box_list" x={10} width={700} top={262} bottom={10} mouseThrough>
        <List
          name="list"
          cell="component.GeQuGaiBianT_CPLBUI"
          columns={3}
          gap={10}
          x={10}
          width={680}
          top={0}
          bottom={0}
          sample={11}
        />
      </Box>
      <Box name="view_empty" x={110} width={500} height={230} centerY={40} visible={false}>
        <Image skin="ui/luzhi/panel.png" at={[0, 40, 500, 190]} />
        <Icon picture="musical-score" size={120} at={[190, 0]} />
        <Label
          look="white"
          fontSize={30}
          align="center"
          text="这里还没有可以改编的唱片"
          at={[20, 140, 460, 60]}
        />
      </Box>
    </Body>
  </Screen>
);
