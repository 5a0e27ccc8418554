/*
 * Lays out a duel between two players over a song: their scores at the top, a record in the middle
 * and three answers at the foot. The helpers score and answer return arrays of elements that are
 * placed straight into the body and the answer box. Both score bars span the full width, and the
 * one for player 1 is turned by 180 degrees so that it fills from the right, towards the other.
 */
import {
  Body,
  Box,
  Button,
  CloseButton,
  Digits,
  Image,
  ItemCell,
  Label,
  Page,
  ProgressBar,
  Shade,
} from '../kit';
import { Rival } from '../kit/quiz';

/**
 * Prefix for the quiz's own pictures; shared ones are written in full.
 */
const folder = 'ui/quweidati';
/**
 * Step from one answer to the next: a button of 100 and a gap of 12. The second tick uses it too,
 * to sit level with answer 1.
 */
const ROW = 112;

/**
 * Name and points of one player. Side 0 starts at 148 and aligns left, side 1 ends at 572 and
 * aligns right, so the two mirror each other about the middle at 360.
 */
const score = (i: 0 | 1, name: string) => [
  <Label
    name={`label_name${i}`}
    look="white"
    fontSize={26}
    align={i ? 'right' : 'left'}
    at={[i ? 366 : 148, 176, 206, 40]}
    sample={name}
  />,
  <Label
    name={`label_score${i}`}
    look="white"
    color="#ffe27a"
    fontSize={38}
    align={i ? 'right' : 'left'}
    at={[i ? 366 : 148, 216, 206, 54]}
    sample="100分"
  />,
];

/**
 * The button and the thin bar on its lower part are siblings, so both add ROW * i. For answer 2
 * the button starts at 224 and the bar at 298. The bar ignores the mouse, otherwise it would catch
 * taps meant for the button under it.
 */
const answer = (i: number, text: string) => [
  <Button
    name={`btn_answer_${i}`}
    skin={`${folder}/btn_wd1.png`}
    label={text}
    stateNum={1}
    labelSize={34}
    labelColors="#4a2a78"
    labelStroke={0}
    labelPadding="0,0,16,0"
    at={[110, ROW * i, 500, 100]}
  />,
  <Image
    name={`image_pro${i}`}
    skin={`${folder}/tu_jd.png`}
    at={[178, ROW * i + 74, 364, 10]}
    mouseEnabled={false}
  />,
];

/** A song plays, and whoever knows its name first gets the most points. */
export default (
  <Page background={`${folder}/bg_tv.jpg`}>
    <Shade alpha={0.35} />
    <Body>
      <Rival i={0} x={16} y={160} size={120} />
      <Rival i={1} x={584} y={160} size={120} />
      {score(0, '橙子娱乐')}
      {score(1, '林小满')}
      <Box name="box_bar" at={[0, 296, 720, 44]}>
        <ProgressBar name="pro_score_1" tone="pink" value={0.5} at={[0, 0, 720, 44]} angle={180} middle />
        <ProgressBar name="pro_score_0" tone="over" value={0.5} at={[0, 0, 720, 44]} />
        <Image name="image_zhong" skin={`${folder}/tu_zhong.png`} at={[355, -8, 10, 60]} />
      </Box>
      <Label
        name="label_title"
        look="white"
        fontSize={32}
        align="center"
        at={[160, 352, 400, 50]}
        sample="题目1/3"
      />
      <Image skin={`${folder}/tu_changji.png`} at={[125, 404, 470, 380]} />
      <Box name="box_cp" at={[205, 444, 300, 300]} middle>
        {/* The name at the foot of the cover lies under the record. */}
        <Image name="image_cp" skin="ui/icon/cp_1.jpg" at={[62, 88, 176, 176]} />
        <Image skin={`${folder}/tu_chang.png`} at={[0, 0, 300, 300]} />
      </Box>
      <Image
        name="image_ba"
        skin={`${folder}/tu_ba.png`}
        at={[500, 420, 70, 250]}
        anchorX={0.5}
        anchorY={0.12}
      />
      <Box name="box_reward" width={420} height={92} x={150} bottom={390}>
        <Label night={[0, 0, 420, 92]} fontSize={24} text="本轮奖励" at={[18, 8, 110, 76]} />
        {[0, 1, 2].map((i) => (
          <ItemCell name={`grid${i}`} size={76} at={[136 + 92 * i, 8]} />
        ))}
      </Box>
      <Box name="box_answers" width={720} height={340} x={0} bottom={34} mouseThrough>
        {['夏天的风', '红衣赋', '像素恋人'].map((text, i) => answer(i, text))}
        <Image
          name="image_select_0"
          skin={`${folder}/tu_gou.png`}
          at={[24, 10, 76, 76]}
          mouseEnabled={false}
        />
        <Image
          name="image_select_1"
          skin={`${folder}/tu_gou2.png`}
          at={[620, ROW + 10, 76, 76]}
          mouseEnabled={false}
        />
      </Box>
    </Body>
    <Box name="box_top" at={[0, 0, 720, 150]} mouseThrough>
      <Image skin="ui/tongyong/ribbon.png" at={[190, 40, 340, 96]} />
      <Label look="title" fontSize={38} text="第" align="center" at={[252, 44, 50, 72]} />
      <Digits name="clip_round" font="num" scale={1.2} align="center" at={[326, 54, 60, 47]} value="1" />
      <Label look="title" fontSize={38} text="轮" align="center" at={[416, 44, 50, 72]} />
      <CloseButton name="btn_back" at={[632, 44]} />
    </Box>
  </Page>
);
