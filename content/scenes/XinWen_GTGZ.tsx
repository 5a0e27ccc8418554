import { Background, Box, CloseButton, Image, Label, Page, Panel } from '../kit';

/** The news drop in. */
const arrive = {
  fps: 30,
  tracks: {
    'box_record.dy': { 0: -60, 14: [0, 'backOut'] },
    'box_record.alpha': { 0: 0, 8: 1 },
  },
} as const;

/** The news on television: a large picture, the headline, and a line with smaller news. */
export default (
  <Page animations={{ sj: arrive }}>
    <Background skin="ui/tongyong/bg_blue.jpg" />
    <Image skin="ui/tongyong/rays.png" at={[-40, 150, 800, 800]} alpha={0.5} />
    <Image skin="ui/tongyong/head.png" at={[60, 210, 600, 520]} />
    <Image skin="ui/tongyong/glow.png" at={[110, 230, 500, 480]} />
    <Image skin="ui/xinwen/tu_taibiao.png" at={[84, 236]} />
    <Image skin="ui/xinwen/tu_zhibo.png" at={[536, 240]} />
    <Box name="box_news" at={[0, 0, 720, 1280]} mouseThrough>
      <Image name="image_pj" skin="ui/xinwen/tu_jiangbei.png" at={[210, 310, 300, 300]} />
      <Label
        name="label_sale"
        look="title"
        fontSize={92}
        align="center"
        at={[100, 400, 520, 130]}
        sample="1288.8万"
        middle
        visible={false}
      />
      <Image skin="ui/tongyong/card.png" at={[30, 800, 660, 200]} />
      <Image skin="ui/tongyong/ribbon.png" at={[40, 750, 330, 96]} />
      <Label name="label_title" look="title" align="center" at={[40, 756, 330, 64]} sample="共同关注" />
      <Label
        name="label_content"
        fontSize={32}
        wordWrap
        valign="top"
        at={[64, 860, 592, 130]}
        sample="星辰唱片成功夺得格莱美冠军，赢得了公司第3个奖杯。"
      />
      <Image skin="ui/tongyong/glass.png" at={[30, 1010, 660, 60]} />
      <Image skin="ui/tongyong/tag.png" at={[34, 1012, 112, 54]} />
      <Label name="label_hour" look="white" align="right" at={[36, 1016, 48, 44]} text="20" />
      <Label name="label_mao" look="white" align="center" at={[82, 1014, 16, 44]} text=":" />
      <Label name="label_min" look="white" at={[97, 1016, 46, 44]} text="00" />
      <Panel at={[156, 1010, 524, 60]} direction="horizontal" mouseEnabled={false}>
        <Label name="label_tips" look="white" at={[8, 12]} sample="雨桐的新歌登上了各大排行榜！" />
      </Panel>
    </Box>
    <Box name="box_record" at={[0, 0, 720, 1280]} mouseThrough visible={false}>
      <Image name="image_record" skin="ui/tongyong/tu_jiazaitu.png" at={[190, 290, 340, 340]} />
      <Image
        name="image_topic"
        skin="ui/tuantizhaoshengban/tu_tth1.jpg"
        at={[82, 372, 556, 224]}
        visible={false}
      />
      <Image name="image_cppj" skin="ui/tongyong/item_pingduan4.png" at={[410, 560, 184, 92]} />
      <Image skin="ui/tongyong/card_pink.png" at={[30, 800, 660, 240]} />
      <Image skin="ui/tongyong/ribbon.png" at={[40, 750, 330, 96]} />
      <Label name="label_topic" look="title" text="唱片快讯" align="center" at={[40, 756, 330, 64]} />
      <Label
        name="lab_typer1"
        fontSize={32}
        wordWrap
        valign="top"
        at={[64, 862, 592, 160]}
        sample="星辰唱片因为一张《夏天的风》唱片名气大增，一跃成为当下最红唱片公司。"
      />
    </Box>
    <CloseButton at={[628, 170]} />
  </Page>
);
