/*
 * Announces a new company level on a card over a page that closes on a tap. The card has two
 * bodies at the same place: box_0 shows just the old and new level and starts hidden, while box_1
 * adds the raised limits and the newly opened features. Only one of them can be visible without
 * overlap. The rewards are placed for the taller body, which ends at 90 + 400 = 490, so they start
 * at 508 in both cases. The card is mouseThrough, so its empty parts leave taps to the CloseArea
 * behind it.
 */
import { Box, CloseArea, CloseHint, Digits, Image, ItemCell, Label, Page, Ribbon, Sheet } from '../kit';

/**
 * Index for the pairs of limits and for the pairs of new features. The limits run downwards, at y
 * 80 and 136; the features run across, at x 136 and 316. A third limit would end at 80 + 112 + 50
 * = 242 and overlap box_lock, which starts at 222.
 */
const two = [0, 1];

/** The company has reached another level, or even another district. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/glow.png" at={[60, 40, 600, 600]} />
    <Box name="box_card" at={[50, 250, 620, 740]} mouseThrough>
      <Sheet name="img_sheet" at={[0, 0, 620, 740]} />
      <Ribbon title="企 业 升 级" y={-34} centerX={0} />
      <Box name="box_0" at={[34, 90, 552, 130]} visible={false}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 552, 130]} />
        <Label name="txt_lv0" fontSize={30} align="center" at={[10, 40, 240, 50]} sample="企业等级：LV5" />
        <Image skin="ui/tongyong/tu_you.png" at={[262, 46]} />
        <Label
          name="txt_lv1"
          look="good"
          fontSize={30}
          align="center"
          at={[302, 40, 240, 50]}
          sample="企业等级：LV6"
        />
      </Box>
      <Box name="box_1" at={[34, 90, 552, 400]}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 552, 210]} />
        <Label look="soft" text="企业等级上限" align="right" at={[60, 16, 200, 50]} />
        <Digits name="clip_lv" font="num" value="20" align="left" at={[290, 22, 200, 40]} />
        {two.map((i) => [
          <Label
            name={`txt_old${i}`}
            fontSize={24}
            align="center"
            at={[6, 80 + 56 * i, 250, 50]}
            sample="艺人等级上限：20"
          />,
          <Image skin="ui/tongyong/tu_you.png" at={[262, 86 + 56 * i]} />,
          <Label
            name={`txt_new${i}`}
            look="good"
            fontSize={24}
            align="center"
            at={[296, 80 + 56 * i, 250, 50]}
            sample="艺人等级上限：25"
          />,
        ])}
        <Box name="box_lock" at={[0, 222, 552, 180]}>
          <Image skin="ui/tongyong/inset.png" at={[0, 0, 552, 180]} />
          <Label look="soft" text="新功能开启" at={[20, 6, 300, 36]} />
          {two.map((i) => [
            <Image
              name={`img_${i}`}
              sample={`ui/xitongkaiqi/tu_${['trophy', 'megaphone'][i]}.png`}
              at={[136 + 180 * i, 40, 100, 100]}
            />,
            <Label
              name={`txt_system${i}`}
              fontSize={24}
              align="center"
              at={[96 + 180 * i, 138, 180, 36]}
              sample={['全民选秀', '艺人通告'][i]}
            />,
          ])}
        </Box>
      </Box>
      <Box name="box_reward" at={[34, 508, 552, 150]}>
        <Label look="soft" text="升级奖励" align="center" at={[0, 0, 552, 36]} />
        {[0, 1, 2].map((i) => (
          <ItemCell name={`grid${i}`} size={96} at={[112 + 116 * i, 44]} />
        ))}
      </Box>
    </Box>
    <CloseHint />
  </Page>
);
