import { Box, Button, Icon, Image, Label, View } from '../../kit';

/** Diamonds for money. */
export default (
  <View width={692} height={150}>
    <Box name="box_view" at={[0, 0, 692, 150]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 150]} />
      <Image name="image_icon" skin="ui/vip2/tu_jijin1.png" at={[24, 20, 110, 110]} />
      <Label name="label_num" look="heading" at={[158, 18, 260, 48]} sample="300钻石" />
      <Icon picture="gem-stone" size={40} at={[158, 78]} />
      <Label name="label_reward_num" look="price" at={[206, 76, 130, 44]} sample="X300" />
      <Box name="image_tip" at={[330, 74, 152, 50]}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 152, 50]} />
        <Label look="good" fontSize={24} text="赠" at={[12, 4, 30, 40]} />
        <Label name="label_zs_num" look="good" fontSize={24} at={[46, 4, 100, 40]} sample="300" />
      </Box>
      <Box name="image_first" at={[332, 14, 148, 54]}>
        <Image skin="ui/tongyong/card_pink.png" at={[0, 0, 148, 52]} />
        <Label
          name="label_first_tip"
          look="bad"
          fontSize={24}
          align="center"
          at={[0, 2, 148, 44]}
          sample="首购双倍"
        />
      </Box>
      <Button name="btn_charge" label="￥ 30" skin="small" width={170} at={[500, 36]} mouseEnabled={false} />
    </Box>
  </View>
);
