/*
 * Presents a market headline inside a popup, with one animation for revealing it and another for
 * replacing it. Both work on box_info, which holds the whole headline, so its contents move as
 * one. The star and genre pictures share the same centre, and the genre picture starts hidden.
 */
import { type Animation, Box, Button, Image, Label, Popup, RichText } from '../kit';

/**
 * The letter fades out over the same 8 frames in which the headline grows to 1.08, before it
 * settles at 1. Only alpha is animated here, so image_open, which starts with visible false, must
 * be made visible first for the fade to show.
 */
const open: Animation = {
  fps: 24,
  tracks: {
    'box_info.scale': { 0: 0, 8: [1.08, 'sineOut'], 12: 1 },
    'image_open.alpha': { 0: 1, 8: 0 },
  },
};
/**
 * The headline is fully transparent at frame 6, then returns by frame 14.
 */
const renew: Animation = {
  fps: 24,
  tracks: { 'box_info.alpha': { 0: 1, 6: 0, 14: 1 }, 'box_info.dy': { 0: 0, 6: 20, 14: [0, 'backOut'] } },
};

/** Today's headline, and what it means for the next records. */
export default (
  <Popup title="市 场 调 查" animations={{ cx: open, shua: renew }}>
    <Box name="box_root" height={480}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 552, 480]} />
      <Image skin="ui/icon/wp_newspaper.png" at={[176, 84, 200, 200]} alpha={0.25} />
      <Image skin="ui/luzhi_scdc/bt_tt.png" at={[156, 12, 240, 60]} />
      <Box name="box_info" at={[16, 76, 520, 390]} middle>
        <Image skin="ui/tongyong/card.png" at={[0, 0, 520, 390]} />
        <Image skin="ui/tongyong/head.png" at={[170, 16, 180, 180]} />
        <Image name="image_star" skin="ui/icon/star_4.png" at={[184, 28, 152, 152]} />
        <Image name="image_genre" skin="ui/icon/qufeng_5.jpg" at={[184, 75, 152, 58]} visible={false} />
        <Label
          name="label_starNews"
          fontSize={28}
          wordWrap
          align="center"
          at={[20, 204, 480, 84]}
          sample="苏糖糖登上热搜，人气爆棚！"
        />
        <RichText
          name="label_content"
          look="good"
          align="center"
          at={[20, 292, 480, 44]}
          sample="苏糖糖录制属性+10%"
        />
        <Image name="image_attr" skin="ui/tongyong/item_1.png" at={[200, 336, 40, 40]} visible={false} />
        <Label name="label_attr" look="good" at={[246, 334, 200, 44]} visible={false} sample="+10%" />
      </Box>
      <Image
        name="image_open"
        skin="ui/icon/wp_love-letter.png"
        at={[176, 150, 200, 200]}
        middle
        visible={false}
      />
    </Box>
    <Box height={84}>
      <Button name="btn_seek" label="热度炒作" at={[166, 0]} />
    </Box>
  </Popup>
);
