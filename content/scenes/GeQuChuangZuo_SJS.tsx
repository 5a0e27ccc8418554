/*
 * Stacks one card for each row of the sample table in a fixed box. Four cards need 226 * 3 + 216 =
 * 894 px of its 900, so a fifth would run past the bottom.
 */
import { Box, Image, Label, RichText, View, Window } from '../kit';

/**
 * Name, description and remaining time, read by position as samples[i][0] to samples[i][2]. The
 * length of this table also decides how many cards exist.
 */
const samples = [
  ['木子弦', '街角琴行的老板。他说，每首歌的第一句都藏在路人的脚步声里。', ''],
  ['林小鹿', '背着合成器环游小镇的女孩，走到哪儿，哪儿就有新旋律。', '剩余时间：2天5时'],
  ['顾夜白', '只在午夜写歌的制作人。据说他的录音棚里，连时钟都是四四拍。', ''],
  ['星野澪', '把星图写成五线谱的传奇。她的歌，七座体育场都唱过。', ''],
];

/**
 * In this layout the first two cards show the time box and the last two show the lock, so the two
 * conditions must stay opposites. The lock box comes last because its veil has to cover everything
 * drawn before it, while the lock picture and the text of the condition still lie above the veil.
 */
const Designer = ({ i }: { i: number }) => (
  <View name={`view${i}`} at={[0, 226 * i, 620, 216]}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 216]} />
    <Image name="image_bg_quality" skin={`ui/gequchuangzuo_sjs/tu_sjs${i + 3}.png`} at={[18, 18, 176, 176]} />
    <Image name="image_Star" skin={`ui/gequchuangzuo/sjs_${i + 1}.png`} at={[28, 28, 156, 156]} />
    <Image name="image_quality" skin={`ui/tongyong/pzk_yr${i + 3}.png`} at={[18, 18, 176, 176]} />
    <Label name="txt_name" look="heading" fontSize={32} at={[212, 16, 180, 50]} sample={samples[i][0]} />
    <Box name="box_name" at={[380, 20, 220, 44]} visible={i < 2}>
      <Label
        name="txt_time"
        look="good"
        fontSize={24}
        align="right"
        at={[0, 0, 220, 44]}
        sample={samples[i][2]}
      />
    </Box>
    <Label
      name="txt_desc"
      look="soft"
      wordWrap
      valign="top"
      leading={6}
      at={[212, 74, 388, 120]}
      sample={samples[i][1]}
    />
    <Box name="box_lock" at={[0, 0, 620, 216]} visible={i > 1}>
      <Image skin="ui/tongyong/veil.png" at={[3, 3, 614, 206]} alpha={0.68} />
      <Image skin="ui/tongyong/tu_suo.png" at={[66, 66, 80, 80]} />
      <Image skin="ui/tongyong/night.png" at={[206, 70, 396, 134]} />
      <RichText
        name="txt_limit"
        look="white"
        leading={8}
        at={[222, 74, 366, 126]}
        sample="上一设计师收集至50%<br>达到大都会"
      />
    </Box>
  </View>
);

/** Everybody who runs the music box, one after the other. */
export default (
  <Window
    title="设 计 师"
    background="ui/gequchuangzuo/bg_shelves.jpg"
    height={1064}
    padding={[84, 34, 44, 34]}
  >
    <Box height={900}>
      {samples.map((_, i) => (
        <Designer i={i} />
      ))}
    </Box>
  </Window>
);
