/*
 * Lays out a decorating view: a dark layer over the scene, five tags, category tabs and a
 * horizontal strip of furniture. The hole in the dark comes from a sprite with the erase blend
 * mode, which has to follow the black image inside box_mask to have something to erase. Its y of
 * 360 cancels the -360 of box_black, so what is drawn into it uses the coordinates of the view.
 */
import { Box, CloseButton, Image, Label, List, Sprite, Tabs, View } from '../kit';

/**
 * Sample cells for the strip, numbered from their position: i = 0 gives tu_zxdk1, f1_2 and +3%, i
 * = 3 gives tu_zxdk4, f4_5 and +9%.
 */
const furniture = ['青春绿植角', '海洋影音角', '幻彩茶点角', '黄金乐器角'].map((lab_name, i) => ({
  box_root: {
    lab_name,
    image_bg: `ui/zhuangxiu/tu_zxdk${i + 1}.png`,
    img_photo: `ui/zhuangxiu_jj/f${i + 1}_${i + 2}.png`,
    label_eff: `放置效益+${2 * i + 3}%`,
  },
}));

/**
 * The map below hands over the values 1 to 5, so names start at image_name1 and the first tag
 * stands at x 180. Each starts hidden.
 */
const tag = (index: number) => (
  <Box name={`image_name${index}`} at={[60 + 120 * index, 420, 110, 70]} visible={false}>
    <Label
      glass={[0, 0, 110, 70]}
      name={`label_name${index}`}
      fontSize={24}
      align="center"
      wordWrap
      at={[4, 0, 102, 70]}
      sample="桌椅"
    />
  </Box>
);

/** Furniture is dragged from the strip onto the building, which is cut out of the dark. */
export default (
  <View width={720} height={1280} mouseThrough>
    <Box name="box_black" at={[0, -360, 720, 2000]} alpha={0.7}>
      <Box name="box_mask" at={[0, 0, 720, 2000]}>
        <Image skin="ui/tongyong/black.png" at={[0, 0, 720, 2000]} />
        <Sprite name="sprite_out" at={[0, 360, 720, 1280]} blendMode="erase" />
      </Box>
    </Box>
    {[1, 2, 3, 4, 5].map(tag)}
    <Box name="box_info" at={[0, 150, 720, 1130]}>
      <Box at={[0, 760, 720, 370]}>
        <Image skin="ui/tongyong/card.png" at={[8, 40, 704, 330]} mouseEnabled />
        <Tabs
          name="tab_type"
          labels={['桌椅', '灯具', '墙饰', '地毯', '绿植']}
          labelSize={26}
          at={[20, 0, 680, 74]}
        />
        <List
          name="list"
          cell="component.ZhuangXiuT_ZXUI"
          direction="horizontal"
          spaceX={5}
          at={[22, 88, 676, 264]}
          sample={furniture}
        />
      </Box>
      <Box name="box_guid" at={[60, 640, 440, 120]} visible={false}>
        <Label glass text="按住家具，拖到建筑里" align="center" at={[0, 0, 440, 72]} />
        <Image name="image_jiantou" skin="ui/tongyong/tu_xia.png" at={[60, 76]} middle />
      </Box>
    </Box>
    <Box name="box_drag" at={[0, 0, 720, 1280]} mouseThrough />
    <Box name="box_top" at={[0, 0, 720, 120]}>
      <CloseButton at={[632, 20]} />
    </Box>
  </View>
);
