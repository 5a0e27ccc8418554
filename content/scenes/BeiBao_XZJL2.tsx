import { Box, Button, Image, Label, List, Popup, View } from '../kit';

/** A property of the piece: the way to its options, or the one that is chosen. */
const Property = ({ i }: { i: number }) => (
  <View name={`view_${i}`} at={[28 + 302 * i, 92, 282, 176]} middle>
    <Image name="image_bg" skin="ui/tongyong/card.png" at={[0, 0, 282, 176]} />
    <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[101, 26, 80, 80]} visible={false} />
    <Image
      name="image_icon"
      skin={['ui/tongyong/tu_sf_1.png', 'ui/xuanzejiangli/tu_zb5.png'][i]}
      at={[24, 24, 76, 76]}
    />
    <Button name="btn_change" label="更 换" skin="small" width={140} at={[118, 28]} mouseEnabled={false} />
    <Label
      name="txt_name"
      look="heading"
      fontSize={28}
      align="center"
      at={[0, 118, 282, 46]}
      sample={['主唱', '麦克风'][i]}
    />
  </View>
);

/** A box becomes what its owner wants. */
export default (
  <Popup title="自 选 箱" width={640} height={960} padding={0}>
    <Box width={640} height={960}>
      <Property i={0} />
      <Property i={1} />
      <Label
        name="txt_title"
        look="heading"
        fontSize={28}
        align="center"
        at={[28, 284, 584, 46]}
        sample="装备详情"
      />
      <Image skin="ui/tongyong/inset.png" at={[28, 336, 584, 460]} />
      <Box name="box_item" at={[28, 336, 584, 460]}>
        <Image skin="ui/tongyong/card.png" at={[14, 14, 556, 214]} />
        <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[34, 40, 136, 136]} />
        <Image name="image_icon" skin="ui/icon/zb_28.png" at={[46, 52, 112, 112]} />
        <Label name="txt_name" look="heading" fontSize={32} at={[194, 26, 360, 48]} sample="星光麦克风" />
        <Image name="image_attr" skin="ui/tongyong/item_5.png" at={[194, 80, 46, 46]} />
        <Label name="txt_attr" look="good" fontSize={32} at={[250, 78, 200, 50]} sample="+160" />
        <Label
          name="txt_desc"
          look="soft"
          wordWrap
          valign="top"
          at={[194, 134, 360, 80]}
          sample="演唱艺人穿戴时，额外提升80点属性"
        />
        <Label
          name="txt_title1"
          look="heading"
          fontSize={26}
          align="center"
          at={[14, 242, 556, 44]}
          sample="可穿戴艺人"
        />
        <Box name="box_list" at={[12, 310, 560, 110]}>
          <List
            name="list"
            cell="kit.HeadUI"
            direction="horizontal"
            gap={30}
            at={[0, 0, 560, 110]}
            sample={5}
          />
        </Box>
        <Label
          name="txt_none"
          look="soft"
          align="center"
          at={[14, 336, 556, 48]}
          sample="您暂无可穿戴该装备的艺人"
          visible={false}
        />
      </Box>
      <Box name="view_empty" at={[28, 336, 584, 460]} visible={false}>
        <Image skin="ui/icon/wp_package.png" at={[217, 120, 150, 150]} alpha={0.8} />
        <Label
          name="txt_empty"
          look="soft"
          align="center"
          wordWrap
          at={[72, 290, 440, 84]}
          sample="选择身份类型和装备位置后出现对应装备详情"
        />
      </Box>
      <Button name="btn_use" label="使 用" middle at={[200, 826, 240, 96]} />
    </Box>
  </Popup>
);
