/*
 * Builds the page where the player picks an idea for a record: a turntable behind, idea bubbles
 * above it, controls at the foot. Bubbles are numbered on from view_1 to view_4 in box_cp to
 * view_5 to view_10 in the hidden box_cpMore, whose middle column sits 14 higher. The turning
 * animation finds the disc and notes by name; the disc makes one turn in 144 frames, six seconds
 * at 24 fps. Each note drops back to its start while its alpha is 0, so the return stays unseen.
 * The wish panel comes last to lie over everything else.
 */
import {
  type Animation,
  AwardPanel,
  Box,
  Button,
  CloseButton,
  Foot,
  Image,
  Label,
  MoneyBar,
  Page,
  RhythmGauge,
  RhythmTips,
  RichText,
  Shade,
  View,
} from '../kit';

/** The disc turns while ideas are looked for, and notes rise from it. */
const turning: Animation = {
  fps: 24,
  tracks: {
    'image_disc.angle': { 0: 0, 144: 360 },
    'image_note1.dy': { 0: 40, 72: -90, 73: 40, 144: 40 },
    'image_note1.alpha': { 0: 0, 20: 1, 72: 0, 144: 0 },
    'image_note2.dy': { 0: 40, 60: 40, 132: -110, 144: 40 },
    'image_note2.alpha': { 0: 0, 60: 0, 84: 1, 132: 0 },
  },
};

/**
 * A drawer parked beyond the left edge. The box starts at x = -567, exactly the width of
 * box_wish1, so only the button and its count mark reach into the page: 573 - 567 puts the button
 * at x = 6. Moving the box to x = 0 would bring the whole list in. mouseThrough lets touches on
 * empty parts of the box reach the page beneath, while mouseEnabled makes the window picture catch
 * those on the list. The five slots start at y = 90 and repeat each 126, the last at 594.
 * box_saved starts hidden in the place of btn_save.
 */
const wishes = [
  <Shade name="box_wishClose" alpha={0.65} visible={false} />,
  <Box name="box_wish" at={[-567, 300, 660, 880]} mouseThrough>
    <Box name="box_wish1" at={[0, 0, 567, 880]}>
      <Image skin="ui/tongyong/window.png" at={[-30, 0, 597, 880]} mouseEnabled />
      <Label text="今日创作清单" look="heading" align="center" at={[0, 28, 560, 50]} />
      {[1, 2, 3, 4, 5].map((i) => (
        <View name={`view_wish${i}`} view="kit.WishSlotUI" at={[10, 90 + 126 * (i - 1)]} />
      ))}
      <Label
        name="label_tips"
        look="soft"
        align="center"
        at={[0, 722, 560, 40]}
        sample="添加后前4次录制必定刷出清单唱片"
      />
      <Button name="btn_save" label="保 存" at={[170, 766]} />
      <Box name="box_saved" at={[170, 774, 220, 70]} visible={false}>
        <Label look="good" fontSize={30} text="今日清单已保存" align="center" at={[0, 0, 220, 66]} />
      </Box>
    </Box>
    <Button
      name="btn_wish"
      skin="ui/icon/wp_clipboard.png"
      label="清单"
      labelSize={24}
      labelPadding="70,0,0,0"
      at={[573, 330, 80, 80]}
    />
    <Box name="box_wishMark" at={[616, 306, 48, 48]} mouseThrough>
      <Image name="image_wishTips" skin="ui/luzhi_cpcz/tu_czqd2_1.png" at={[0, 0, 48, 48]} />
      <Label
        name="label_wishCount"
        look="white"
        fontSize={22}
        align="center"
        at={[0, 0, 48, 48]}
        sample="2"
      />
    </Box>
  </Box>,
];

/** How good the music box and the room make what is written here. */
const helpers = [
  <Image skin="ui/tongyong/night.png" at={[14, 10, 424, 76]} />,
  <Button name="btn_yyh" skin="ui/icon/wp_radio.png" at={[20, 10, 72, 72]} />,
  <Label
    name="label_lv"
    look="white"
    color="#ffe27a"
    fontSize={24}
    at={[102, 14, 240, 34]}
    sample="音乐盒：LV.3"
  />,
  <RichText
    name="label_yyhTips"
    look="white"
    fontSize={22}
    wordWrap={false}
    at={[102, 46, 290, 34]}
    sample="SSR、SP唱片刷出概率"
  />,
  <View name="view_up" at={[389, 46, 32, 32]} visible={false}>
    <Image skin="ui/tongyong/tu_shang.png" at={[0, 0, 32, 32]} />
  </View>,
  <Box name="image_tip" at={[446, 10, 260, 76]}>
    <Image skin="ui/tongyong/night.png" at={[0, 0, 260, 76]} />
    <Image skin="ui/icon/wp_studio-microphone.png" at={[8, 10, 54, 54]} />
    <Label look="white" fontSize={24} text="录音棚" at={[68, 4, 80, 34]} />
    <Label
      name="image_awardState"
      look="white"
      fontSize={26}
      align="center"
      at={[146, 4, 108, 34]}
      sample="优秀"
    />
    <Label name="label_state" look="white" fontSize={22} at={[68, 36, 186, 34]} sample="评分+120" />
  </Box>,
];

