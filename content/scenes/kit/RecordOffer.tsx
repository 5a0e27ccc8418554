import { Box, Image, Label, PolicyBadge, RecordCard, RichText, View } from '../../kit';

/** A record that could be made next: its cover, its idea and what it promises. */
export default (
  <View width={710} height={216}>
    <Image name="image_bg1" skin="ui/luzhi/panel.png" at={[0, 0, 710, 216]} />
    <Image name="image_bg2" skin="ui/luzhi/panel_gold.png" at={[0, 0, 710, 216]} visible={false} />
    <RecordCard name="view_cp" at={[24, 22]} />
    <Image name="image_type" skin="ui/luzhi_tongyong/tu_qfbq4.png" at={[208, 20, 92, 46]} />
    <Label
      name="label_name"
      look="white"
      fontSize={32}
      overflow="shrink"
      at={[312, 20, 290, 46]}
      sample="霓虹心跳"
    />
    <Label
      name="label_desc"
      look="white"
      color="#e4d4ff"
      fontSize={24}
      overflow="shrink"
      at={[210, 76, 470, 40]}
      sample="红灯停，绿灯跳舞。"
    />
    <Box name="box_jq" at={[208, 74, 470, 44]} visible={false}>
      <Image skin="ui/icon/wp_trophy.png" at={[0, 0, 42, 42]} />
      <RichText
        name="label_jq"
        look="white"
        color="#ffe27a"
        fontSize={24}
        at={[50, 0, 420, 42]}
        sample="唱片发售销量+50%"
      />
    </Box>
    <Box name="image_score" at={[206, 128, 330, 62]}>
      <Label night={[0, 4, 330, 54]} color="#e4d4ff" fontSize={24} text="创作评分" at={[20, 4, 110, 52]} />
      <Label
        name="label_score"
        look="white"
        color="#ffe27a"
        fontSize={36}
        align="center"
        at={[130, 4, 186, 52]}
        sample="12.8万"
      />
    </Box>
    <PolicyBadge name="view_zc" at={[616, 122]} />
    <Image name="image_black" skin="ui/tongyong/veil.png" at={[4, 4, 702, 202]} alpha={0.6} visible={false} />
    <Image name="image_wish" skin="ui/icon/wp_love-letter.png" at={[628, 12, 56, 56]} visible={false} />
    <Image name="image_new" skin="ui/tongyong/tishi_4.png" at={[8, 2, 78, 46]} visible={false} />
  </View>
);
