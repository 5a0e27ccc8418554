/*
 * Shows first-day sales with the record's cover, a large figure and four titles. A button reaching
 * from y -160 to 1440 is listed first, behind the rest, and the boxes laid over it are marked
 * mouseThrough so that their empty areas do not take its clicks.
 */
import {
  Audience,
  BigNumber,
  Box,
  Button,
  ContinueHint,
  Image,
  Label,
  Page,
  PolicyBadge,
  StageLights,
} from '../kit';

/** What the first day has brought. */
export default (
  <Page background="ui/luzhi/bg_gold.jpg">
    <Button name="btn_close1" skin="ui/tongyong/clear.png" at={[0, -160, 720, 1600]} />
    <StageLights />
    <Audience />
    <Box name="box_Bg" at={[-221, 140, 941, 420]} mouseThrough>
      <Image skin="ui/luzhi_xzcd/tu_jq4_3.png" at={[261, -60, 640, 540]} />
      <Image skin="ui/luzhi/disc.png" at={[460, 28, 360, 360]} />
      <Image skin="ui/tongyong/head.png" at={[356, 24, 372, 372]} />
      <Image name="image_icon" skin="ui/icon/cp_1.jpg" at={[374, 41, 336, 336]} />
      <Image name="image_gold" skin="ui/icon/wp_trophy.png" at={[650, 290, 120, 120]} />
    </Box>
    <Box name="box_first" at={[180, 40, 360, 90]} middle mouseThrough>
      <Label look="title" fontSize={56} text="首 日 销 量" align="center" at={[0, 0, 360, 90]} />
    </Box>
    <Box name="box_1" at={[0, 583, 720, 360]} mouseThrough>
      <Image skin="ui/tongyong/reward.png" at={[0, 0, 720, 180]} />
      <BigNumber name="clip_XL" font="sale" value="1284.5万" at={[40, 30, 640, 120]} />
      {[1, 2, 3, 4].map((i) => {
        // Picture and caption share one place, so they stay aligned. Steps of 176 put the fourth
        // at x 539, ending at 709 inside the 720 page.
        const place = { at: [11 + 176 * (i - 1), 210, 170, 56], middle: true } as const;
        // Picture files are numbered two ahead of the names: image_ch1 uses tu_ch3.
        return [
          <Image name={`image_ch${i}`} skin={`ui/tongyong/tu_ch${i + 2}.png`} {...place} />,
          <Label
            name={`label_ch${i}`}
            look="white"
            fontSize={24}
            align="center"
            overflow="shrink"
            {...place}
            sample={['街头金曲', '电台热播', '榜单新星', '全民传唱'][i - 1]}
          />,
        ];
      })}
    </Box>
    <PolicyBadge name="view_zc" at={[628, 639]} />
    <ContinueHint name="label_jx" alpha={0} />
  </Page>
);
