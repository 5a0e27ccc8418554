/*
 * Lays out one row per market, 176 apart, each with its picture, name and rank. The fourth row
 * starts hidden, and its place from y 528 overlaps label_awardTips at y 540, so the two should not
 * show together.
 */
import { Box, Image, Label, View, Window } from '../kit';

/**
 * Shown as fixed text; index 2 gives view_top3 with tu_sc3.png at y 352.
 */
const names = ['北美市场', '欧洲市场', '东南亚市场', '大洋洲市场'];
/**
 * Read by the index of names, so both lists need equal length.
 */
const ranks = ['第2名', '第12名', '未上榜', ''];

/** How well the player has sold in the last week. */
export default (
  <Window title="上 周 战 绩" height={750} close="backdrop">
    <Box height={620}>
      {names.map((name, i) => (
        <View name={`view_top${i + 1}`} at={[0, 176 * i, 620, 164]} visible={i < 3}>
          <Image skin="ui/faxinghaiwai/cabin.png" at={[0, 0, 620, 164]} />
          <Image name="image_icon" skin={`ui/faxinghaiwai/tu_sc${i + 1}.png`} at={[14, 14, 232, 132]} />
          <Label look="white" fontSize={32} text={name} at={[268, 20, 230, 54]} />
          <Label
            name="label_top"
            look="white"
            color="#ffe27a"
            fontSize={36}
            at={[268, 78, 200, 60]}
            sample={ranks[i]}
          />
          <Image name="image_top" skin="ui/tongyong/tu_top2.png" at={[494, 36, 92, 92]} visible={i === 0} />
        </View>
      ))}
      <Label
        name="label_awardTips"
        look="soft"
        align="center"
        at={[0, 540, 620, 60]}
        sample="(奖励已下发至您的邮箱)"
      />
    </Box>
  </Window>
);
