/*
 * Lays out the booth with a notice strip, a row of five possible prizes, and a start area with its
 * cost and a checkbox for ten plays. The checkbox and the start button have their own mouse input
 * switched off while the boxes around them take it. Clicks therefore belong to box_checkBox and
 * box_start, and the plate and the cost react as well as the control itself. The prize cells start
 * hidden, so filling one also means showing it.
 */
import { Box, Button, CheckBox, Image, ItemCell, Label, RichText, View } from '../../kit';

/**
 * Dark plate behind the notice, the prizes, the checkbox and the cost. Each copy lies inside the
 * box it backs, so hiding that box takes the plate along.
 */
const night = 'ui/tongyong/night.png';

/** The booth of the DJ. While somebody plays, only its lights are to be seen. */
export default (
  <View width={720} height={1280}>
    <Box name="image_bg0" at={[0, -160, 720, 1600]} mouseEnabled={false} />
    <Image name="image_bg1" skin="ui/djzhiye/tu_booth.png" at={[0, 470, 720, 580]} mouseEnabled={false} />
    <Box name="box_load" at={[0, 646, 720, 400]} mouseEnabled={false} />
    <Box name="box_laba" at={[0, 178, 720, 52]} mouseEnabled={false}>
      <Image skin={night} at={[-10, 0, 740, 52]} />
      <RichText
        name="label_notice"
        look="white"
        fontSize={24}
        wordWrap={false}
        at={[30, 4, 900, 44]}
        sample="恭喜<span style='color:#98ff6f'>林小满</span>在DJ之夜中获得稀有奖励<span style='color:#ff8501'>高级招募券</span>！"
      />
    </Box>
    <Box name="box_item" at={[0, 852, 720, 190]}>
      <Image skin={night} at={[92, 16, 536, 166]} />
      <Label look="white" color="#ffe27a" text="可能获得" align="center" at={[110, 26, 500, 44]} />
      {[0, 1, 2, 3, 4].map((i) => (
        <ItemCell name={`view_item${i}`} size={80} at={[116 + 102 * i, 81]} visible={false} />
      ))}
    </Box>
    <Box name="box_checkBox" at={[24, 1054, 210, 84]} mouseEnabled>
      <Image skin={night} at={[0, 4, 210, 76]} />
      <CheckBox
        name="checkBox"
        label="演奏10次"
        labelColors="#ffffff,#ffffff,#ffffff"
        labelSize={26}
        at={[14, 18]}
        mouseEnabled={false}
      />
    </Box>
    <Box name="box_start" at={[246, 1046, 460, 100]} mouseEnabled>
      <Image skin={night} at={[262, 22, 180, 56]} />
      <Button name="btn_start" label="开始演奏" width={270} at={[0, 4]} mouseEnabled={false} />
      <Image name="img_cost" skin="ui/icon/item_35.png" at={[284, 20, 58, 58]} />
      <Label name="lab_cost" fontSize={32} color="#ffffff" align="center" at={[344, 22, 90, 56]} sample="1" />
    </Box>
  </View>
);
