import { Box, Button, Image, ItemCell, RichText, View } from '../kit';
import { MarketValue } from '../kit/listing';

/** What the player has won. */
export default (
  <View width={720} height={1280} mouseThrough>
    <Box name="box_root" at={[30, 290, 660, 640]} middle>
      <Image skin="ui/tongyong/rays.png" at={[-40, -220, 740, 740]} />
      <Image skin="ui/tongyong/window.png" at={[0, 60, 660, 540]} mouseEnabled />
      <Image skin="ui/icon/wp_trophy.png" at={[230, -120, 200, 200]} />
      <Image skin="ui/pingjiang/bt_jjs_8.png" at={[80, 64, 500, 96]} />
      <RichText
        name="label_desc"
        fontSize={24}
        align="center"
        at={[34, 164, 592, 92]}
        sample="恭喜您在本次格莱美中获得<font color='#f07a12'>第一名</font>，这是您的奖励"
      />
      <Box name="box_reward" at={[39, 276, 582, 92]}>
        {[0, 1, 2, 3, 4, 5].map((i) => (
          <ItemCell name={`view_item${i}`} size={92} at={[98 * i, 0]} />
        ))}
      </Box>
      <View name="view_target" view="kit.WeeklyTargetUI" at={[10, 624]} />
      <Box name="box_value" at={[130, 392, 400, 52]} visible={false}>
        <MarketValue />
      </Box>
      <Button name="btn_tz" skin="secondary" label="观看比赛" at={[84, 470]} />
      <Button name="btn_sure" label="领取奖励" at={[356, 470]} />
    </Box>
  </View>
);
