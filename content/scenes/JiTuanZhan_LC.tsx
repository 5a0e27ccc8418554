/*
 * Draws a bracket with guilds 1 to 4 down the left, 5 to 8 down the right and the winner's place
 * in the middle. The two sprites come before the guilds, so whatever is drawn on them lies beneath
 * the emblems.
 */
import { Body, Box, Button, Image, Label, Screen, Shade, Sprite, View } from '../kit';

/**
 * The 150 wide emblem background starts at 9, so its middle is at 84, half of this width, and 75
 * below the node's top.
 */
const NODE = { width: 168, height: 200 };
/**
 * The step of 240 leaves 40 between nodes. The rows average 586, the y of player_gj, which keeps
 * the winner level with the bracket's middle.
 */
const rows = [226, 466, 706, 946] as const;
/**
 * Mirrored: 542 + 168 = 710 leaves the same margin of 10 on the right.
 */
const columns = [10, 542] as const;

/** A guild in the bracket; the emblem's middle lies on its line. */
const Guild = ({ name, x, y, sample }: { name: string; x: number; y: number; sample?: number }) => (
  <View name={name} at={[x, y, NODE.width, NODE.height]}>
    <Image name="image_bg" skin={`ui/jituan_shzlc/tu_lc2_${sample ? 2 : 3}.png`} at={[9, 0, 150, 150]} />
    <Image
      name="image_logo"
      skin={sample ? `ui/groupIcon/jt_logo${sample}.png` : ''}
      at={[28, 19, 112, 112]}
    />
    <Label
      night={[0, 152, 168, 44]}
      name="label_name"
      fontSize={25}
      align="center"
      at={[4, 152, 160, 42]}
      sample={sample ? '蓝调俱乐部' : ''}
    />
  </View>
);

/** How eight guilds have fought their way to the middle. */
export default (
  <Screen title="商 会 战" background="ui/zhandou/bg_battle.jpg">
    <Shade alpha={0.45} />
    <Body>
      <Box width={720} height={1280} left={0} centerY={0} mouseThrough>
        <Sprite name="sprite_back" at={[0, 0]} />
        <Sprite name="sprite_line" at={[0, 0]} />
        {columns.flatMap((x, side) =>
          rows.map((y, i) => (
            <Guild name={`player_${4 * side + i + 1}`} x={x} y={y} sample={4 * side + i + 1} />
          )),
        )}
        <Image skin="ui/tongyong/glow.png" at={[210, 536, 300, 300]} alpha={0.7} />
        <Guild name="player_gj" x={276} y={586} />
        <Image skin="ui/icon/wp_trophy.png" at={[310, 484, 100, 100]} />
      </Box>
    </Body>
    <Box name="box_bottom" at={[0, 1168, 720, 112]} mouseThrough>
      <Button name="btn_skip" label="跳 过" at={[250, 4]} />
    </Box>
  </Screen>
);
