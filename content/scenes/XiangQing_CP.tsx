/*
 * Shows one record in detail: its disc and action button stay fixed in the top 440 units, and the
 * sections below them scroll in a vertical panel. Each section is placed by its own y, not by a
 * flow, and starts where the one before it ends. A change to one height therefore means shifting
 * the y of every section after it. The title bar comes last so that it is drawn over the rest, and
 * it is mouseThrough to leave the area around its close button open to taps.
 */
import {
  Album,
  ArtistStars,
  Body,
  Box,
  Button,
  CloseButton,
  Image,
  ItemStars,
  Label,
  Page,
  Panel,
  ProgressBar,
  RecordIcon,
  RichText,
  View,
} from '../kit';
import { DarkSection as Section } from '../kit/catalogue';
import { BigNumber } from '../kit/recording';

/**
 * Shared by the quieter texts of several sections, so a change here recolours them all.
 */
const pale = '#e4d4ff';

/**
 * btn_buy, btn_gain and btn_up take the same place, and only btn_buy starts visible; show one at a
 * time. btn_buy is a box around a plain button whose mouse is off, so the tap belongs to the box,
 * which also holds the price. The label padding of 48 keeps the caption clear of the price row in
 * the lower half.
 */
const record = (
  <Box name="box_record" at={[0, 0, 720, 440]} mouseThrough>
    <Image skin="ui/luzhi/disc.png" at={[150, 142, 276, 276]} />
    <RecordIcon name="view_record" size={270} at={[34, 140]} />
    <ItemStars name="view_star" at={[440, 148]} />
    <Image name="image_style" skin="ui/tongyong/tu_bqqb4.png" at={[440, 204, 110, 56]} />
    <Label name="label_lv" look="white" fontSize={32} at={[560, 204, 80, 56]} sample="lv.3" />
    <Box name="btn_buy" at={[462, 284, 220, 104]} middle>
      <Button label="购 买" labelPadding="0,0,48,0" mouseEnabled={false} at={[0, 0, 220, 104]} />
      <Image name="image_cost" skin="ui/icon/item_1.png" at={[48, 50, 36, 36]} />
      <Label name="label_cost" look="white" align="center" at={[86, 48, 100, 40]} sample="1200" />
    </Box>
    <Button name="btn_gain" label="获 取" skin="secondary" at={[462, 290]} visible={false} />
    <Button name="btn_up" label="升 星" at={[462, 290]} visible={false} />
  </Box>
);

/**
 * Starts the chain of sections: 11 + 170 = 181, which is the y of the next one.
 */
const sales = (
  <Section name="box_0" title="最佳销量" height={170} y={11}>
    <BigNumber name="clip_piao" value="128.4万" at={[40, 62, 460, 72]} />
    <Image name="image_state" skin="ui/tongyong/item_pingduan5.png" at={[530, 66, 120, 60]} />
  </Section>
);

/**
 * The portrait sits 7 inside its 126 wide frame on each side. image_type and the stars stand
 * outside panel_head and after it, so they are drawn over its edges: the type mark starts 12 to
 * the left of the frame and 8 above it.
 */
const artist = (
  <Section name="box_1" title="专属艺人" height={217} y={181}>
    <Panel name="panel_head" at={[44, 60, 126, 126]}>
      <Image skin="ui/tongyong/head.png" at={[0, 0, 126, 126]} />
      <Image name="image_head" skin="ui/icon/star_15.png" at={[7, 7, 112, 112]} />
    </Panel>
    <Image name="image_type" skin="ui/xiangqing/tu_gc2_zc.png" at={[32, 52, 52, 52]} />
    <ArtistStars name="view_stars" scale={0.7} at={[48, 166]} />
    <RichText
      name="label_add"
      look="white"
      at={[192, 74, 480, 96]}
      sample="专属艺人上阵时，专属艺人属性提升30%"
    />
  </Section>
);

/** Whom each place needs, and the attributes that count there. */
const seats = [0, 1, 2, 3, 4].map((i) => (
  <Box name={`box_need_star${i}`} at={[40 + 326 * (i % 2), 62 + 108 * Math.floor(i / 2), 320, 100]}>
    <View name={`view_need_star${i}`} view="kit.RecordNeedUI" at={[0, 0]} />
    {[0, 1].map((k) => [
      <Image
        name={`image_star_attr${i}_${k}`}
        skin={`ui/tongyong/item_${k + 1}.png`}
        at={[106 + 100 * k, 48, 40, 40]}
      />,
      <Label
        name={`label_star_attr${i}_${k}`}
        look="white"
        color={pale}
        fontSize={24}
        at={[149 + 100 * k, 48, 54, 40]}
        sample="声线"
      />,
    ])}
    <Box name={`box_star_limit${i}`} at={[0, 0, 96, 96]} visible={false} />
    <Image
      name={`image_star_style${i}`}
      skin="ui/tongyong/tu_bqqb4.png"
      at={[0, 0, 62, 34]}
      visible={false}
    />
  </Box>
));

