/*
 * Lays out the line-ups of two companies facing each other before a fight, the opponent above and
 * the player below. Both halves come from the same card, which is given a side and takes its
 * sample portrait, name and artists from one table. The side also goes into the node names, so
 * view_enemy0 and view_my0 are the same place on different sides. At the bottom, two challenge
 * buttons share one position, and so nearly do the count of fights and the bonus line; in each
 * pair one starts hidden, and showing one calls for hiding the other.
 */
import { ArtistStars, Box, Button, Image, Label, PolicyBadge, RichText, Screen, View } from '../kit';

/**
 * Sample data for the two cards. Each artists array needs eight numbers, because the card asks for
 * places 0 to 7 and a missing one would give the path star_undefined.png. The values of head and
 * sex are parts of picture names, so they must match files and are not free text.
 */
const lineups = {
  enemy: { artists: [20, 9, 17, 12, 4, 8, 13, 22], head: 'head_5', sex: 'nv', name: '橙子娱乐' },
  my: { artists: [15, 19, 16, 21, 8, 10, 5, 7], head: 'head_3', sex: 'nan', name: '星河唱片' },
};

/**
 * Taken from the keys of lineups, so a misspelt side does not compile. The same word is built into
 * the node names, so renaming a key also renames view_enemy, view_my and all their places.
 */
type Side = keyof typeof lineups;

/** Who stands in a place of a side, or that somebody can be put there: two rows of four. */
const Place = ({ side, i }: { side: Side; i: number }) => (
  <View
    name={`view_${side}${i}`}
    at={[16 + 168 * (i % 4), 118 + 158 * Math.floor(i / 4), 164, 152]}
    mouseEnabled
  >
    <Image skin="ui/tongyong/inset.png" at={[0, 0, 164, 152]} />
    <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[46, 36, 72, 72]} sample="" />
    <Image name="image_star" skin={`ui/icon/star_${lineups[side].artists[i]}.png`} at={[28, 6, 108, 108]} />
    <Image name="image_type" skin="ui/tongyong/tu_sf_1.png" at={[4, 4, 42, 42]} />
    <ArtistStars name="view_star" scale={0.75} at={[18, 114]} />
  </View>
);

/**
 * Each place is 164 wide in steps of 168, and the second row lies 158 lower: i = 5 gives x = 16 +
 * 168 * 1 = 184 and y = 118 + 158 * 1 = 276. The last place ends at 684 by 428, inside the 700 by
 * 440 card. The page puts the cards at y 0 and 472, so the gap between them runs from 440 to 472,
 * and the VS picture at 402 with height 108 has its middle at 456, the middle of that gap.
 */
const Card = ({ side, y }: { side: Side; y: number }) => (
  <Box at={[10, y, 700, 440]} mouseThrough>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 700, 440]} />
    <View name={`view_${side}`} at={[16, 10, 480, 104]}>
      <Image skin="ui/tongyong/head.png" at={[0, 0, 104, 104]} />
      <Image name="img_head" skin={`ui/q_head/${lineups[side].head}.jpg`} at={[9, 8, 86, 86]} />
      <Image name="image_sex" skin={`ui/tongyong/tu_${lineups[side].sex}.png`} at={[114, 12, 36, 36]} />
      <Label
        name="label_name"
        look="heading"
        fontSize={30}
        at={[156, 6, 320, 48]}
        sample={lineups[side].name}
      />
      <Label name="label_force" look="price" at={[116, 54, 360, 44]} sample="能力:28.5万" />
    </View>
    {[0, 1, 2, 3, 4, 5, 6, 7].map((i) => (
      <Place side={side} i={i} />
    ))}
  </Box>
);

/** Eight artists on each side, before they fight. */
export default (
  <Screen
    title={<Image name="image_title" skin="ui/dingliuzhizhan/bt_dlzz.png" width={280} height={66} />}
    background="ui/zhandou/bg_battle.jpg"
  >
    <Box width={720} height={1110} left={0} centerY={84} mouseThrough>
      <Card side="enemy" y={0} />
      <Card side="my" y={472} />
      <Image skin="ui/laobanshi/tu_vs.png" at={[306, 402, 108, 108]} mouseEnabled={false} />
      <PolicyBadge name="view_zc" at={[616, 490]} visible={false} />
      <Button name="btn_onekey" label="一键上阵" skin="green" width={240} at={[96, 926]} />
      <Button name="btn_challenge" label="挑 战" width={240} at={[384, 926]} />
      <Button name="btn_challenge1" label="挑 战" width={240} at={[384, 926]} visible={false} />
      <Label
        name="txt_count"
        look="white"
        align="center"
        at={[160, 1022, 400, 48]}
        mouseEnabled={false}
        sample="今日剩余挑战次数：5"
      />
      <Box
        name="box_add"
        at={[110, 1018, 500, 56]}
        visible={false}
        mouseEnabled={false}
        sample={{ visible: false }}
      >
        <RichText
          night={[0, 0, 500, 56]}
          name="txt_add"
          align="center"
          at={[10, 8, 480, 40]}
          sample="本期加成：演唱 艺人上阵时能力+20%"
        />
      </Box>
    </Box>
  </Screen>
);
