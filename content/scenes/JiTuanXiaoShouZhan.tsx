/*
 * Lays out a sales screen in three blocks: a notice strip at the top, a turning disc in the middle
 * and the guild's goal with its rewards at the bottom. The disc block hangs on the vertical centre
 * and the goal block on the bottom edge, so the space between them changes with the height of the
 * screen. The chest has its own view and carries its own animation, while the disc is turned by
 * the screen. The image_over box lies over the sell button, so showing it covers the button. The
 * sample bar of 0.42 matches its text, 126.8 of 300.
 */
import {
  Body,
  Box,
  Button,
  Image,
  ItemCell,
  Label,
  MoneyBar,
  Panel,
  ProgressBar,
  RichText,
  Screen,
  View,
} from '../kit';

/** Something waits in the chest. */
const wobble = {
  tracks: { 'image_box.angle': { 0: 0, 4: -9, 8: 9, 12: -7, 16: 5, 20: 0, 44: 0 } },
} as const;

/**
 * One turn takes 300 frames at 30 fps, which is ten seconds. The end at 360 looks the same as the
 * start at 0, so a repeat shows no jump; another end angle would make the disc skip. The track
 * finds its target by the name image_disc, so renaming that image means renaming the track too.
 */
const turn = { auto: true, fps: 30, tracks: { 'image_disc.angle': { 0: 0, 300: 360 } } } as const;

/** All members sell records for the goals of their guild. */
export default (
  <Screen
    title="唱片销售战"
    background="ui/jituan_xsz/bg_shelves.jpg"
    money={<MoneyBar at={[16, 12]} />}
    animations={{ ani_disc: turn }}
  >
    <Body>
      <Button name="btn_tip" skin="help" at={[20, 80]} />
      <Box at={[0, 178, 720, 56]} mouseThrough>
        <Image skin="ui/tongyong/night.png" at={[30, 0, 660, 54]} />
        <Image skin="ui/icon/wp_megaphone.png" at={[38, 3, 48, 48]} />
        <Panel name="box_notice" at={[94, 0, 586, 54]} mouseEnabled={false}>
          <RichText
            name="label_notice"
            look="white"
            fontSize={24}
            wordWrap={false}
            at={[0, 6]}
            sample="林星辰为商会增加了8.6万的销售额"
          />
        </Panel>
      </Box>
      <Box width={720} height={520} left={0} centerY={-120} mouseThrough>
        <Image skin="ui/tongyong/glow.png" at={[60, -30, 600, 560]} alpha={0.8} />
        <Image name="image_disc" skin="ui/jituan_xsz/tu_disc.png" at={[160, 60, 400, 400]} middle />
        <Image skin="ui/tongyong/ribbon.png" at={[130, 200, 460, 110]} />
        <Label
          name="label_title"
          look="title"
          fontSize={42}
          align="center"
          at={[160, 206, 400, 78]}
          sample="摇滚之夜"
        />
        <Box name="image_cross" at={[560, 20, 120, 50]} visible={false}>
          <Label look="white" text="跨服" align="center" at={[0, 0, 120, 50]} />
        </Box>
        <Button name="btn_rank" skin="ui/icon/wp_trophy.png" at={[20, 20, 100, 100]} />
        <Label look="white" text="排行榜" align="center" at={[10, 118, 120, 40]} />
        <Button name="btn_log" skin="ui/icon/wp_scroll.png" at={[600, 20, 100, 100]} />
        <Label look="white" text="销售记录" align="center" at={[590, 118, 120, 40]} />
      </Box>
      <Box width={692} height={476} left={14} bottom={20} mouseThrough>
        <Image skin="ui/tongyong/window.png" at={[0, 0, 692, 476]} />
        <Label look="heading" fontSize={28} text="商会销售目标" at={[30, 18, 300, 46]} />
        <Label name="label_sale" look="price" align="right" at={[280, 18, 240, 46]} sample="126.8万/300万" />
        <ProgressBar name="pro_sale" at={[30, 72, 490, 44]} sample={0.42} />
        <View name="view_box" at={[544, 10, 124, 124]} mouseEnabled animations={{ wei: wobble }}>
          <Image name="image_box" skin="ui/baoxiang/tu_bx2.png" at={[0, 0, 124, 124]} middle />
        </View>
        <Label look="soft" text="目标奖励" align="center" at={[30, 134, 632, 38]} />
        {[0, 1, 2, 3, 4].map((i) => (
          <ItemCell name={`view_item${i}`} size={100} at={[66 + 116 * i, 180]} />
        ))}
        <Label name="label_count" align="center" at={[30, 304, 632, 44]} sample="剩余次数：5" />
        <Button name="btn_sell" label="销售唱片" at={[236, 358]} />
        <Box name="image_over" at={[236, 352, 220, 96]} visible={false}>
          <Image skin="ui/renwu/tu_ywc.png" at={[0, 0, 220, 96]} />
        </Box>
      </Box>
    </Body>
  </Screen>
);
