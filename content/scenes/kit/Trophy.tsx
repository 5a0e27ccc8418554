import { Box, Image, Label, View } from '../../kit';

/** The place for a title that a record may win. */
export default (
  <View width={170} height={226}>
    <Box name="box_root" at={[0, 0, 170, 226]} middle>
      <Image name="image_jb" skin="ui/luzhi_cpys/tu_chjb0.png" at={[15, 0, 140, 140]} />
      <Image name="image_bg" skin="ui/tongyong/tu_ch5.png" at={[0, 136]} visible={false} />
      <Label
        name="label_title"
        look="white"
        fontSize={24}
        align="center"
        overflow="shrink"
        at={[12, 138, 146, 46]}
        visible={false}
        sample="金曲"
      />
      <Box name="image_effect" at={[-6, 190, 182, 36]} visible={false}>
        <Label
          name="label_effect"
          look="white"
          color="#ffe27a"
          fontSize={22}
          align="center"
          at={[0, 0, 182, 34]}
          sample="预售销量+10%"
        />
      </Box>
    </Box>
  </View>
);
