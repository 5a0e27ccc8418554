import { Box, Button, CloseButton, Image, Label, View, Window } from '../kit';

/** Who goes to the gigs of the day: a tutor, and an artist for each seat. */
export default (
  <Window title="通 告 阵 容" height={980} close="none">
    <Box width={620} height={860}>
      <Image skin="ui/tonggao/tu_zr.jpg" at={[0, 0, 620, 620]} />
      <Button name="image_title_tip" skin="help" at={[536, 8]} />
      <Label
        look="white"
        color="#ffe27a"
        fontSize={28}
        text="带队导师"
        align="center"
        at={[200, 12, 220, 44]}
      />
      <Box name="box_tutor" at={[216, 62, 188, 188]} mouseEnabled>
        <Image skin="ui/tongyong/head.png" at={[0, 0, 188, 188]} />
        <Image name="image_tutor" skin="ui/icon/daoshi_0.png" at={[12, 12, 164, 164]} />
        <Image name="image_tutor_add" skin="ui/tongyong/tu_jia1.png" at={[58, 58, 72, 72]} />
      </Box>
      {[0, 1, 2].map((i) => (
        <View name={`view_star${i}`} at={[18 + 200 * i, 300, 184, 296]}>
          <Box name="box_star" at={[0, 34, 184, 184]} mouseEnabled>
            <View name="view_star" at={[0, 0, 184, 184]}>
              <Image name="image_mask" skin="ui/tongyong/head.png" at={[0, 0, 184, 184]} />
              <Image name="img_head" skin="ui/icon/star_15.png" at={[12, 12, 160, 160]} />
            </View>
            <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[56, 56, 72, 72]} visible={false} />
          </Box>
          <Image name="image_type" skin={`ui/tongyong/tu_sf_${i + 1}.png`} at={[60, 0, 64, 64]} />
          <Label
            name="label_desc"
            look="white"
            color="#a8ff7a"
            fontSize={24}
            align="center"
            at={[-6, 226, 196, 44]}
            sample="通告加成：+26%"
          />
        </View>
      ))}
      <Image skin="ui/tongyong/inset.png" at={[90, 638, 440, 72]} />
      <Label
        name="label_ability"
        look="price"
        fontSize={32}
        align="center"
        at={[100, 638, 420, 70]}
        sample="通告能力：6.8万"
      />
      <Button name="btn_onekey" skin="secondary" label="一键上阵" width={240} at={[50, 744]} />
      <Button name="btn_go" label="确 定" width={240} at={[330, 744]} />
      <CloseButton name="btn_close_1" x={598} y={-102} />
    </Box>
  </Window>
);
