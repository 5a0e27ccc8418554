import { ArtistStars, Badge, Box, Button, Image, Label, List, Popup, RichText } from '../kit';

/** A piece that an artist wears. */
export default (
  <Popup width={668} height={780} title="装 备 详 情">
    <Box name="box_page" at={[0, 0, 668, 780]} mouseThrough>
      <Image skin="ui/tongyong/card.png" at={[34, 88, 600, 204]} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[56, 108, 136, 136]} />
      <Image name="image_equip" skin="ui/icon/zb_4.png" at={[68, 118, 112, 112]} />
      <ArtistStars name="view_equip_star" scale={0.8} at={[56, 246]} />
      <Label name="txt_name" look="heading" fontSize={32} at={[216, 112, 396, 50]} sample="Lv.12 星光音箱" />
      <Image name="image_attr" skin="ui/tongyong/item_3.png" at={[216, 180, 52, 52]} />
      <Label name="txt_attr" look="good" fontSize={34} at={[280, 180, 200, 52]} sample="+236" />
      <Image skin="ui/tongyong/night.png" at={[36, 304, 596, 92]} />
      <RichText
        name="txt_desc"
        color="#ffffff"
        align="center"
        at={[50, 308, 568, 80]}
        sample="演唱艺人穿戴时，额外提升80点属性<span style='color:#98ff6f'>(已激活)</span>"
      />
      <Label look="heading" fontSize={28} align="center" text="可穿戴的艺人" at={[34, 412, 600, 44]} />
      <Box name="box_list" at={[54, 468, 560, 110]}>
        <List
          name="list"
          cell="kit.HeadUI"
          direction="horizontal"
          gap={30}
          at={[0, 0, 560, 110]}
          sample={5}
        />
      </Box>
      <Button name="btn_replace" label="更 换" skin="secondary" at={[84, 622]} />
      <Button name="btn_streng" label="强 化" at={[364, 622]} />
      <Badge name="image_rp_0" at={[276, 614]} />
      <Badge name="image_rp_1" at={[556, 614]} />
    </Box>
  </Popup>
);
