/*
 * Lays out the screen shown before a fight: the enemy's card at the top, one's own below it, the
 * VS mark between them and the buttons underneath. btn_challenge and btn_chanllenge_1 lie on
 * exactly the same spot and the second starts hidden, so only one of the two should be visible at
 * a time. box_dj, beside the line for the remaining attempts, starts hidden too.
 */
import { Box, Button, Image, Label, PolicyBadge, Screen } from '../kit';
import { LineupCard, type LineupSide } from '../kit/lineups';

/**
 * Both sides share this card, and side decides the differences. The label's name is built from it,
 * so 'my' gives txt_my_buff and 'enemy' gives txt_enemy_buff. Just one's own box has a name and
 * takes the mouse.
 */
const Card = ({ side, y }: { side: LineupSide; y: number }) => (
  <LineupCard side={side} y={y}>
    <Box
      name={side === 'my' ? 'box_my_buff' : undefined}
      at={[500, 24, 184, 76]}
      mouseEnabled={side === 'my'}
    >
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 184, 76]} />
      <Label look="soft" text="人气加成" at={[16, 14, 112, 48]} />
      <Label
        name={`txt_${side}_buff`}
        look="price"
        fontSize={30}
        align="center"
        at={[126, 12, 50, 50]}
        sample="0"
      />
    </Box>
  </LineupCard>
);

/** Who fights, and against whom. */
export default (
  <Screen title="挑 战 准 备" background="ui/zhandou/bg_battle.jpg">
    <Box width={720} height={1080} left={0} centerY={60} mouseThrough>
      <Card side="enemy" y={6} />
      <Image skin="ui/laobanshi/tu_vs.png" at={[284, 330, 152, 152]} />
      <Card side="my" y={490} />
      <PolicyBadge name="view_zc" at={[436, 516]} visible={false} />
      <Button name="btn_onekey" label="一键上阵" skin="green" width={240} at={[96, 850]} />
      <Button name="btn_challenge" label="挑 战" width={240} at={[384, 850]} />
      <Button name="btn_chanllenge_1" label="挑 战" width={240} at={[384, 850]} visible={false} />
      <Label
        name="txt_cost"
        look="white"
        align="center"
        at={[60, 946, 312, 52]}
        mouseEnabled={false}
        sample="挑战剩余次数:10"
      />
      <Box
        name="box_dj"
        at={[414, 946, 180, 52]}
        mouseEnabled={false}
        visible={false}
        sample={{ visible: true }}
      >
        <Image skin="ui/tongyong/night.png" at={[14, 4, 166, 44]} />
        <Image skin="ui/icon/wp_microphone.png" at={[0, 0, 52, 52]} />
        <Label name="txt_dj" look="white" align="center" at={[56, 4, 116, 44]} sample="5/1" />
      </Box>
    </Box>
  </Screen>
);
