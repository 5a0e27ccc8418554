/*
 * Builds the page on which a record is prepared, as one template that its callers fill with their
 * own middle part, start buttons and measures. The upper half is placed from `cover`, the line-up
 * from `seatsY`, and the foot from the page height of 1280. Several named parts share one place
 * and start hidden: `box_jq` lies over `box_desc`, and `box_kslz` over the caller's buttons.
 * Whoever shows one of a pair has to hide the other, or both are seen at once.
 */
import { Box, Image, Row } from './boxes';
import { Button, CheckBox, CloseButton } from './buttons';
import { Input } from './fields';
import { PolicyBadge, RecordIcon } from './game';
import type { SceneChild } from './jsx-runtime';
import { Foot, Neon, RecordSeat } from './recording';
import { Label, RichText } from './texts';
import { Page } from './windows';

/**
 * The two `SceneChild` parts land in different places. `children` sit directly on the page, so
 * their positions count from its corner, and they come before the line-up, whose speech boxes may
 * cover them from 36 above `seatsY`. `buttons` sit inside the foot, 170 high, and count from its
 * corner. The line-up is 340 high and the foot starts at 1280 - 170 = 1110, so a `seatsY` above
 * 770 pushes its box under the foot. Without `renameBox` the box around the name input simply has
 * no name.
 */
interface RecordDetailsOptions {
  /** What stands between the record and its line-up. */
  children?: SceneChild;
  /** Moves the line-up down to leave room for them. */
  seatsY: number;
  /**
   * Places more than the cover. With size 200, x 40 and y 130 the disc is 188 wide at x 40 + 84 =
   * 124 and ends at 312, so 72 of it shows beside the cover; the panel with the name starts at y
   * 130 + 200 + 18 = 348. The column on the right is fixed: it begins at x 476, and `image_jq`
   * ends at y 356. A larger cover can therefore run into the score, and a smaller one pulls the
   * panel up under `image_jq`.
   */
  cover: { size: number; x: number; y: number };
  /** The ways to start a normal recording. */
  buttons: SceneChild;
  /** Names that only one of the pages has. */
  renameBox?: string;
}

/**
 * Built once when the module loads, so all pages made by `RecordDetails` share this same value and
 * nothing in it can depend on the options. The seats are named `star0` to `star4` and stand at x
 * 26, 162, 298, 434 and 570. Their y of 62 counts from the line-up box and keeps them below its
 * heading, which ends at 52.
 */
const seats = (
  <Row gap={12}>
    {[0, 1, 2, 3, 4].map((i) => (
      <RecordSeat name={`star${i}`} at={[26 + 136 * i, 62]} />
    ))}
  </Row>
);

/** Tells for a moment what a place needs, above the places: the foot of the page would cover it below them. */
const needs = [
  <Box name="box_condition" at={[110, -36, 500, 92]} alpha={0} mouseThrough>
    <Image skin="ui/luzhi/speech.png" at={[0, 0, 500, 92]} />
    <RichText name="label_condition1" fontSize={24} align="center" at={[10, 6, 480, 38]} />
    <RichText name="label_condition2" fontSize={24} align="center" at={[10, 44, 480, 38]} />
  </Box>,
  <Box name="box_sx" at={[170, -18, 380, 74]} alpha={0} mouseThrough>
    <Image skin="ui/luzhi/speech.png" at={[0, 0, 380, 74]} />
    {[0, 1].map((i) => [
      <Image name={`image_sx${i}`} skin="ui/tongyong/item_1.png" at={[40 + 164 * i, 12, 46, 46]} />,
      <Label name={`label_sx${i}`} at={[94 + 164 * i, 12, 80, 46]} sample="声线" />,
    ])}
  </Box>,
];

