import { ArtistStars, Box, Button, Image, Label, PolicyBadge, Screen, View } from '../kit';

const lineups = {
  enemy: { artists: [20, 9, 17, 12, 4], head: 'head_5', sex: 'nv', name: '橙子娱乐' },
  my: { artists: [15, 19, 16, 21, 8], head: 'head_3', sex: 'nan', name: '星河唱片' },
};

type Side = keyof typeof lineups;

/** Who stands in a place of a side, or that somebody can be put there. */
const Place = ({ side, i }: { side: Side; i: number }) => (
  <View name={`view_${side}${i}`} at={[12 + 136 * i, 130, 128, 168]} mouseEnabled>
    <Image skin="ui/tongyong/inset.png" at={[0, 0, 128, 168]} />
    <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[28, 36, 72, 72]} sample="" />
    <Image name="image_star" skin={`ui/icon/star_${lineups[side].artists[i]}.png`} at={[8, 6, 112, 112]} />
    <Image name="image_type" skin="ui/tongyong/tu_sf_1.png" at={[2, 2, 42, 42]} />
    <ArtistStars name="view_star" scale={0.7} at={[5, 126]} />
  </View>
);

const Card = ({ side, y }: { side: Side; y: number }) => (
  <Box at={[10, y, 700, 316]} mouseThrough>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 700, 316]} />
    <View name={`view_${side}`} at={[14, 12, 430, 110]}>
      <Image skin="ui/tongyong/head.png" at={[0, 0, 108, 108]} />
      <Image name="img_head" skin={`ui/q_head/${lineups[side].head}.jpg`} at={[9, 8, 90, 90]} />
      <Image name="image_sex" skin={`ui/tongyong/tu_${lineups[side].sex}.png`} at={[118, 12, 36, 36]} />
      <Label
        name="label_name"
        look="heading"
        fontSize={30}
        at={[160, 6, 270, 48]}
        sample={lineups[side].name}
      />
      <Label name="label_force" look="price" at={[120, 56, 310, 44]} sample="能力:12.8万" />
    </View>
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
    {[0, 1, 2, 3, 4].map((i) => (
      <Place side={side} i={i} />
    ))}
  </Box>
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
        <Image skin="ui/icon/wp_ticket.png" at={[0, 0, 52, 52]} />
        <Label name="txt_dj" look="white" align="center" at={[56, 4, 116, 44]} sample="5/1" />
      </Box>
    </Box>
  </Screen>
);
