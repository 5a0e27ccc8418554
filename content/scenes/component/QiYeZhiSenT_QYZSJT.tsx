/*
 * Lays out a person's row from left to right: the head, then sex and name above the VIP badge and
 * title, then two separate buttons. The row has its own lab_name, while the sample hides the label
 * inside view_head.
 */
import { Button, HeadAndName, Image, Label, View, VipBadge } from '../../kit';

export default (
  <View width={590} height={132}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 590, 132]} />
    <HeadAndName name="view_head" size={100} at={[14, 12]} sample={{ label_name: { visible: false } }} />
    <Image name="image_sex" skin="ui/tongyong/tu_nv.png" at={[128, 18]} />
    <Label name="lab_name" fontSize={28} at={[170, 14, 150, 44]} sample="小糖果" />
    <VipBadge name="view_vip" at={[128, 68]} />
    <Image name="image_title" skin="ui/chenghao/ch_0.png" at={[232, 71, 102, 34]} />
    <Button name="image_state" skin="ui/qiyezhisen/tu_caiz1.png" at={[366, 22, 84, 84]} />
    <Button name="btn_go" label="拜 访" skin="small" at={[460, 26]} width={116} />
  </View>
);
