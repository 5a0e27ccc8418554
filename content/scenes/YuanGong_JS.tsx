/*
 * A result window pops in over turning-ray artwork: stars, the gained attribute, then three lines
 * comparing old and new values. `rows` feeds the comparison and `appear` scales the title and
 * stars, found by their box names.
 */
import { ArtistStars, Box, CloseArea, CloseHint, Image, Label, Page, Ribbon } from '../kit';

/**
 * Each pair holds the old text, then the new one, and its index numbers the labels `txt_old0` to
 * `txt_new2`. Rows start at 246, 324 and 402; a fourth would end at 548, below the 520 high
 * window.
 */
const rows = [
  ['薪资：180/小时', '薪资：195/小时'],
  ['能力：1280', '能力：1480'],
  ['企业效益：8400/小时', '企业效益：9100/小时'],
];

/**
 * The title grows during the first ten frames. The stars stay at scale 0 until frame 6 and are
 * full at 16, so they follow it; backOut overshoots 1 briefly before settling.
 */
const appear = {
  fps: 30,
  tracks: {
    'box_title.scale': { 0: 0.4, 10: [1, 'backOut'] },
    'box_stars_in.scale': { 0: 0, 6: 0, 16: [1, 'backOut'] },
  },
} as const;

/** Somebody has got another star: what he was worth, and what he is worth now. */
export default (
  <Page animations={{ ani1: appear }}>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[40, 170, 640, 640]} alpha={0.7} />
    <Box at={[40, 380, 640, 520]}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 640, 520]} mouseEnabled />
      <Box name="box_stars_in" at={[160, 80, 320, 70]} middle>
        <ArtistStars name="view_stars" scale={1.8} at={[7, 4]} />
      </Box>
      <Box at={[170, 160, 300, 64]}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 300, 64]} />
        <Image name="image_attr" skin="ui/icon/ygsx_cy.png" at={[28, 10, 44, 44]} />
        <Label name="txt_attr_name" look="soft" at={[84, 10, 80, 44]} sample="创意" />
        <Label name="txt_attr" look="good" fontSize={30} at={[166, 10, 120, 44]} sample="+135" />
      </Box>
      {rows.map(([before, after], i) => (
        <Box at={[30, 246 + 78 * i, 580, 68]}>
          <Image skin="ui/tongyong/card.png" at={[0, 0, 580, 68]} />
          <Label name={`txt_old${i}`} fontSize={24} align="center" at={[12, 4, 250, 54]} sample={before} />
          <Image skin="ui/tongyong/tu_you.png" at={[272, 14, 36, 36]} />
          <Label
            name={`txt_new${i}`}
            look="good"
            fontSize={24}
            align="center"
            at={[318, 4, 250, 54]}
            sample={after}
          />
        </Box>
      ))}
    </Box>
    <Box name="box_title" at={[110, 330, 500, 110]} middle>
      <Ribbon title="培 养 成 功" at={[30, 0]} width={440} />
    </Box>
    <CloseHint />
  </Page>
);
