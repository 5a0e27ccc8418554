import { Button, Icon, Image, Label, View } from '../../kit';

/** A task of the day. */
export default (
  <View width={656} height={130}>
    <Image skin="ui/renwu/tu_hang.png" at={[0, 0, 656, 130]} />
    <Icon picture="clipboard" size={78} at={[18, 24]} />
    <Label name="lab_desc" look="white" at={[110, 16, 390, 48]} sample="录制唱片1/3张" />
    <Label
      glass={[110, 70, 220, 42]}
      name="lab_add"
      fontSize={24}
      color="#ffe27a"
      at={[128, 70, 370, 42]}
      sample="活跃度+20"
    />
    <Image name="img_got" skin="ui/renwu/tu_ylq.png" at={[508, 26]} visible={false} />
    <Button name="btn_goto" label="前 往" skin="small_blue" at={[502, 26]} />
    <Button name="btn_get" label="领 取" skin="small" at={[502, 26]} visible={false} />
  </View>
);
