/*
 * Lays out one hall of cars, with its income, its rental panel and the buttons to move between
 * halls or leave for the garage and the races. The platform points place four views with the same
 * inner names, so a car or an add sign has to be looked up inside its own view_0 to view_3. Layers
 * follow the order of the children: visitors come after the stage, and the white cover comes last,
 * over everything. The coin animation belongs to view_money and moves only the four images in it.
 */
import { type Animation, Badge, Box, Button, Counter, Image, Label, Screen, Sprite, View } from '../kit';

/**
 * Prefix for the pictures that belong to the hall itself. Cars, icons and shared panels lie in
 * other folders and are written with their full paths, so a change here leaves them alone.
 */
const folder = 'ui/qiangchewei_qczl';
/** The middle of each platform. */
const platforms = [
  [150, 430],
  [585, 600],
  [150, 735],
  [585, 915],
] as const;

/** Coins rise from the counter when a visitor pays. */
const rise = (i: number): Animation['tracks'] => ({
  [`image_${i}.alpha`]: { 0: 0, [3 * i + 1]: 0, [3 * i + 4]: 1, [3 * i + 16]: 1, [3 * i + 22]: 0 },
  [`image_${i}.dy`]: { 0: 0, [3 * i + 1]: 0, [3 * i + 22]: [-110, 'sineOut'] },
});
/**
 * Merges the tracks of four coins into one animation. The coin's index is part of each key, so the
 * spreads don't overwrite one another, and it also delays the coin by three frames. Coin 2, for
 * example, waits until frame 7, is fully visible from 10 to 22 and is gone at 28, having risen 110
 * units on the way. The last coin is gone at frame 31, about a second after the start. Every coin
 * begins and ends at alpha 0, which matches the alpha in the layout, so nothing shows before or
 * after. A fifth coin needs both another spread here and another image in view_money.
 */
const coins: Animation = { fps: 30, tracks: { ...rise(0), ...rise(1), ...rise(2), ...rise(3) } };

/** A hall of the showroom: cars on platforms, and visitors who look at them. */
export default (
  <Screen
    title="座驾展厅"
    money={
      <Box at={[0, 0, 620, 76]} mouseThrough>
        <Counter name="box_coin" icon="ui/icon/item_30.png" label="label_coin" add at={[16, 12]} />
        <Counter name="box_diamond" icon="ui/icon/item_1.png" label="label_diamond" add at={[230, 12]} />
      </Box>
    }
    background={undefined}
  >
    <Image name="image_bg" skin={`${folder}/tu_zt1.jpg`} at={[0, -160, 720, 1600]} />
    <Box name="box_banner" at={[14, 172, 410, 100]}>
      <Image name="image_banner" skin={`${folder}/tu_hf1.jpg`} at={[0, 0, 410, 100]} />
      <Label
        name="label_hall"
        look="white"
        fontSize={30}
        align="center"
        at={[55, 8, 300, 44]}
        sample="一号展厅"
      />
      <Label
        name="label_desc"
        look="white"
        fontSize={24}
        align="center"
        at={[10, 52, 390, 38]}
        sample="座驾展览收益增加至120%"
      />
    </Box>
    <Box name="box_stage" at={[0, 0, 720, 1280]} mouseThrough>
      {platforms.map(([x, y], i) => (
        <View name={`view_${i}`} at={[x - 140, y - 140, 280, 220]}>
          <Image name="image_rail" skin={`${folder}/tu_zw1.png`} at={[0, 74, 280, 150]} />
          <Image name="image_car" skin={`ui/chezi/car_${i + 1}.png`} at={[10, -36, 260, 186]} />
          <Box name="box_add" at={[90, 82, 100, 100]} visible={false}>
            <Image skin={`${folder}/tu_jia.png`} at={[8, 4, 84, 84]} />
          </Box>
        </View>
      ))}
    </Box>
    <Sprite name="box_visitor" at={[0, 0, 720, 1280]} mouseEnabled={false} />
    <Box name="box_flash" at={[0, 0, 720, 1280]} mouseThrough />
    <View name="view_money" at={[435, 190, 160, 110]} animations={{ ani1: coins }}>
      {[0, 1, 2, 3].map((i) => (
        <Image
          name={`image_${i}`}
          skin="ui/icon/item_30.png"
          at={[36 * i, 60 + 8 * (i % 2), 48, 48]}
          alpha={0}
        />
      ))}
    </View>
    <Box name="box_xy" at={[12, 866, 250, 60]}>
      <Image skin="ui/tongyong/night.png" at={[0, 0, 236, 58]} />
      <Image name="image_xy" skin="ui/icon/item_30.png" at={[10, 5, 48, 48]} />
      <Label name="label_xy" look="white" align="center" at={[60, 6, 166, 46]} sample="210/时" />
    </Box>
    <Box name="box_diff" at={[12, 800, 250, 60]} visible={false}>
      <Image skin="ui/tongyong/night.png" at={[0, 0, 236, 58]} />
      <Image name="view_up" skin={`${folder}/tu_up.png`} at={[14, 6, 42, 46]} />
      <Image name="view_down" skin={`${folder}/tu_down.png`} at={[14, 6, 42, 46]} visible={false} />
      <Label name="label_add" look="good" align="center" at={[60, 6, 166, 46]} sample="+24/时" />
    </Box>
    <Button name="btn_info" skin="secondary" label="展厅详情" at={[12, 932, 200, 76]} />
    <Box name="box_limit" at={[90, 440, 540, 420]} visible={false}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 540, 420]} />
      <Image skin={`${folder}/tu_suo.png`} at={[210, 22, 120, 120]} />
      <Label
        name="label_limit"
        wordWrap
        align="center"
        at={[40, 150, 460, 84]}
        sample="需向主办方提交一笔租借费用才可使用该展厅进行展览"
      />
      <Image name="image_cost" skin="ui/icon/item_19.png" at={[168, 246, 54, 54]} />
      <Label name="label_cost" look="price" fontSize={32} at={[236, 248, 220, 50]} sample="4万" />
      <Button name="btn_buy" label="租 赁" at={[150, 310, 240, 92]} />
    </Box>
    <Button name="btn_pre" skin="prev" at={[14, 1040, 84, 84]} />
    <Button name="btn_nex" skin="next" at={[622, 1040, 84, 84]} />
    <Box name="box_bottom" at={[0, 1146, 720, 134]} mouseThrough>
      <Button name="btn_car" skin="secondary" label="车 库" at={[84, 14, 260, 100]} />
      <Button name="btn_fight" label="赛 车" at={[376, 14, 260, 100]} />
      <Badge name="image_red0" at={[314, 4]} visible={false} />
      <Badge name="image_red1" at={[606, 4]} visible={false} />
    </Box>
    <Image name="image_cover" skin="ui/tongyong/white.png" at={[0, -160, 720, 1600]} visible={false} />
  </Screen>
);
