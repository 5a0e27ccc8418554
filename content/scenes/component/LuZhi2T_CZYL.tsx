import { Box, Image, Label, View } from '../../kit';

/** What a level of the music box takes and gives. */
export default (
  <View width={580} height={76}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 580, 76]} />
    <Image name="image_p" skin="ui/bumen_tips/tu_dian2.png" at={[16, 20, 34, 34]} />
    <Label name="label_lv" at={[62, 14, 100, 44]} sample="LV.3" />
    <Label name="label_count" look="soft" align="center" at={[160, 14, 110, 44]} sample="18" />
    <Box name="box_1" at={[280, 10, 290, 52]} visible={false}>
      <Label look="soft" text="SSR" at={[60, 4, 60, 44]} />
      <Label name="label_ssr1" look="price" at={[130, 4, 110, 44]} sample="+6%" />
    </Box>
    <Box name="box_2" at={[280, 10, 290, 52]}>
      <Label look="soft" text="SSR" at={[0, 4, 56, 44]} />
      <Label name="label_ssr2" look="price" at={[58, 4, 86, 44]} sample="+6%" />
      <Label look="soft" text="SP" at={[160, 4, 40, 44]} />
      <Label name="label_sp2" look="price" at={[202, 4, 84, 44]} sample="+2%" />
    </Box>
  </View>
);
