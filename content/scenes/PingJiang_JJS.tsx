/*
 * Sets two sides of five records against each other, the opponent above and the player below, with
 * the VS sign hidden between them at first. `Side` draws either half from its entry in `sides`,
 * and its index ends the names of the outer elements, as in box_record0 and box_record1. `place`
 * positions the ticks on the small records.
 */
import { Box, Image, Label, RecordIcon, RichText, View } from '../kit';

/**
 * Has no slash at the end, so each use adds one.
 */
const art = 'ui/pingjiang_tongyong';
/** Above stands whom the player meets, below he himself. */
const sides = [
  { tone: 'pink', banner: 0, side: 172, head: 83, record: 231 },
  { tone: 'blue', banner: 699, side: 424, head: 708, record: 549 },
] as const;
/**
 * Indexed like `sides`: 0 is the opponent, 1 the player.
 */
const names = ['蓝海音乐', '我的公司'];

/** Where the five records of a side lie. */
const place = (i: number) => [14 + 62 * (i % 2), 10 + 64 * Math.floor(i / 2)] as const;

/**
 * Limiting `i` to 0 or 1 matches the two entries of `sides`, so the lookup cannot come back
 * undefined.
 */
const Side = ({ i }: { i: 0 | 1 }) => {
  // `banner` and `side` are upper edges, but `head` and `record` are centres, from which half the
  // height is taken. For side 0 the record box runs from 231 - 70 = 161 to 301, and the head from
  // 83 - 55 = 28 to 138.
  const { tone, banner, side, head, record } = sides[i];
  // A fragment adds no box of its own, so these coordinates count from box_duel at 43, 290. The
  // ticks are shifted by 14 from each slot: slot 4 lies at 14, 138, so its tick is at 28, 152.
  // They start hidden.
  return (
    <>
      <Box name={`box_banner${i}`} at={[0, banner, 633, 84]}>
        <Image skin={`ui/tongyong/ribbon${tone === 'blue' ? '_blue' : ''}.png`} at={[-36, 0, 706, 96]} />
        <Label
          name={`label_total${i}`}
          look="white"
          fontSize={32}
          align="center"
          at={[140, 10, 380, 56]}
          sample="总销量：128.4万"
        />
      </Box>
      <Box name={`box_side${i}`} at={[-10, side, 144, 208]}>
        <Image skin="ui/tongyong/night.png" at={[0, 0, 144, 208]} />
        <Box name={`box_cp${i}`} at={[0, 0, 144, 208]} />
        {[0, 1, 2, 3, 4].map((k) => (
          <Image
            name={`image_ytz${i}_${k}`}
            skin="ui/tongyong/tu_gou.png"
            at={[place(k)[0] + 14, place(k)[1] + 14, 34, 34]}
            visible={false}
          />
        ))}
        <Image name={`image_sel${i}`} skin={`${art}/tu_xz.png`} at={[10, 6, 70, 70]} />
      </Box>
      <View name={`box_record${i}`} at={[172, record - 70, 430, 140]} middle>
        <Image skin="ui/tongyong/night.png" at={[0, 0, 430, 140]} />
        <RecordIcon name="view_cp" size={120} at={[12, 10]} />
        <RichText name="label_cp" look="white" fontSize={30} at={[146, 16, 270, 48]} sample="霓虹心跳" />
        <Label
          name="label_sale"
          look="white"
          color="#ffe27a"
          fontSize={40}
          at={[146, 68, 270, 56]}
          sample="38.6万"
        />
        <Image name="image_state" skin={`${art}/tu_${i ? 'jj' : 'tt'}.png`} at={[290, -40, 180, 96]} />
      </View>
      <View name={`box_head${i}`} at={[12, head - 55, 110, 110]} middle>
        <Image skin="ui/tongyong/head.png" at={[0, 0, 110, 110]} />
        <Image name="img_head" skin={`ui/q_head/head_${3 + i}.jpg`} at={[9, 8, 92, 92]} />
        <Label
          name="label_name"
          look="white"
          fontSize={24}
          align="center"
          at={[-80, 104, 270, 36]}
          sample={names[i]}
        />
      </View>
    </>
  );
};

/** The player's duel of a stage: record against record. */
export default (
  <View width={720} height={1280} mouseThrough>
    <Image name="img_area" skin="ui/pingjiang/bt_jjs_2.png" at={[150, 152, 420, 84]} />
    <Box name="box_duel" at={[43, 290, 633, 783]}>
      <Side i={0} />
      <Side i={1} />
      <Image name="image_vs" skin="ui/zhandou/tu_vs.png" at={[89, 246, 454, 290]} visible={false} />
    </Box>
  </View>
);
