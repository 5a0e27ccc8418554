import { Album, Badge, Box, Image, Label, ProgressBar, View } from '../../kit';

/** An album in the record rack. */
export default (
  <View width={226} height={284}>
    <Box name="box_view" at={[0, 0, 226, 284]} middle>
      <Image skin="ui/luzhi/disc.png" at={[56, 22, 162, 162]} />
      <Album name="view_album" size={194} at={[6, 16]} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[4, 14, 198, 198]} />
      <Image name="image_yhd" skin="ui/yinyueshangcheng/tu_yhd.png" at={[38, 76, 130, 70]} visible={false} />
      <Image name="image_add" skin="ui/tujian/tu_jq.png" at={[112, -2, 90, 44]} visible={false} />
      <Image name="image_new" skin="ui/tongyong/tishi_4.png" at={[140, 4, 66, 38]} visible={false} />
      <Image name="image_rate" skin="ui/tongyong/night.png" at={[8, 224, 200, 48]} />
      <ProgressBar name="progressBar" tone="pink" value={0.75} at={[14, 230, 188, 36]} />
      <Label
        name="label_rate"
        look="white"
        fontSize={24}
        align="center"
        at={[14, 228, 188, 38]}
        sample="3/4"
      />
      <Badge name="image_red" at={[180, -2]} visible={false} />
    </Box>
  </View>
);
