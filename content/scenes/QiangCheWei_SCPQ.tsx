import { Box, Button, Image, Label, Popup } from '../kit';

/** Which car races, and who drives it. */
export default (
  <Popup title="派 遣 座 驾">
    <Box height={400} mouseThrough>
      <Image skin="ui/tongyong/inset.png" at={[6, 0, 540, 400]} />
      <Image skin="ui/tongyong/glow.png" at={[76, 10, 400, 360]} alpha={0.8} />
      <Box name="image_ava" at={[426, 372, 1, 1]} />
      <Image name="image_car" skin="ui/chezi/car_1.png" at={[30, 110, 340, 243]} mouseEnabled />
      <Image
        name="image_add"
        skin="ui/tongyong/tu_jia1.png"
        at={[150, 180, 96, 96]}
        mouseEnabled={false}
        sample=""
      />
      <Label name="label_name" look="heading" align="center" at={[26, 14, 500, 54]} sample="小红车" />
    </Box>
    <Label
      name="label_times"
      look="soft"
      fontSize={26}
      align="center"
      height={40}
      sample="今日可参与次数5/5"
    />
    <Box height={96}>
      <Button name="btn_start" label="出 发" width={260} at={[146, 0]} />
    </Box>
  </Popup>
);
