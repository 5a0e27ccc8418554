/*
 * Builds the window for extending a department, with two alternative views in the same frame.
 * view_pro compares the effects above two progress bars, while view_star, hidden at first,
 * compares them below two rows of stars. Both get their cards from comparison, which differs only
 * in its top offset and gives the same label names in each view, so look these up within the view
 * that is meant.
 */
import {
  ArtistStars,
  Box,
  Button,
  CloseButton,
  Image,
  ItemCell,
  Label,
  Page,
  ProgressBar,
  Ribbon,
  Sheet,
  View,
} from '../kit';

/**
 * One row for each title in comparison, as income, ability and effect.
 */
const samples = [
  ['效益加成：8400/时', '部门能力：1400', '核心粉丝上限占比+13.5%'],
  ['效益加成：1.08万/时', '部门能力：1800', '核心粉丝上限占比+14%'],
];

/** Now and after the next extension, below each other. */
const comparison = (top: number) =>
  ['当前效果', '下阶效果'].map((title, i) => {
    // Cards are 178 high at steps of 190. From 14 they end at 382, above the progress rows at 402;
    // from 100 they start below the stars and end at 468, inside the 500 high view.
    const y = top + 190 * i;
    const [income, ability, effect] = samples[i];
    // Index 0 is the present state in the plain look; index 1, the next step, stands out.
    const look = i ? 'good' : 'dark';
    // No box wraps these, so their positions count from the view that holds them and must include
    // y.
    return [
      <Image skin="ui/tongyong/card.png" at={[16, y, 568, 178]} />,
      <Label look="price" text={title} at={[40, y + 10, 200, 44]} />,
      <Label name={`txt_xy${i}`} look={look} fontSize={24} at={[40, y + 58, 270, 44]} sample={income} />,
      <Label name={`txt_nl${i}`} look={look} fontSize={24} at={[310, y + 58, 260, 44]} sample={ability} />,
      <Label name={`txt_eff${i}`} look={look} fontSize={24} at={[40, y + 108, 520, 44]} sample={effect} />,
    ];
  });

/**
 * Shared by the inset picture and both views, which keeps the frame and its contents aligned.
 */
const panel = { at: [44, 276, 600, 500] } as const;

/** A department is extended step by step. */
export default (
  <Page>
    <Box name="box_window" at={[16, 150, 688, 970]}>
      <Sheet />
      <Ribbon title="扩 建" at={[144, -34, 400, 96]} />
      <Image name="image_icon" skin="ui/bumen/tu_ggb.png" at={[54, 90, 130, 130]} />
      <Label name="txt_name" look="heading" fontSize={36} at={[210, 98, 240, 56]} sample="公关部" />
      <ArtistStars name="view_stars" scale={1.2} at={[208, 164]} />
      <Label look="soft" text="扩建详情" at={[54, 230, 200, 44]} />
      <Label name="txt_add0" look="soft" at={[260, 230, 180, 44]} />
      <Label name="txt_add1" look="good" at={[450, 230, 180, 44]} />
      <Image skin="ui/tongyong/inset.png" {...panel} />
      <View name="view_pro" {...panel}>
        {comparison(14)}
        <Label look="soft" text="扩建进度" at={[24, 402, 110, 40]} />
        <ProgressBar name="pro0" value={0.4} at={[136, 404, 300, 36]} />
        <Label name="txt_pro" at={[452, 402, 130, 40]} sample="40%" />
        <Label look="soft" text="下阶进度" at={[24, 448, 110, 40]} />
        <ProgressBar name="pro1" tone="green" value={0.55} at={[136, 450, 300, 36]} />
        <Label name="txt_add" look="good" at={[452, 448, 130, 40]} sample="(+15%)" />
      </View>
      <View name="view_star" {...panel} visible={false}>
        {comparison(100)}
        <ArtistStars name="view_stars0" scale={1.3} at={[30, 32]} />
        <Image skin="ui/tongyong/tu_you.png" at={[282, 36, 36, 36]} />
        <ArtistStars name="view_stars1" scale={1.3} at={[350, 32]} />
      </View>
      <Label
        name="txt_full"
        look="heading"
        text="当前扩建已满级"
        align="center"
        at={[44, 480, 600, 80]}
        visible={false}
      />
      <Label look="soft" text="需要材料" at={[84, 836, 120, 60]} />
      <ItemCell name="view_cost" size={110} at={[204, 806]} />
      <Button name="btn_build" label="扩 建" at={[392, 824]} />
      <CloseButton x={632} y={-22} />
    </Box>
  </Page>
);
