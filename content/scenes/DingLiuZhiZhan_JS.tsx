/*
 * Lays out the result of one audition fight: the two companies side by side, the new place in the
 * ranking, and below the window a box with four ways to become stronger. The closing area comes
 * first, so everything else is drawn above it, and the large rays take no mouse input. The
 * strengthening box starts hidden while its sample shows it, so it has to be made visible when it
 * is wanted.
 */
import { Box, Button, CloseArea, CloseHint, Icon, Image, Label, Page, RichText } from '../kit';

/**
 * The keys become the endings of the node names, such as box_my and txt_score_enemy. With cards
 * 298 wide, x = 56 and x = 366 leave a gap of 12 between them and a margin of 56 on both sides of
 * the 720 page. The state is the part of a picture name that differs, and the score holds a line
 * break, which is why it is shown as rich text.
 */
const sides = {
  my: { x: 56, head: 'head_3', name: '星河唱片', state: 'sl', score: '积分:80<br>+20' },
  enemy: { x: 366, head: 'head_5', name: '橙子娱乐', state: 'sb', score: '积分:50<br>-10' },
} as const;

/**
 * Draws one company from its entry in sides; the side chooses both the sample data and the names,
 * so the two cards cannot share a node name.
 */
const Side = ({ side }: { side: keyof typeof sides }) => {
  const { x, head, name, state, score } = sides[side];
  // The order is the drawing order. The portrait comes after its frame and sits 10 inside it at
  // the left, and the result picture comes last because from x = 184 it overlaps the frame, which
  // reaches to 207.
  return (
    <Box name={`box_${side}`} at={[x, 452, 298, 250]} mouseThrough>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 298, 250]} />
      <Image skin="ui/tongyong/head.png" at={[91, 14, 116, 116]} />
      <Image name={`image_head_${side}`} skin={`ui/q_head/${head}.jpg`} at={[101, 23, 96, 96]} />
      <Image name={`image_state_${side}`} skin={`ui/dingliuzhizhan/tu_${state}.png`} at={[184, 4, 104, 60]} />
      <Label name={`txt_name_${side}`} fontSize={28} align="center" at={[10, 134, 278, 40]} sample={name} />
      <RichText
        name={`txt_score_${side}`}
        align="center"
        leading={4}
        at={[10, 174, 278, 68]}
        sample={score}
      />
    </Box>
  );
};

/**
 * Pairs of button text and icon. The position decides the node name: the first pair becomes btn_1
 * and the fourth btn_4, so changing the order gives a button another text under the same name.
 * Four buttons of 152 in steps of 160 run from 14 to 646 and leave 14 on each side of the 660 box;
 * a fifth would not fit.
 */
const ways = [
  ['艺人培养', 'microphone'],
  ['招募艺人', 'glowing-star'],
  ['导师培养', 'graduation-cap'],
  ['加入商会', 'classical-building'],
] as const;

/** How a fight of the auditions has ended. */
export default (
  <Page>
    <CloseArea />
    <Box name="box_light" at={[-40, 60, 800, 800]} mouseEnabled={false}>
      <Image skin="ui/tongyong/rays.png" at={[0, 0, 800, 800]} />
    </Box>
    <Box at={[0, 0, 720, 1280]} mouseThrough>
      <Image skin="ui/tongyong/window.png" at={[30, 380, 660, 410]} />
      <Image name="image_di" skin="ui/shengji/tu_di0.png" at={[80, 290, 560, 150]} />
      <Image name="image_title" skin="ui/shengji/tu_shengli.png" at={[170, 268, 380, 150]} />
      <Side side="my" />
      <Side side="enemy" />
      <Label
        name="txt_top"
        look="heading"
        fontSize={30}
        align="center"
        at={[150, 714, 330, 50]}
        sample="当前排名：86"
      />
      <Image name="image_arrow" skin="ui/dingliuzhizhan/tu_up.png" at={[486, 718, 40, 40]} />
      <Label name="txt_change" look="price" fontSize={30} at={[530, 714, 90, 50]} sample="12" />
      <Box name="box_streng" at={[30, 806, 660, 170]} visible={false} mouseThrough sample={{ visible: true }}>
        <Label night={[0, 0, 660, 170]} text="提升能力，再来一次！" align="center" at={[0, 10, 660, 42]} />
        {ways.map(([label, picture], i) => (
          <Box at={[14 + 160 * i, 64, 152, 88]} mouseThrough>
            <Button
              name={`btn_${i + 1}`}
              label={label}
              skin="small_blue"
              width={152}
              labelSize={25}
              at={[0, 6]}
            />
            <Icon picture={picture} size={46} at={[-8, -12]} mouseEnabled={false} />
          </Box>
        ))}
      </Box>
    </Box>
    <CloseHint />
  </Page>
);
