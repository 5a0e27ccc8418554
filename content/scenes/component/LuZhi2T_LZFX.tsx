import { Button, Image, Label, ProgressBar, View } from '../../kit';

/** What one part of the company has given, and the way to better it. */
export default (
  <View width={580} height={136}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 580, 136]} />
    <Image name="image_icon" skin="ui/luzhi3/tu_lzfx_yr.png" at={[16, 20, 92, 92]} />
    <Label name="txt_name" at={[124, 14, 210, 44]} sample="艺人贡献比:" />
    <Image name="image_type" skin="ui/luzhi3/tu_xl2.png" at={[290, 16]} middle />
    <ProgressBar name="progress_jd" tone="green" value={0.6} at={[122, 70, 300, 38]} />
    <Label name="label_jd" look="white" fontSize={24} align="center" at={[122, 70, 300, 38]} sample="64%" />
    <Button name="btn_ts" label="提 升" skin="small_green" at={[434, 34, 132, 74]} />
  </View>
);
