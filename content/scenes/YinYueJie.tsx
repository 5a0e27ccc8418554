/*
 * Assembles a screen from element trees held in constants, which the default export places in one
 * body and one foot. The poster takes the same area as the artist and the songs, from y 252 down
 * to 1038, and starts hidden; whoever shows it has to hide box_star and box_songs. Within a song
 * card, label_desc, box_sale and img_recording also share one spot, with only the first visible at
 * the start. Names such as view_cp repeat from card to card, so a lookup has to begin at the
 * numbered view around them.
 */
import {
  Body,
  Box,
  Button,
  Counter,
  Foot,
  Image,
  ItemCell,
  Label,
  ProgressBar,
  RecordCard,
  RecordIcon,
  RichText,
  Screen,
  shaking,
  View,
} from '../kit';

/**
 * One background is stretched to three sizes here: 692 by 160 for the artist, 692 by 200 for a big
 * song and 216 by 284 for a small one. A new picture has to suit them all.
 */
const card = 'ui/tongyong/card.png';
/**
 * The string has to match the name of the image inside view_box, where the foot registers this
 * animation as wei. Renaming only one of the two would leave the animation without its target.
 */
const wobble = shaking('image_icon');

/** Who helps with the theme of the day. */
const artist = (
  <Box name="box_star" at={[14, 252, 692, 160]} mouseThrough>
    <Image skin={card} at={[0, 0, 692, 160]} />
    <Image skin="ui/tongyong/head.png" at={[16, 10, 138, 138]} />
    <Image name="image_star" skin="ui/yinyuejie/tu_jy.png" at={[28, 20, 114, 114]} />
    <Box name="box_name" at={[10, 116, 150, 40]}>
      <Label
        night={[0, 0, 150, 40]}
        name="label_name"
        fontSize={24}
        align="center"
        at={[4, 0, 142, 38]}
        sample="洛依依"
      />
    </Box>
    <Label
      name="label_add"
      look="heading"
      fontSize={28}
      at={[172, 14, 420, 48]}
      sample="音乐节唱片初始评分+21%"
    />
    <RichText
      name="label_collect"
      look="soft"
      fontSize={24}
      at={[172, 66, 500, 80]}
      sample="洛依依专辑收集2/4张，其他已用同曲风普通唱片补齐"
    />
    <Button name="image_tip" skin="help" at={[606, 2]} />
  </Box>
);

/** A song with its story, or with its sales. */
const Song = ({ i }: { i: number }) => (
  <View name={`view_big${i}`} at={[14, 206 * i, 692, 200]} middle mouseEnabled>
    <Image skin={card} at={[0, 0, 692, 200]} />
    <RecordIcon
      name="view_cp"
      size={156}
      at={[24, 18]}
      sample={{ img_head: `ui/icon/cp_${[17, 47, 7][i]}.jpg` }}
    />
    <Box name="box_head" at={[130, 6, 76, 76]} sample={{ visible: i === 2 }}>
      <Image skin="ui/tongyong/head.png" at={[0, 0, 76, 76]} />
      <Image name="img_star" skin="ui/icon/star_21.png" at={[8, 7, 60, 60]} />
    </Box>
    <Label
      name="label_name"
      look="heading"
      at={[212, 16, 290, 54]}
      sample={['青花', '敦煌有梦', '红衣赋'][i]}
    />
    <Image name="img_type" skin="ui/tongyong/tu_bqqb8.png" at={[212, 76, 92, 48]} />
    <Box name="box_score" at={[508, 16, 168, 96]}>
      <Label night={[0, 0, 168, 96]} fontSize={24} text="基础评分" align="center" at={[4, 4, 160, 40]} />
      <Label
        name="label_score"
        look="white"
        color="#ffe27a"
        fontSize={32}
        align="center"
        at={[4, 42, 160, 48]}
        sample="3200"
      />
    </Box>
    <Label name="label_desc" look="soft" at={[212, 132, 460, 50]} sample="一笔江南，半壶烟雨。" />
    <Box name="box_sale" at={[212, 132, 300, 50]} visible={false}>
      <Label night={[0, 0, 300, 50]} name="label_sale" color="#ffe27a" align="center" at={[8, 0, 284, 48]} />
    </Box>
    <Image name="img_recording" skin="ui/yinyuejie/tu_lzz.png" at={[212, 134]} visible={false} />
  </View>
);

/**
 * Two layouts of the same region, three big cards or six small ones, and only one may be visible.
 * Big cards step by 206 and end at 412 + 200 = 612, the height of box_big. Small ones fill rows of
 * three: index 4 is column 1, row 1, so x is 252 and y is 300. The last column ends at 698, which
 * leaves the same margin of 22 as on the left. At a height of 1280, top 424 and bottom 242 give
 * the 614 written in the box.
 */
