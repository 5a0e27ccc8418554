/*
 * Explains five ability grades with a progress bar that carries a dot for each grade, and below it
 * a row per grade with title, need and award. Dots, rows and names share one index, and the sample
 * ability of 3250 fills the first three grades in both places.
 */
import { Box, Image, Label, Popup, ProgressBar, Stack } from '../kit';

const grades = ['奖励较少', '奖励一般', '奖励较多', '奖励超多', '奖励爆棚'];
/**
 * The dots on the bar follow these limits against 8000: 2400 / 8000 * 540 = 162. A changed limit
 * therefore needs its dot moved too. Likewise the bar's 0.41 is about 3250 / 8000.
 */
const needs = ['<800', '≥800', '≥2400', '≥4800', '≥8000'];
/**
 * Used for the bar and the rows alike, so a grade looks the same in both.
 */
const dot = (isReached: boolean) => `ui/bumen_tips/tu_dian${isReached ? 2 : 1}.png`;

/** What the ability of a department brings at each of its grades. */
export default (
  <Popup title="部 门 能 力" width={660} close="beside">
    <Stack height={610}>
      <Label look="soft" text="当前部门能力" at={[20, 6, 170, 50]} />
      <Label name="txt_ability" look="price" fontSize={36} at={[196, 4, 200, 54]} sample="3250" />
      <Label
        name="txt_desc"
        fontSize={24}
        at={[20, 58, 560, 44]}
        sample="部门能力越高，发行唱片获得钞票越多"
      />
      <Box at={[26, 112, 540, 44]}>
        <ProgressBar name="pro" at={[0, 4, 540, 36]} value={0.41} />
        {grades.map((_, i) => (
          <Image name={`image_dot${i}`} skin={dot(i < 3)} at={[[0, 54, 162, 324, 540][i] - 14, 8, 28, 28]} />
        ))}
      </Box>
      <Label look="soft" text="能力" at={[250, 164, 130, 40]} />
      <Label name="txt_caption" look="soft" at={[424, 164, 130, 40]} sample="奖励" />
      {grades.map((title, i) => (
        <Box at={[0, 206 + 80 * i, 592, 72]}>
          <Image skin="ui/tongyong/card.png" at={[0, 0, 592, 72]} />
          <Image name={`image_star${i}`} skin={dot(i < 3)} at={[20, 22, 28, 28]} />
          <Label
            night={[56, 11, 164, 46]}
            name={`txt_title${i}`}
            align="center"
            at={[60, 11, 156, 46]}
            sample={title}
          />
          <Label name={`txt_need${i}`} at={[250, 12, 150, 46]} sample={needs[i]} />
          <Image name={`image_icon${i}`} skin="ui/icon/item_19.png" at={[404, 14, 42, 42]} />
          <Label name={`txt_award${i}`} look="good" at={[452, 12, 130, 46]} sample={`+${320 * (i + 1)}`} />
        </Box>
      ))}
    </Stack>
  </Popup>
);
