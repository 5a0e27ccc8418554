import { BigNumber, Box, Image, Label, View } from '../../kit';

/** An artist who performs now. */
export default (
  <View width={190} height={280}>
    <Box name="box_Root" at={[0, 0, 190, 280]} middle>
      <Image skin="ui/luzhi1/tu_mxszd1.png" at={[-12, 20, 214, 240]} />
      {/* Small enough that those at the back do not reach the score above them. */}
      <Image
        name="image_Avatar"
        at={[-5, -18, 200, 254]}
        scale={0.84}
        sample="effect/yuangong/star_4/20001.png"
      />
      <Image name="image_Add" skin="ui/tongyong/tu_jia1.png" at={[55, 90]} visible={false} />
      <Image name="image_lock" skin="ui/tongyong/tu_suo.png" at={[67, 100]} visible={false} />
      <Image skin="ui/tongyong/glass.png" at={[6, 232, 178, 46]} />
      <Image name="image_Type" skin="ui/tongyong/tu_sf_1.png" at={[-2, 230, 48, 48]} />
      <Label
        name="label_Name"
        look="white"
        fontSize={24}
        align="center"
        overflow="shrink"
        at={[46, 234, 130, 42]}
        sample="苏糖糖"
      />
      <Image name="image_style" skin="ui/luzhi1/tu_qfqf4.png" at={[43, 184, 104, 52]} visible={false} />
      <Box name="box_styleAdd" at={[20, 140, 150, 46]} visible={false}>
        <BigNumber name="label_styleAdd" font="up" value="+10%" at={[0, 0, 150, 44]} />
      </Box>
      <Box name="box_tips" at={[-5, -60, 200, 64]} visible={false}>
        <Image skin="ui/luzhi/speech.png" at={[0, 0, 200, 64]} />
        <Label text="看我的！" fontSize={24} align="center" at={[0, 0, 200, 58]} />
      </Box>
    </Box>
  </View>
);