/** A record before it is made: cover, name, idea, line-up, and the start. */
export const RecordDetails = ({ children, seatsY, cover, buttons, renameBox }: RecordDetailsOptions) => (
  <Page background="ui/luzhi/bg_studio.jpg">
    <Box name="box_top" at={[0, 0, 720, 120]} mouseThrough>
      <Image skin="ui/tongyong/band.png" at={[0, 18, 720, 84]} />
      <Label
        name="label_name"
        look="title"
        align="center"
        overflow="shrink"
        at={[120, 24, 480, 68]}
        sample="霓虹心跳"
      />
      <CloseButton at={[632, 22]} />
    </Box>
    <Image
      skin="ui/luzhi/disc.png"
      at={[cover.x + cover.size * 0.42, cover.y + 6, cover.size - 12, cover.size - 12]}
    />
    <RecordIcon name="view_cp" size={cover.size} at={[cover.x, cover.y]} />
    <Image name="image_type" skin="ui/tongyong/tu_bqqb4.png" at={[478, 142, 92, 48]} />
    <Label name="label_lv" look="white" fontSize={28} at={[582, 142, 110, 48]} sample="lv.3" />
    <Box name="box_score" at={[476, 204, 224, 92]}>
      <Label
        night={[0, 0, 224, 88]}
        color="#e4d4ff"
        fontSize={24}
        text="创作评分"
        align="center"
        at={[0, 4, 224, 36]}
      />
      <Label
        name="label_score"
        look="white"
        color="#ffe27a"
        fontSize={36}
        align="center"
        at={[0, 36, 224, 46]}
        sample="12.8万"
      />
    </Box>
    <Image name="image_jq" skin="ui/luzhi_cpxz/tu_tzbt2.png" at={[476, 306, 224, 50]} visible={false} />
    <Image
      name="image_pj"
      skin="ui/icon/wp_trophy.png"
      at={[cover.x - 14, cover.y - 10, 64, 64]}
      visible={false}
    />
    <Image
      name="image_qd"
      skin="ui/icon/wp_love-letter.png"
      at={[cover.x + 44, cover.y - 10, 64, 64]}
      visible={false}
    />
    <Neon at={[16, cover.y + cover.size + 18, 688, 168]}>
      <Box name={renameBox} at={[14, 12, 660, 72]}>
        <Input name="txt_input" text="" maxChars={16} at={[12, 2, 536, 66]} sample="霓虹心跳" />
        <Button name="btn_change" label="改 名" skin="small_blue" at={[554, -2, 104, 76]} />
      </Box>
      <Box name="box_desc" at={[24, 88, 640, 64]}>
        <RichText
          name="label_desc"
          look="white"
          color="#e4d4ff"
          fontSize={24}
          align="center"
          at={[0, 0, 640, 64]}
          sample="红灯停，绿灯跳舞。"
        />
      </Box>
      <Box name="box_jq" at={[24, 86, 640, 72]} visible={false}>
        <RichText
          name="label_jq"
          look="white"
          color="#ffe27a"
          fontSize={24}
          align="center"
          at={[0, 0, 640, 34]}
          sample="金曲挑战：销量+50%"
        />
        <RichText
          name="label_jqTips"
          look="white"
          fontSize={24}
          align="center"
          at={[0, 34, 640, 34]}
          sample="上阵曲风契合的艺人属性+10%"
        />
      </Box>
    </Neon>
    {children}
    <Box name="box_seats" at={[0, seatsY, 720, 340]} mouseThrough>
      <Label look="white" fontSize={28} text="录制阵容" at={[30, 8, 150, 44]} />
      <Box name="view_md" at={[180, 8, 440, 44]}>
        <RichText name="txt_md" look="white" fontSize={24} at={[0, 0, 440, 44]} sample="门店销售中" />
      </Box>
      <PolicyBadge name="view_zc" scale={0.78} at={[644, 0]} />
      {seats}
      {needs}
    </Box>
    <Foot height={170}>
      {buttons}
      <Box name="box_kslz" at={[0, 0, 720, 170]} visible={false} mouseThrough>
        <Box name="box_kslz_checkBox" at={[24, 40, 220, 92]}>
          <CheckBox name="checkBox_kslz" at={[16, 20]} mouseEnabled={false} />
          <Label look="white" text="快速录制" at={[80, 20, 130, 52]} />
        </Box>
        <Button name="btn_buy" skin="ui/luzhi1/btn_kaishi.png" stateNum={3} at={[250, 28, 300, 116]} middle />
        <Image name="image_cost" skin="ui/icon/item_4.png" at={[290, 52, 56, 56]} mouseEnabled={false} />
        <Label
          name="label_cost"
          look="white"
          fontSize={32}
          align="center"
          at={[344, 54, 60, 52]}
          mouseEnabled={false}
          sample="1"
        />
        <Label look="white" fontSize={34} text="录 制" at={[414, 54, 120, 52]} mouseEnabled={false} />
      </Box>
    </Foot>
  </Page>
);
