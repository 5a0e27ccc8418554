import { Box, Image, Label, Popup, RecordIcon, RichText } from '../kit';

/** Two songs have become one. */
export default (
  <Popup title="新 唱 片 诞 生" close="beside" height={760}>
    <Box height={640}>
      <Image skin="ui/luzhi_czyl/shine.png" at={[-20, -40, 592, 400]} />
      <Image skin="ui/luzhi/disc.png" at={[246, 20, 250, 250]} />
      <RecordIcon name="view_cp" size={270} at={[110, 10]} />
      <RichText
        name="txt_name"
        look="heading"
        fontSize={36}
        align="center"
        at={[0, 300, 552, 56]}
        sample="千山雪·混音"
      />
      {/* The songs that come from the mixer have a single genre: it stands in the middle. */}
      <Box name="box_types" at={[234, 364, 180, 42]}>
        <Image name="image_type_0" skin="ui/tongyong/tu_bq5.png" at={[0, 0, 84, 42]} />
        <Image name="image_type_1" skin="ui/tongyong/tu_bq2.png" at={[96, 0, 84, 42]} visible={false} />
      </Box>
      <Box name="box_facts" at={[16, 426, 520, 196]}>
        <Image skin="ui/hechengqi/glass_pink.png" at={[0, 0, 520, 196]} />
        <RichText
          name="txt_quality"
          look="white"
          fontSize={30}
          align="center"
          at={[16, 16, 488, 52]}
          sample="新唱片质量：<span style='color:#f07a12'>优秀</span>"
        />
        <Label
          name="txt_sale"
          look="white"
          align="center"
          fontSize={28}
          at={[16, 74, 488, 46]}
          sample="原作销量：12.8万"
        />
        <Label
          name="txt_effect"
          look="white"
          color="#ffd8f4"
          fontSize={24}
          align="center"
          at={[16, 128, 488, 46]}
          sample="演唱会返场率第59位的歌曲"
        />
      </Box>
    </Box>
  </Popup>
);
