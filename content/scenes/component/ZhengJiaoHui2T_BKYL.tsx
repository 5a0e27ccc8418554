import { Box, Image, Label, ProgressBar, RichText, View } from '../../kit';
import { Rewards } from '../../kit/listing';

/** A board of the exchange: what it takes, what it adds, and what it has brought. */
export default (
  <View width={692} height={250}>
    <Image name="image_bg" skin="ui/zhengjiaohui2/tu_di1.png" at={[0, 0, 692, 250]} />
    <Image name="image_icon" skin="ui/zhengjiaohui2/tu_gb4.png" at={[14, 14, 164, 164]} />
    <Image name="image_select" skin="ui/zhengjiaohui2/tu_xx1.png" at={[24, 184, 48, 48]} />
    <Label name="label_lv" look="white" fontSize={32} align="center" at={[74, 184, 96, 48]} sample="4级" />
    <Image name="image_state" skin="ui/zhengjiaohui2/tu_zt1.png" at={[548, 12, 130, 50]} />
    <Box name="box_target" at={[190, 12, 350, 50]}>
      <Label name="label_target" look="white" color="#ffe27a" at={[0, 0, 350, 48]} sample="市值达到15万" />
    </Box>
    <Box name="box_pro" at={[190, 12, 350, 50]} visible={false}>
      <ProgressBar name="pro" value={0.6} at={[0, 8, 280, 36]} />
      <Label name="label_pro" look="white" align="center" at={[0, 6, 280, 36]} sample="62%" />
      <Image name="image_star" skin="ui/zhengjiaohui2/tu_xx2.png" at={[284, 0, 52, 52]} />
    </Box>
    {[0, 1, 2, 3].map((i) => (
      <RichText
        name={`label_eff${i}`}
        look="white"
        fontSize={24}
        wordWrap={false}
        at={[190 + 246 * (i % 2), 68 + 38 * Math.floor(i / 2), 244, 38]}
        sample={['唱片钞票收入×1.2', '行程核心粉丝+12%', '', ''][i]}
      />
    ))}
    <Rewards at={[190, 148]} size={84} gap={14} />
    <Image name="image_got" skin="ui/zhengjiaohui2/tu_ylq.png" at={[270, 154, 220, 72]} visible={false} />
  </View>
);
