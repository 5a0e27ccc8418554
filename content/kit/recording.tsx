import { Box, Image, View } from './boxes';
import { Button } from './buttons';
import type { PropertiesOf } from './controls';
import { ProgressBar } from './fields';
import type { SceneChild } from './jsx-runtime';
import { Label, RichText } from './texts';

type Size = readonly [x: number, y: number, width: number, height: number];

/** Amounts in shining digits, with the signs of large numbers. Each sign has as much room as the letters are high. */
const fonts = { score: 64, sale: 92, force: 44, up: 34, down: 34, white: 56 } as const;

export const BigNumber = ({
  font = 'score',
  ...props
}: PropertiesOf<'NumberFont'> & { font?: keyof typeof fonts }) => ({
  type: 'NumberFont',
  props: {
    skin: `ui/luzhi/font_${font}.png`,
    sheet: '0123456789.万亿兆+-%x',
    spaceX: Math.round(fonts[font] * -0.36),
    align: 'center',
    ...props,
  },
});

/** Dark glass with a rim of light, as large as asked. */
export const Neon = ({
  tone = '',
  children,
  ...props
}: PropertiesOf<'Box'> & { at: Size; tone?: '' | '_gold' | '_blue' }) => (
  <Box {...props}>
    <Image skin={`ui/luzhi/panel${tone}.png`} at={[0, 0, props.at[2], props.at[3]]} />
    {children}
  </Box>
);

/** The lower edge of a page, which goes on below it on long phones. */
export const Foot = ({ height, children }: { height: number; children?: SceneChild }) => (
  <Box name="box_bottom" at={[0, 1280 - height, 720, height]} mouseThrough>
    <Image skin="ui/luzhi/foot.png" at={[0, 0, 720, height + 160]} mouseEnabled />
    {children}
  </Box>
);

const piece = (view: string) => (props: PropertiesOf<'View'>) => <View view={view} {...props} />;

/** A place on the stage with the artist who stands there. */
export const StageSlot = piece('kit.StageSlotUI');
/** A place in the line-up of a record. */
export const RecordSeat = piece('kit.RecordSeatUI');
/** The record that is sold, with what people say of it. */
export const SaleInfo = piece('kit.SaleInfoUI');

/** The way to the next rhythm record: a button with its share, and what lies behind it. */
export const RhythmGauge = (props: PropertiesOf<'Box'>) => (
  <Box name="box_jz" width={120} height={140} {...props}>
    <Button name="btn_jzcz" skin="ui/luzhi_tongyong/btn_jzcz2.png" at={[12, 4, 96, 96]} />
    <Image name="image_jzpz" skin="ui/tongyong/pzk_yr5.png" at={[6, -2, 108, 108]} />
    <Label name="label_jzcz" look="white" align="center" at={[0, 100, 120, 38]} sample="64%" />
  </Box>
);

/** What the gauge explains when it is tapped; a tap beside it closes it. */
export const RhythmTips = ({ y }: { y: number }) => [
  <Box name="box_jzClose" at={[0, -160, 720, 1600]} visible={false} />,
  <Box name="box_jzcz" at={[20, y, 520, 196]} visible={false}>
    <Image skin="ui/luzhi/speech.png" at={[0, 0, 520, 196]} mouseEnabled />
    <Image skin="ui/icon/wp_drum.png" at={[24, 26, 80, 80]} />
    <Image name="image_jzQuality" skin="ui/tongyong/pzk_yr5.png" at={[18, 20, 92, 92]} />
    <Label text="节奏唱片" look="heading" fontSize={28} at={[126, 18, 200, 42]} />
    <ProgressBar name="progress_jzczJD" at={[126, 70, 368, 32]} value={0.64} />
    <Label
      name="label_jzczJD"
      look="white"
      fontSize={24}
      align="center"
      at={[126, 68, 368, 34]}
      sample="640/1000"
    />
    <RichText
      name="label_jzTitle"
      look="soft"
      align="center"
      at={[16, 124, 488, 44]}
      sample="大型企业后可提升至SSR"
    />
  </Box>,
];

/** The award show: the player's place, and beside it what today's records still lack. */
export const AwardPanel = (props: PropertiesOf<'Box'>) => (
  <Box name="box_pj" width={680} height={96} mouseThrough {...props}>
    <Image skin="ui/icon/wp_trophy.png" at={[14, 0, 76, 76]} />
    <Label
      name="label_pjRank"
      look="white"
      fontSize={24}
      align="center"
      at={[-8, 64, 120, 36]}
      sample="第12名"
    />
    <Box name="image_pjTips" at={[116, 4, 500, 88]} anchorY={0.5}>
      <Image skin="ui/luzhi/speech.png" at={[0, 0, 500, 88]} />
      <RichText
        name="label_pjTips1"
        fontSize={24}
        align="center"
        at={[10, 6, 480, 36]}
        sample="格莱美:2张流行、舞曲未录制,"
      />
      <RichText
        name="label_pjTips2"
        fontSize={24}
        align="center"
        at={[10, 42, 480, 36]}
        sample="录制评奖限定曲风销量+20%"
      />
    </Box>
  </Box>
);

/** A tutor's skill takes effect: who it is, and what it does. It flies across the page. */
export const SkillBanner = ({ y }: { y: number }) => (
  <Box name="box_skill" at={[-740, y, 720, 240]} mouseThrough>
    <Image skin="ui/tongyong/reward.png" at={[0, 0, 720, 240]} />
    {[1, 2].map((i) => (
      <Box name={`image_ds${i}`} at={[-110 + 180 * i, 42, 156, 156]}>
        <Image skin="ui/luzhi/panel_gold.png" at={[0, 0, 156, 160]} />
        <Image name={`image_icon${i}`} skin={`ui/icon/daoshi_${i}.png`} at={[10, 8, 136, 136]} />
      </Box>
    ))}
    <Label
      name="label_skill"
      look="white"
      color="#ffe27a"
      fontSize={36}
      at={[424, 46, 286, 54]}
      sample="点石成金"
    />
    <RichText
      name="label_skillDesc"
      look="white"
      fontSize={24}
      valign="top"
      at={[424, 106, 286, 96]}
      sample="本阶段分数提升12%"
    />
  </Box>
);
