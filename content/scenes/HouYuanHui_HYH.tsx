import { Badge, Body, Box, Button, Icon, Image, Label, List, MoneyBar, Screen, View } from '../kit';

/** The fan clubs of the company, and whoever could have one. */
export default (
  <Screen title="后 援 会" background="ui/houyuanhui/bg_fensi.jpg" money={<MoneyBar at={[16, 12]} />}>
    <Body>
      <Button name="btn_tips" skin="help" at={[14, 82]} />
      <Box name="box_list" left={18} top={190} bottom={242} width={684}>
        <List
          name="list"
          cell="component.HouYuanHuiT_HYHUI"
          columns={1}
          gap={12}
          top={0}
          bottom={0}
          left={0}
          width={684}
          hideScrollBar
          sample={4}
        />
      </Box>
      <View name="view_empty" at={[110, 420, 500, 260]} visible={false}>
        <Image skin="ui/tongyong/card.png" at={[0, 60, 500, 200]} />
        <Icon picture="sparkling-heart" size={130} at={[185, 0]} />
        <Label name="label_tips1" look="heading" align="center" text="还没有后援会" at={[20, 138, 460, 52]} />
        <Label name="label_tips2" look="soft" align="center" at={[20, 190, 460, 44]} />
      </View>
    </Body>
    <Box name="box_bottom" at={[0, 1050, 720, 230]} mouseThrough>
      <Image skin="ui/tongyong/card.png" at={[14, 0, 692, 210]} />
      <Label look="heading" text="下一位应援之星" at={[42, 12, 300, 52]} />
      <Label
        name="txt_limit_lv"
        look="soft"
        align="right"
        at={[330, 16, 350, 44]}
        sample="艺人等级高于3级后可创建后援会"
      />
      <Box name="box_can" at={[42, 74, 430, 120]}>
        {[0, 1, 2, 3].map((i) => (
          <View name={`view_head_${i}`} at={[106 * i, 8, 98, 98]}>
            <Image skin="ui/tongyong/inset.png" at={[0, 0, 98, 98]} />
            <Image name="img_head" skin={`ui/icon/star_${[16, 18, 19, 23][i]}.png`} at={[5, 5, 88, 88]} />
            <Image name="image_mask" skin="ui/tongyong/clear.png" at={[0, 0, 98, 98]} />
          </View>
        ))}
      </Box>
      <Box name="image_non" at={[42, 74, 430, 120]} visible={false}>
        <Image skin="ui/tongyong/inset.png" at={[0, 8, 422, 98]} />
        <Label look="soft" align="center" text="需要还没有后援会的SR以上艺人" at={[16, 8, 390, 98]} />
      </Box>
      <Button name="btn_create" label="创 建" skin="pink" width={200} at={[482, 88]} />
      <Badge name="img_red0" at={[660, 78]} visible={false} />
    </Box>
  </Screen>
);
