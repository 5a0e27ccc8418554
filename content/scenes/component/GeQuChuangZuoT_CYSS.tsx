import { Button, HeadAndName, Image, Label, View, VipBadge } from '../../kit';

/** Somebody who has robbed the company, and of what. */
export default (
  <View width={600} height={156}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 600, 156]} />
    <HeadAndName name="view_head" size={110} at={[18, 22]} sample={{ label_name: '' }} />
    <VipBadge name="view_vip" at={[144, 16]} />
    <Label name="label_name" at={[250, 14, 180, 44]} sample="橙子娱乐" />
    <Label name="label_ability" look="soft" at={[146, 58, 280, 40]} sample="能力：12.8万" />
    <Label text="抢走" look="soft" at={[146, 100, 56, 40]} />
    <Label name="label_item" look="bad" at={[204, 100, 226, 40]} sample="歌词残页X1" />
    <Button name="btn_go" label="复 仇" skin="small" width={150} at={[436, 40]} />
  </View>
);
