/*
 * Builds a fan club page from fixed positions: a stage layer first, then a lower block that starts
 * at y 500, then the top bar. Positions count from the parent box, so a child at y 354 of the
 * lower block stands at 854 on the page. The three travel cards come from Journey, which turns one
 * row of journeys into a view with a numbered name. A notice for having no journeys takes the same
 * place as those cards and starts hidden, so showing it means hiding them. The reward and hint
 * boxes start hidden too, and come last in the lower block so that they lie over what is already
 * there.
 */
import {
  ArtistStars,
  Background,
  Box,
  Button,
  CloseButton,
  Icon,
  Image,
  ItemCell,
  Label,
  MoneyBar,
  Page,
  ProgressBar,
  Ribbon,
  View,
} from '../kit';

/**
 * Stretched behind panels of very different shapes, from the narrow journey card of 224 by 262 to
 * the flat fan row of 692 by 86. A new picture has to look right at each of those sizes. In each
 * panel it comes before the texts and pictures, because a card placed after them would cover them.
 */
const card = 'ui/tongyong/card.png';

/** A present that wants to be opened. */
const wobble = {
  fps: 30,
  tracks: { 'image_icon.angle': { 0: 0, 4: -9, 8: 9, 12: -9, 16: 9, 20: 0, 50: 0 } },
} as const;

/**
 * Journey reads each row by position: title, text, quality, picture and fans. Four of the five are
 * strings, so two swapped strings may pass the type check and just show up in the wrong place.
 * Quality and picture become parts of file names, so a new value needs a picture of that name. The
 * page asks for rows 0, 1 and 2: a fourth row stays unseen until its index is added there, and its
 * card would start at x 716, almost outside the 720 wide box.
 */
const journeys = [
  ['粉丝来信日', '拆开两大箱来信，挑三封当场念。', 2, 'love-letter', '576'],
  ['直播聊天夜', '弹幕太快了，一条都不想错过！', 4, 'video-camera', '979'],
  ['粉丝专场', '三千支应援棒，只为你一个人亮。', 6, 'sparkles', '1728'],
] as const;

/**
 * The index does four jobs here: it picks the row, numbers the view, sets its x position and
 * decides whether the selection frame shows. Reordering journeys therefore changes which content
 * gets the name view_active_0, and the frame stays with the middle card whatever its content. The
 * type is a plain number, so the range is up to the caller.
 */
const Journey = ({ i }: { i: number }) => {
  // An index outside 0 to 2 gives undefined, and taking that apart as a list throws before
  // anything is drawn. For i = 1 the quality is 4 and the picture is video-camera, which lead to
  // pzk_yr4.png and xc_video-camera.png below. The fans value stays a string because it goes
  // straight into a label, while the plus sign before it is a label of its own.
  const [title, text, quality, picture, fans] = journeys[i];
  // Cards are 224 wide and step by 234, so they start at x 14, 248 and 482 with gaps of 10, and
  // the last ends at 706, again 14 from the edge. The names inside repeat in each card, so a child
  // has to be looked up from its own view_active box. The quality frame is 16 larger than the
  // picture and starts 8 before it, which centres the two. The selection frame reaches 6 past the
  // card on each side and still fits in the gap.
  return (
    <View name={`view_active_${i}`} at={[14 + 234 * i, 0, 224, 262]}>
      <Image skin={card} at={[0, 0, 224, 262]} />
      <Image name="image_icon" skin={`ui/gongguan/xc_${picture}.png`} at={[60, 14, 104, 104]} />
      <Image name="image_quality" skin={`ui/tongyong/pzk_yr${quality}.png`} at={[52, 6, 120, 120]} />
      <Label name="txt_title" align="center" at={[8, 122, 208, 40]} sample={title} />
      <Label
        name="txt_desc"
        look="soft"
        align="center"
        valign="top"
        wordWrap
        at={[12, 160, 200, 62]}
        sample={text}
      />
      <Box name="image_add_fans" at={[32, 218, 160, 38]}>
        <Icon picture="sparkling-heart" size={34} at={[16, 2]} />
        <Label text="+" look="price" at={[54, 0, 20, 36]} />
      </Box>
      <Label name="txt_add" look="price" at={[104, 218, 100, 36]} sample={fans} />
      <Image name="image_sel" skin="ui/tongyong/wpk_3_xz.png" at={[-6, -6, 236, 274]} visible={i === 1} />
    </View>
  );
};

