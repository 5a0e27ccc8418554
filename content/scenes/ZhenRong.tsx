/*
 * A window for choosing the line-up compares both sides' strength at the top and offers nine
 * places in a grid below. `btn_auto` sits across the gap between `btn_onekey` and `btn_challenge`
 * and overlaps both, so it starts hidden and is meant to stand alone.
 */
import { Box, Button, Icon, Image, Label, List, PolicyBadge, Window } from '../kit';

/**
 * Each entry is keyed by the names of a cell's children: a string gives the picture, an object
 * sets properties. The star 15 becomes `ui/icon/star_15.png` with `image_add` hidden. Six empty
 * entries follow, which makes nine, or three rows of three.
 */
const places = [15, 18, 20].map((star) => ({
  image_star: `ui/icon/star_${star}.png`,
  image_add: { visible: false },
}));

/** Who fights for the city. */
export default (
  <Window title="出 战 阵 容" height={1120} background="ui/mendianjingying/bg_md1.jpg">
    <Box height={996}>
      <Box name="box_enemy" at={[0, 0, 620, 130]}>
        <Image skin="ui/tongyong/night.png" at={[0, 4, 620, 122]} />
        <Image name="image_my" skin="ui/icon/lead_1.png" at={[16, 14, 100, 100]} />
        <Label
          name="txt_my"
          look="white"
          fontSize={34}
          align="center"
          at={[120, 32, 140, 62]}
          sample="1.2万"
        />
        <Icon picture="crossed-swords" size={78} at={[271, 26]} />
        <Label
          name="txt_enemy"
          look="white"
          fontSize={34}
          align="center"
          at={[360, 32, 140, 62]}
          sample="9800"
        />
        <Image name="image_enemy" skin="ui/icon/star_8.png" at={[504, 14, 100, 100]} />
      </Box>
      <Label name="txt_ability" look="heading" at={[8, 130, 460, 48]} sample="明星能力：1.2万" />
      <PolicyBadge name="view_zc" at={[540, 122]} />
      <List
        name="list"
        cell="component.ZhenRongT_YRUI"
        columns={3}
        gap={0}
        at={[82, 186, 480, 710]}
        hideScrollBar
        sample={[...places, {}, {}, {}, {}, {}, {}]}
      />
      <Button name="btn_onekey" label="一键上阵" skin="secondary" width={240} at={[50, 908]} />
      <Button name="btn_challenge" label="挑 战" width={240} at={[330, 908]} />
      <Button name="btn_auto" label="一键上阵" width={260} at={[180, 908]} visible={false} />
    </Box>
  </Window>
);