/**
 * Seats fill two columns row by row: seat 3 lies at 366, 170 and seat 4 at 40, 278. Five seats
 * leave the sixth cell, at 366, 278, for box_need_tutor. box_condition covers part of the first
 * row and is transparent rather than invisible, so it is shown by raising its alpha; mouseThrough
 * keeps the seats under it within reach.
 */
const lineUp = (
  <Section name="box_2" title="需求阵容" height={424} y={398}>
    {seats}
    <Box name="box_need_tutor" at={[366, 278, 320, 100]} visible={false} />
    <Box name="box_condition" at={[110, 66, 500, 92]} alpha={0} mouseThrough>
      <Image skin="ui/luzhi/speech.png" at={[0, 0, 500, 92]} />
      <RichText name="label_condition1" fontSize={24} align="center" at={[10, 6, 480, 38]} />
      <RichText name="label_condition2" fontSize={24} align="center" at={[10, 44, 480, 38]} />
    </Box>
  </Section>
);

/**
 * Counts from 1, so the names are image_style1 and image_style2, apart from the image_style of the
 * record above. The pairs start at 366 and 536. label_exp comes after the bar and lies on it, so
 * the numbers read across the filling.
 */
const skill = (
  <Section name="box_3" title="熟练度" height={235} y={822} left={4}>
    {[1, 2].map((i) => [
      <Image name={`image_style${i}`} skin={`ui/tongyong/item_${i}.png`} at={[196 + 170 * i, 56, 44, 44]} />,
      <Label name={`label_style${i}`} look="white" at={[248 + 170 * i, 56, 90, 44]} sample="声线" />,
    ])}
    <Label look="white" color={pale} text="主要属性" at={[30, 56, 200, 44]} />
    <Box name="box_bar" at={[0, 108, 720, 110]}>
      <Box name="box_levelAdd" at={[30, 0, 620, 40]}>
        <Label name="label_level" look="white" at={[0, 0, 600, 40]} sample="唱片熟练程度:Lv.3" />
      </Box>
      <ProgressBar name="progress_exp" tone="pink" value={0.6} at={[30, 48, 620, 40]} />
      <Label
        name="label_exp"
        look="white"
        fontSize={24}
        align="center"
        at={[30, 46, 620, 40]}
        sample="120/200"
      />
    </Box>
  </Section>
);

/**
 * Comes between box_3 and box_4 despite its number; the y of 1057 decides the place. The texts
 * start at 220, which is 20 past the cover's right edge at 200. Only the description wraps, and
 * its 66 units end at 218, inside the height of 242.
 */
const album = (
  <Section name="box_6" title="收录专辑" height={242} y={1057}>
    <Album name="view_album" size={156} at={[44, 58]} />
    <Label
      name="label_album_name"
      look="white"
      color="#ffe27a"
      fontSize={30}
      at={[220, 26, 450, 44]}
      sample="山河入梦"
    />
    <Label name="label_star_name" look="white" fontSize={24} at={[220, 72, 450, 38]} sample="江晚的专辑" />
    <RichText
      name="label_album_collect"
      look="white"
      fontSize={24}
      at={[220, 110, 450, 38]}
      sample="曲目收录：3/4"
    />
    <Label
      name="label_album_desc"
      look="white"
      color={pale}
      fontSize={24}
      wordWrap
      valign="top"
      at={[220, 152, 450, 66]}
      sample="古老的旋律，年轻的心。"
    />
  </Section>
);

/**
 * The last two sections, ending the scrolled content at 1461 + 140 = 1601. The description may
 * wrap within 80 units, while the popularity text has no wrapping and must fit one line of 630.
 */
const words = [
  <Section name="box_4" title="歌曲简介" height={162} y={1299}>
    <Label
      name="txt_desc"
      look="white"
      color={pale}
      wordWrap
      valign="top"
      at={[42, 58, 630, 80]}
      sample="一盏灯，一封信，一世长情。"
    />
  </Section>,
  <Section name="box_5" title="歌曲热度" height={140} y={1461}>
    <Label
      name="label_jj"
      look="white"
      color={pale}
      at={[42, 58, 630, 50]}
      sample="演唱会返场率第7位的歌曲"
    />
  </Section>,
];

/** A record of the catalogue, whose song plays meanwhile. */
export default (
  <Page background="ui/luzhi/bg_studio.jpg">
    <Body>
      {record}
      <Panel name="panel" direction="vertical" left={0} width={720} top={440} bottom={0}>
        {sales}
        {artist}
        {lineUp}
        {skill}
        {album}
        {words}
      </Panel>
    </Body>
    <Box name="box_top" at={[0, 0, 720, 120]} mouseThrough>
      <Image skin="ui/tongyong/band.png" at={[0, 18, 720, 84]} />
      <Label name="txt_name" look="title" align="center" at={[110, 24, 500, 68]} sample="红衣赋" />
      <CloseButton at={[632, 22]} />
    </Box>
  </Page>
);
