import { Box, CloseArea, CloseHint, HeadAndName, Image, Label, Page, ProgressBar, Shade, View } from '../kit';

/** An artist, how many follow him, and how many are new. */
const Row = ({ i }: { i: number }) => (
  <View name={`view_${i}`} at={[0, 104 * (i - 1), 620, 100]}>
    <HeadAndName name="view_head" size={88} at={[6, 4]} />
    <ProgressBar name="progress_jd" tone="pink" value={0.5} at={[112, 50, 480, 34]} />
    <Label
      name="label_fans"
      look="white"
      color="#ffe27a"
      fontSize={28}
      at={[114, 4, 340, 44]}
      sample="粉丝+1.2万"
    />
    <Image name="image_fans_max" skin="ui/luzhi/tu_fsman.png" at={[500, 2]} visible={false} />
  </View>
);

/** Everybody has new fans. */
export default (
  <Page background="ui/luzhi/bg_stage.jpg">
    <Image skin="ui/luzhi/crowd.png" at={[0, 920, 720, 560]} />
    <Shade alpha={0.25} />
    <CloseArea />
    <Box name="box_info" at={[20, 80, 680, 220]}>
      <Image skin="ui/luzhi/panel_gold.png" at={[0, 0, 680, 220]} />
      <Image name="image_build" skin="ui/luzhi_tongyong/tu_jz2.png" at={[14, 8, 200, 200]} />
      <Image name="image_title" skin="ui/luzhi_xs/tu_wt2.png" at={[220, 22]} />
      <Image name="image_Title" skin="ui/luzhi_xs/tu_fsrq4.png" at={[450, 20]} />
      <Label look="white" color="#ffd9a0" text="场馆额外销量" at={[232, 104, 180, 60]} />
      <Label
        name="label_eff"
        look="white"
        color="#ffe27a"
        fontSize={48}
        align="center"
        at={[410, 100, 250, 68]}
        sample="12.5万"
      />
    </Box>
    <Box name="box_1" at={[20, 320, 680, 820]} mouseThrough>
      <Image name="image_bg" skin="ui/luzhi/panel.png" at={[0, 0, 680, 820]} />
      <Label look="title" text="粉 丝 增 长" align="center" at={[0, 40, 680, 70]} />
      <Box name="box_head" at={[30, 150, 620, 520]}>
        {[1, 2, 3, 4, 5].map((i) => (
          <Row i={i} />
        ))}
      </Box>
    </Box>
    <CloseHint />
  </Page>
);
