/*
 * Builds a row where two mirrored halves face each other across a centre button. One table holds
 * what differs between the halves, a small component turns an entry into named nodes, and the root
 * places both and lays the centre pieces over the gap between them.
 */
import { Box, Button, Image, Label, View } from '../../kit';

/**
 * The right half mirrors the left inside a 320 wide box: the 78 wide head moves from 6 to 320 - 6
 * - 78 = 236, the 158 wide text from 92 to 70.
 */
const sides = [
  { x: 2, head: 6, text: 92, align: 'left', name: '星河唱片', picture: 'head_3' },
  { x: 328, head: 236, text: 70, align: 'right', name: '橙子娱乐', picture: 'head_5' },
] as const;

/**
 * Takes 0 or 1 only; another index finds no entry and the destructuring throws.
 */
const Side = ({ i }: { i: number }) => {
  const { x, head, text, align, name, picture } = sides[i];
  // Node names and the background count from 1, so index 0 yields box_player1 and di_1.png.
  const n = i + 1;
  return (
    <Box name={`box_player${n}`} at={[x, 0, 320, 94]} mouseThrough>
      <Image name={`image_bg${n}`} skin={`ui/dingliuzhizhan_js/di_${n}.png`} at={[0, 0, 320, 94]} />
      <View name={`view_head${n}`} at={[head, 6, 78, 80]}>
        <Image skin="ui/tongyong/head.png" at={[0, 0, 78, 78]} />
        <Image name="img_head" skin={`ui/q_head/${picture}.jpg`} at={[7, 6, 64, 64]} />
      </View>
      <Label
        name={`label_name${n}`}
        look="white"
        fontSize={24}
        align={align}
        at={[text, 10, 158, 36]}
        sample={name}
      />
      <Label
        name={`label_jf${n}`}
        look="white"
        fontSize={24}
        align={align}
        at={[text, 46, 158, 36]}
        sample="战力:28.5万"
      />
      <Image
        name={`image_state${n}`}
        skin={`ui/dingliuzhizhan_js/tu_${i ? 'tt' : 'jj'}.png`}
        at={[head - 13, 38, 104, 56]}
        middle
        scale={0.7}
      />
    </Box>
  );
};

/** Two companies that meet in the knock-out. */
export default (
  <View width={660} height={94}>
    <Box name="box_root" at={[4, 0, 652, 94]} mouseThrough>
      <Side i={0} />
      <Side i={1} />
      <Image name="image_vs" skin="ui/laobanshi/tu_vs.png" at={[289, 11, 72, 72]} visible={false} />
      <Button name="btn_cha" skin="ui/dingliuzhizhan_js/btn_cha.png" stateNum={1} at={[289, 11, 72, 72]} />
      <Box name="box_self" at={[253, 4, 36, 36]} mouseEnabled={false}>
        <Image name="image_self" skin="ui/dingliuzhizhan_js/tu_wo.png" at={[0, 0, 36, 36]} />
      </Box>
    </Box>
  </View>
);
