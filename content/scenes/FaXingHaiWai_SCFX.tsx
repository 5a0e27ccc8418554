/*
 * Shows the player's standing in one market above a share chart and its legend, with the player's
 * own rank and share in a strip at the bottom. The chart is a base picture with four sprites
 * stacked in one and the same rectangle, inset by 10 on each side so that they share its centre at
 * 190, 190. The sprites get no skin here, only names to be reached by.
 */
import { Box, Icon, Image, Label, Sprite, Window } from '../kit';

/**
 * One legend entry per item, laid out in two columns: i % 2 picks the column and i >> 1 the row.
 * For i = 3 the colour mark lands at x 24 + 304 = 328 and y 616 + 56 = 672, beside label_name4.
 * The four masks are counted by a list of their own, so a change in length here has to be matched
 * there. The shares add up to 100%, the last entry being the total of the rest.
 */
const samples = ['远方娱乐：32.5%', '星光音乐：21.0%', '蓝海唱片：14.2%', '总占比：32.3%'];

/** The player's part of a market. */
export default (
  <Window title="市 场 份 额" height={980} close="backdrop">
    <Box height={840}>
      <Box name="box_condition" at={[0, 0, 620, 196]} middle>
        <Image skin="ui/faxinghaiwai/cabin.png" at={[0, 0, 620, 196]} />
        <Icon picture="globe-showing-americas" at={[20, 36]} size={118} />
        <Label
          name="label_market"
          look="white"
          color="#ffe27a"
          fontSize={32}
          at={[160, 12, 220, 50]}
          sample="北美市场"
        />
        <Label name="label_rank" look="white" fontSize={34} at={[160, 66, 150, 52]} sample="第5名" />
        <Image name="image_new" skin="ui/tongyong/tishi_4.png" at={[306, 68, 78, 46]} />
        <Label
          look="white"
          color="#cfe0ff"
          fontSize={24}
          text="总销量"
          align="center"
          at={[400, 14, 200, 38]}
        />
        <Label
          name="label_sale"
          look="white"
          fontSize={36}
          align="center"
          at={[400, 52, 200, 56]}
          sample="42.6万"
        />
        <Label
          name="label_diffTips"
          look="white"
          color="#cfe0ff"
          fontSize={24}
          text="距离上一名还差"
          at={[160, 130, 200, 44]}
        />
        <Label
          name="label_diff"
          look="white"
          color="#ffe27a"
          fontSize={30}
          at={[364, 128, 220, 48]}
          sample="3.2万"
        />
      </Box>
      <Image skin="ui/faxinghaiwai/cabin.png" at={[0, 206, 620, 520]} />
      <Box at={[120, 214, 380, 380]}>
        <Image skin="ui/faxinghaiwai/pie.png" at={[0, 0, 380, 380]} />
        {[1, 2, 3, 4].map((i) => (
          <Sprite name={`sprite_mask${i}`} at={[10, 10, 360, 360]} />
        ))}
      </Box>
      {samples.map((sample, i) => [
        <Image
          skin={`ui/faxinghaiwai/tu_sq${i + 1}.png`}
          at={[24 + 304 * (i % 2), 616 + 56 * (i >> 1), 36, 36]}
        />,
        <Label
          name={`label_name${i + 1}`}
          look="white"
          fontSize={25}
          at={[68 + 304 * (i % 2), 610 + 56 * (i >> 1), 236, 48]}
          sample={sample}
        />,
      ])}
      <Box at={[0, 736, 620, 84]}>
        <Label night={[0, 0, 620, 80]} text="我的排名" at={[28, 14, 120, 50]} />
        <Label
          name="label_myRank"
          look="white"
          color="#ffe27a"
          fontSize={34}
          at={[150, 12, 110, 54]}
          sample="5"
        />
        <Label
          name="label_mySale"
          look="white"
          align="right"
          at={[270, 14, 324, 50]}
          sample="当前市场占比：9.8%"
        />
      </Box>
    </Box>
  </Window>
);