/** A fan club: its star on stage before the lights of the fans, how it grows, and where it travels to next. */
export default (
  <Page>
    <Background skin="ui/houyuanhui/bg_yingyuan.jpg" />
    <Box at={[0, 0, 720, 1280]} mouseThrough>
      <Image name="image_Avatar" at={[280, 226, 160, 250]} />
      <Image name="img_lights" skin="ui/houyuanhui/tu_hai1.png" at={[0, 396, 720, 380]} />
      <Button name="btn_pre" skin="prev" at={[14, 330]} />
      <Button name="btn_nex" skin="next" at={[630, 330]} />
      <Button name="btn_tips" skin="help" at={[14, 176]} />
      <Button name="btn_star_list" skin="ui/icon/wp_busts-in-silhouette.png" at={[628, 172, 80, 80]} />
    </Box>
    <Box name="box_bottom" at={[0, 500, 720, 780]} mouseThrough>
      <Box name="box_star_base" at={[20, 0, 680, 124]}>
        <Image name="img_banner" skin="ui/houyuanhui/tu_hengfu1.png" at={[0, 0, 680, 124]} />
        <Image skin="ui/tongyong/inset.png" at={[86, 16, 88, 88]} />
        <Image name="img_head" skin="ui/icon/star_15.png" at={[90, 20, 80, 80]} />
        <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[82, 12, 96, 96]} />
        <Label name="txt_name" look="white" fontSize={34} at={[190, 14, 290, 52]} sample="洛依依后援会" />
        <Label name="txt_lv" look="white" at={[190, 62, 190, 44]} sample="Lv.34 洛依依" />
        <ArtistStars name="view_star" size={150} at={[386, 68]} />
        <Button name="btn_rename" skin="ui/icon/wp_pencil.png" at={[530, 18, 80, 80]} />
      </Box>
      <Box name="box_direct_info" at={[14, 128, 692, 126]}>
        <Image skin={card} at={[0, 0, 692, 126]} />
        <Label text="等级" at={[24, 10, 60, 44]} />
        <Label name="txt_core_lv" look="price" fontSize={38} at={[84, 8, 60, 46]} sample="2" />
        <ProgressBar name="pro_jd" tone="pink" at={[148, 14, 420, 38]} value={0.62} />
        <Label
          name="txt_pro"
          look="white"
          fontSize={24}
          align="center"
          at={[148, 12, 420, 38]}
          sample="1286/2000"
        />
        <Label
          name="txt_effect"
          look="good"
          fontSize={24}
          at={[24, 50, 540, 68]}
          sample={'1.唱片销量额外增加4500\n2.粉丝到场率15%'}
        />
        <View name="view_box" at={[580, 12, 100, 100]} animations={{ wei: wobble }}>
          <Image name="image_icon" skin="ui/icon/wp_wrapped-gift.png" at={[0, 0, 100, 100]} middle />
        </View>
      </Box>
      <Box name="box_act_fans" at={[14, 260, 692, 86]}>
        <Image skin={card} at={[0, 0, 692, 86]} />
        <Label look="soft" text="核心粉丝" at={[24, 4, 104, 36]} />
        <Label name="txt_core" look="price" at={[130, 4, 110, 36]} sample="1286" />
        <Label name="txt_per" align="center" at={[244, 4, 150, 36]} sample="占比:6%" />
        <Label look="soft" text="粉丝群体" align="right" at={[394, 4, 104, 36]} />
        <Label name="txt_all" at={[508, 4, 100, 36]} sample="2.1万" />
        <ProgressBar name="pro_trans" tone="amber" at={[24, 42, 576, 32]} value={0.42} />
        <Button name="image_core_tip" skin="help" at={[612, 4]} />
      </Box>
      <Box name="box_active" at={[0, 354, 720, 268]}>
        {[0, 1, 2].map((i) => (
          <Journey i={i} />
        ))}
        <View name="box_empty" at={[14, 0, 692, 262]} visible={false}>
          <Image skin={card} at={[0, 0, 692, 262]} />
          <Icon picture="luggage" size={110} at={[291, 26]} />
          <Label name="label_tips1" look="heading" align="center" at={[20, 142, 652, 50]} sample="暂无行程" />
          <Label
            name="label_tips2"
            look="soft"
            align="center"
            at={[20, 194, 652, 44]}
            sample="选择发展方向后可安排行程~"
          />
        </View>
      </Box>
      <Image skin={card} at={[14, 624, 692, 148]} />
      <Box name="box_jourTimes" at={[32, 632, 260, 44]}>
        <Label name="txt_times" at={[0, 0, 250, 44]} sample="完成次数:2/5" />
      </Box>
      <Box at={[32, 676, 250, 44]} mouseThrough>
        <Image name="img_cost_1" skin="ui/icon/item_19.png" at={[0, 0, 44, 44]} />
        <Label name="txt_cost" at={[52, 0, 104, 44]} sample="4800" />
        <Label name="txt_cost_dec" look="good" fontSize={24} at={[160, 0, 90, 44]} sample="-134" />
      </Box>
      <Box name="image_ability" at={[28, 700, 240, 72]}>
        <Label
          name="label_state"
          night={[0, 20, 178, 42]}
          color="#f3a6ff"
          fontSize={24}
          align="center"
          at={[6, 20, 166, 40]}
          sample="消耗一般"
        />
        <Icon picture="information" size={46} at={[184, 18]} />
      </Box>
      <Button name="btn_refresh" label="刷 新" skin="small_blue" width={124} at={[276, 646]} />
      <Box at={[276, 722, 124, 42]}>
        <Image skin="ui/icon/item_1.png" at={[10, 0, 40, 40]} />
        <Label name="txt_refresh_cost" at={[56, 0, 68, 40]} sample="免费" />
      </Box>
      <Button name="btn_quick" label="快捷发布" skin="small_green" width={154} at={[406, 656]} />
      <Button name="btn_public" label="发 布" skin="pink" width={130} at={[566, 650]} />
      <View name="box_reward" at={[470, 8, 226, 116]} visible={false}>
        <Image name="image_bg" skin="ui/tongyong/night.png" at={[0, 0, 226, 116]} />
        {[0, 1].map((i) => (
          <ItemCell name={`view${i}`} size={90} at={[14 + 106 * i, 13]} />
        ))}
      </View>
      <Box name="box_core_tip" at={[120, 130, 570, 124]} visible={false}>
        <Label
          night={[0, 0, 570, 124]}
          name="txt_tip"
          fontSize={24}
          wordWrap
          at={[24, 8, 522, 108]}
          sample="核心粉丝占比最高至粉丝群体的14%。录制唱片和完成艺人动态可以提高粉丝群体。"
        />
      </Box>
    </Box>
    <Box name="box_top" at={[0, 0, 720, 176]} mouseThrough>
      <MoneyBar at={[16, 12]} />
      <Ribbon title="后 援 会" y={72} centerX={0} />
      <CloseButton at={[632, 74]} />
    </Box>
  </Page>
);
