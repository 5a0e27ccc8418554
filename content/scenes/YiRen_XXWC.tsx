/*
 * Shows a page that closes on a tap and pops in a ribbon, a book and the gains in turn. The gains
 * have two forms in overlapping places, box_desc and box_attr; only box_attr starts visible, so
 * showing one means hiding the other.
 */
import { Box, CloseArea, CloseHint, Image, Label, Page, Ribbon } from '../kit';

/**
 * Keys are frame numbers at 30 fps, and each track finds its target by the name set in the page
 * below. The repeated zeros hold a value: the book waits until frame 6, and the gains until 14,
 * fully visible at 22, about 0.73 seconds in.
 */
const appear = {
  fps: 30,
  tracks: {
    'box_title.scale': { 0: 0.4, 10: [1, 'backOut'] },
    'box_title.alpha': { 0: 0, 5: 1 },
    'image_book.scale': { 0: 0, 6: 0, 16: [1, 'backOut'] },
    'box_gain.alpha': { 0: 0, 14: 0, 22: 1 },
  },
} as const;

/**
 * Index 1 gives x 190, box_attr1 and item_2.png. Two gains fill the row up to txt_unlock at 382; a
 * third would start at 380 and cover it.
 */
const Gain = ({ i }: { i: number }) => (
  <Box name={`box_attr${i}`} at={[190 * i, 0, 180, 64]}>
    <Image skin="ui/tongyong/inset.png" at={[0, 0, 180, 64]} />
    <Image name={`image_attr${i}`} skin={`ui/tongyong/item_${i + 1}.png`} at={[14, 10, 44, 44]} />
    <Label name={`txt_attr${i}`} look="good" fontSize={30} at={[68, 10, 106, 44]} sample="+120" />
  </Box>
);

/** The last lesson of a chapter has been learned. */
export default (
  <Page animations={{ ani1: appear }}>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[60, 210, 600, 600]} alpha={0.7} />
    <Image skin="ui/tongyong/window.png" at={[80, 400, 560, 470]} mouseEnabled />
    <Box name="box_title" at={[110, 340, 500, 110]} middle>
      <Ribbon title="学 习 完 成" at={[30, 0]} width={440} />
    </Box>
    <Image name="image_book" skin="ui/yiren/tu_shu3.png" at={[260, 452, 200, 200]} middle />
    <Label name="txt_title" look="heading" align="center" at={[110, 656, 500, 52]} sample="音准考核" />
    <Box name="box_gain" at={[80, 716, 560, 130]}>
      <Box name="box_desc" at={[30, 0, 500, 110]} visible={false}>
        <Label look="soft" align="center" text="解锁效果" at={[0, 0, 500, 40]} />
        <Label
          name="txt_desc"
          look="good"
          fontSize={28}
          align="center"
          at={[0, 44, 500, 48]}
          sample="商业演出与全民选秀能力+5%"
        />
      </Box>
      <Box name="box_attr" at={[30, 24, 500, 64]}>
        <Gain i={0} />
        <Gain i={1} />
        <Label name="txt_unlock" look="soft" fontSize={28} text="已解锁" at={[382, 10, 110, 44]} />
      </Box>
    </Box>
    <CloseHint />
  </Page>
);