const songs = (
  <Box name="box_songs" at={[0, 424, 720, 614]} top={424} bottom={242} mouseThrough>
    <Box name="box_big" width={720} height={612} centerY={0} mouseThrough>
      {[0, 1, 2].map((i) => (
        <Song i={i} />
      ))}
    </Box>
    <Box name="box_small" width={720} height={600} centerY={0} visible={false} mouseThrough>
      {[0, 1, 2, 3, 4, 5].map((i) => (
        <View
          name={`view_small${i}`}
          at={[22 + 230 * (i % 3), 300 * Math.floor(i / 3), 216, 284]}
          mouseEnabled
        >
          <Image skin={card} at={[0, 0, 216, 284]} />
          <RecordCard name="view_cp" size={190} at={[13, 18]} />
          <Image name="img_recording" skin="ui/yinyuejie/tu_lzz.png" at={[42, 96]} visible={false} />
        </View>
      ))}
    </Box>
  </Box>
);

/** Before the player has joined. */
const poster = (
  <Box name="box_join" at={[0, 252, 720, 786]} top={252} bottom={242} visible={false} mouseThrough>
    <Box name="box_poster" width={692} height={780} centerX={0} centerY={0}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 692, 780]} />
      <Image skin="ui/yinyuejie/tu_wutai.jpg" at={[16, 16, 660, 336]} />
      <Label
        look="title"
        text="今日登台，为主题而唱！"
        fontSize={40}
        align="center"
        at={[20, 268, 652, 70]}
      />
      <Label
        text="与实力相近的公司同台竞技，每天录制3首音乐节歌曲，销量最高的公司夺得冠军！"
        wordWrap
        leading={8}
        align="center"
        at={[50, 366, 592, 90]}
      />
      <Image skin="ui/tongyong/inset.png" at={[40, 470, 612, 168]} />
      <Label look="price" text="冠军有机会获得" align="center" at={[40, 476, 612, 46]} />
      {[0, 1, 2, 3, 4].map((i) => (
        <ItemCell name={`view_join${i}`} size={96} at={[66 + 116 * i, 526]} />
      ))}
      <Button name="btn_join" label="我要参赛" labelSize={38} at={[206, 654, 280, 108]} />
    </Box>
  </Box>
);

/**
 * The chest and box_claim occupy the same rectangle and both take the mouse; box_claim starts
 * hidden and lies over the chest once shown. The bar and label_pro are separate nodes, so 0.67 and
 * 2/3 have to be changed together. The preview bubble has a negative y: it rises 116 above the
 * foot and ends at 6, level with the top of the chest at 4 + 2. Its three cells start at 20, 110
 * and 200, and the last ends at 280 of 300.
 */
const foot = (
  <Foot height={238}>
    <Box at={[14, 4, 692, 116]} mouseThrough>
      <Label look="white" text="录制3首音乐节歌曲，打开今日宝箱" at={[136, 8, 540, 44]} />
      <ProgressBar name="pro" tone="pink" value={0.67} at={[136, 60, 536, 42]} />
      <Label name="label_pro" look="white" align="center" at={[136, 60, 536, 38]} sample="2/3" />
      <View name="view_box" at={[8, 2, 112, 112]} mouseEnabled animations={{ wei: wobble }}>
        <Image name="image_icon" skin="ui/baoxiang/tu_bx2.png" at={[0, 0, 112, 112]} middle />
      </View>
      <Box name="box_claim" at={[8, 2, 112, 112]} mouseEnabled visible={false} />
    </Box>
    <Button name="btn_rank" label="小组排名" skin="secondary" width={216} at={[20, 132]} />
    <Button name="btn_reward" label="奖励预览" skin="green" width={216} at={[252, 132]} />
    <Button name="btn_shop" label="兑换商店" width={216} at={[484, 132]} />
    <Box name="box_preview" at={[16, -116, 300, 122]} middle>
      <Image skin="ui/luzhi/speech.png" at={[0, 0, 300, 122]} />
      {[0, 1, 2].map((i) => (
        <ItemCell name={`view_pre${i}`} size={80} at={[20 + 90 * i, 20]} />
      ))}
    </Box>
  </Foot>
);

/** The festival of the day: its songs, the artist who helps, and what three recordings bring. */
export default (
  <Screen
    title={<Label name="label_theme" look="title" align="center" width={320} height={64} sample="国风雅集" />}
    money={[
      <Counter
        name="box_coin"
        icon="ui/icon/item_16.png"
        label="label_coin"
        add
        at={[16, 12]}
        sample="860"
      />,
      <Counter name="box_diamond" icon="ui/icon/item_1.png" label="label_diamond" add at={[226, 12]} />,
    ]}
    background="ui/yinyuejie/bg_festival.jpg"
  >
    <Body>
      <Label
        night={[14, 186, 400, 56]}
        name="label_time"
        at={[34, 188, 370, 50]}
        sample="剩余时间：05:30:12"
      />
      <Button name="btn_rule" skin="help" at={[624, 174]} />
      {artist}
      {songs}
      {poster}
      <Box name="box_tip" at={[170, 404, 520, 172]} middle>
        <Image skin="ui/luzhi/speech.png" at={[0, 0, 520, 172]} />
        <Label
          fontSize={24}
          text="艺人专辑中的唱片收集得越多，音乐节唱片的初始评分越高。没有收集到的唱片，会用同曲风的普通唱片补齐。"
          wordWrap
          leading={6}
          at={[26, 16, 468, 136]}
        />
      </Box>
    </Body>
    {foot}
  </Screen>
);