/** Bubbles float at different heights. */
const heights = [34, 0, 0, 34];

/** Ideas for the next records rise from the disc. */
export default (
  <Page background="ui/luzhi/bg_studio.jpg" animations={{ scdc: turning }}>
    <Image skin="ui/luzhi/spot.png" at={[20, 780, 680, 260]} alpha={0.9} />
    <Image skin="ui/luzhi/turntable.png" at={[170, 640]} />
    <Image name="image_disc" skin="ui/luzhi/disc.png" at={[230, 660, 260, 260]} middle />
    <Image skin="ui/luzhi/arm.png" at={[422, 654]} />
    <Image name="image_note1" skin="ui/icon/wp_musical-note.png" at={[190, 640, 74, 74]} alpha={0} />
    <Image name="image_note2" skin="ui/icon/wp_musical-notes.png" at={[460, 630, 80, 80]} alpha={0} />
    <Box name="box_cj" at={[0, 0, 720, 1280]} mouseThrough />
    <Box name="box_cp" at={[4, 380, 712, 248]} mouseThrough>
      {[1, 2, 3, 4].map((i) => (
        <View name={`view_${i}`} view="kit.StyleBubbleUI" at={[178 * (i - 1), heights[i - 1]]} middle />
      ))}
    </Box>
    <Box name="box_cpMore" at={[64, 236, 592, 410]} visible={false} mouseThrough>
      {[5, 6, 7, 8, 9, 10].map((i) => (
        <View
          name={`view_${i}`}
          view="kit.StyleBubbleUI"
          at={[204 * ((i - 5) % 3), 200 * Math.floor((i - 5) / 3) + (i % 3 === 0 ? 0 : 14)]}
          middle
        />
      ))}
    </Box>
    <Box name="box_top" at={[0, 0, 720, 260]} mouseThrough>
      <MoneyBar at={[12, 14]} />
      <AwardPanel at={[16, 88]} />
      <Box name="box_qsTips" at={[90, 188, 540, 46]} mouseThrough>
        <Label
          night={[0, 0, 540, 44]}
          name="label_qsTips"
          fontSize={24}
          align="center"
          at={[16, 0, 508, 42]}
          sample="本次录制创作将不会出现古风、嘻哈"
        />
      </Box>
      <Button name="btn_help" skin="help" at={[636, 190]} />
      <CloseButton at={[636, 92]} />
    </Box>
    <Foot height={304}>
      {helpers}
      <Box name="label_bcLine" at={[150, 90, 420, 44]} mouseThrough>
        <RichText
          name="label_bc"
          look="white"
          color="#ffe27a"
          fontSize={24}
          align="center"
          at={[0, 2, 420, 40]}
          sample="再刷新2次必出SSR唱片"
        />
      </Box>
      <RhythmGauge at={[28, 138]} />
      <Button
        name="btn_go"
        skin="ui/luzhi1/btn_kaishi.png"
        stateNum={3}
        label="开始创作"
        labelSize={44}
        at={[210, 142, 300, 116]}
        middle
      />
      <Button name="btn_refresh" skin="secondary" label="换一批" labelSize={28} at={[540, 174, 160, 82]} />
      <Box name="box_price" at={[556, 130, 128, 44]} mouseThrough>
        <Image name="image_cost" skin="ui/tongyong/night.png" at={[0, 0, 128, 44]} />
        <Image name="image_price" skin="ui/icon/item_1.png" at={[-2, 0, 44, 44]} />
        <Label name="label_price" look="white" align="center" at={[42, 0, 86, 44]} sample="20" />
      </Box>
      <Label
        name="label_count"
        look="white"
        fontSize={22}
        align="center"
        at={[540, 254, 160, 36]}
        sample="刷新3/3"
      />
    </Foot>
    <RhythmTips y={790} />
    {wishes}
  </Page>
);
