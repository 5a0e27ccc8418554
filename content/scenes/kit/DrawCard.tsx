import { type Animation, Box, Image, ItemCell, Label, View } from '../../kit';

/** The card turns from its back to its face. */
const turn = (light: number): Animation => ({
  fps: 30,
  tracks: {
    'box_card.scaleX': { 0: 1, 4: [0, 'sineIn'], 9: [1.08, 'sineOut'], 12: 1 },
    'box_card.scaleY': { 0: 1, 4: 1.08, 12: 1 },
    'img_back.alpha': { 0: 1, 4: 1, 5: 0, 12: 0 },
    'img_light.alpha': { 0: 0, 4: light, 20: 0 },
    'img_light.scale': { 0: 0.6, 4: 0.8, 20: [1.5, 'sineOut'] },
  },
});

/** Somebody or something that was drawn. The card is larger than its cell, and lies around it. */
export default (
  <View width={76} height={76} animations={{ mx: turn(1), wp: turn(0.6) }}>
    <Image
      name="img_light"
      skin="ui/tongyong/glow.png"
      at={[-92, -92, 260, 260]}
      middle
      blendMode="add"
      alpha={0}
    />
    <Box name="box_card" at={[-42, -69, 160, 214]} middle>
      <Box name="box_star" at={[0, 0, 160, 214]}>
        <Image name="image_star_bg" skin="ui/chouka/tu_ckdi5.png" at={[0, 0, 160, 214]} />
        <Image name="image_ava" skin="ui/icon/star_15.png" at={[12, 20, 136, 136]} />
        <Image name="image_rate" skin="ui/tongyong/pzk_yr5.png" at={[4, 4, 152, 202]} />
        <Image name="image_star_type" skin="ui/tongyong/tu_sf1.png" at={[6, 6, 46, 46]} />
        <Label
          name="txt_star_name"
          look="white"
          fontSize={24}
          align="center"
          at={[12, 160, 136, 38]}
          sample="洛依依"
        />
        <Image name="image_have" skin="ui/chouka/tu_yyy.png" at={[60, 122]} visible={false} />
        <Image name="image_star_new" skin="ui/chouka/tu_xin.png" at={[72, -14, 100, 60]} />
      </Box>
      <Box name="box_item" at={[0, 0, 160, 214]} visible={false}>
        <Image skin="ui/chouka/tu_ckdi1.png" at={[0, 0, 160, 214]} />
        <ItemCell name="view_item" size={108} at={[26, 32]} />
        <Label
          name="txt_name"
          look="white"
          fontSize={24}
          align="center"
          at={[12, 160, 136, 38]}
          sample="资料"
        />
      </Box>
      <Image name="img_back" skin="ui/chouka/tu_kb.png" at={[0, 0, 160, 214]} alpha={0} />
    </Box>
  </View>
);
