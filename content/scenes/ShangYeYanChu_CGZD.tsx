import { Box, Button, Image, Label, PolicyBadge, Screen, View } from '../kit';
import { LineupCard } from '../kit/lineups';

/** A venue, who holds it, and whom the company sends. */
export default (
  <Screen title="场 馆 争 夺" background="ui/zhandou/bg_battle.jpg">
    <Box width={720} height={1100} left={0} centerY={80} mouseThrough>
      <Box name="box_0" at={[10, 0, 700, 196]} mouseThrough>
        <View name="view_venue" view="kit.VenueCardUI" at={[0, 0]} />
      </Box>
      <LineupCard name="box_1" side="enemy" places="view_enemy" y={212} />
      <LineupCard name="box_2" side="my" places="view_star" y={584} />
      <Image
        name="image_vs"
        skin="ui/laobanshi/tu_vs.png"
        at={[300, 496, 120, 120]}
        middle
        mouseEnabled={false}
      />
      <PolicyBadge name="view_zc" at={[616, 604]} visible={false} />
      <Box name="box_3" at={[0, 916, 720, 170]} mouseThrough>
        <Button name="btn_onekey" label="一键上阵" skin="green" width={260} at={[230, 0]} />
        <Button name="btn_start" label="开始争夺" width={260} at={[230, 0]} visible={false} />
        <Button name="btn_revenge" label="复 仇" width={260} at={[230, 0]} visible={false} />
        <Label
          name="txt_count"
          look="white"
          align="center"
          at={[160, 98, 400, 48]}
          mouseEnabled={false}
          sample="剩余争斗次数:5"
        />
      </Box>
    </Box>
  </Screen>
);
