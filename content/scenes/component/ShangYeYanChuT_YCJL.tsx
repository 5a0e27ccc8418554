import { Button, Image, Label, RichText, View } from '../../kit';

/** What has happened to a show. */
export default (
  <View width={600} height={136}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 600, 136]} />
    <RichText
      name="txt_desc"
      fontSize={26}
      leading={6}
      at={[24, 10, 410, 78]}
      sample="橙子娱乐 抢夺了你在 钢琴音乐厅 的演出场地"
    />
    <Label name="txt_time" look="soft" at={[24, 92, 410, 36]} sample="2026-12-31 17:20" />
    <Button name="btn_revenge" label="复 仇" skin="small" at={[446, 30]} />
  </View>
);
