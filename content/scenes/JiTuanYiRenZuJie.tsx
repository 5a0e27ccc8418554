import { Body, Box, Button, Icon, Image, Label, RichText, Screen } from '../kit';

/** An artist of the player whom others in the guild can hire. */
export default (
  <Screen
    title="艺人租借"
    background="ui/yiren/bg_stage.jpg"
    money={<Button name="btn_tips" skin="help" at={[20, 78]} />}
  >
    <Body>
      <Box name="box_star" at={[0, 190, 720, 720]}>
        <Image skin="ui/tongyong/glow.png" at={[100, 60, 520, 520]} alpha={0.7} />
        <Image name="image_ava" at={[270, 320, 180, 260]} />
        <Image skin="ui/tongyong/night.png" at={[120, 596, 480, 110]} />
        <Image name="image_star" skin="ui/icon/star_15.png" at={[138, 612, 80, 80]} />
        <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[132, 606, 92, 92]} />
        <Label name="label_name" look="white" fontSize={30} at={[240, 602, 340, 48]} sample="lv46 洛依依" />
        <Icon picture="flexed-biceps" size={38} at={[238, 654]} />
        <Label name="label_force" look="white" color="#ffe27a" at={[282, 650, 200, 46]} sample="12.8万" />
        {[0, 1, 2, 3].map((i) => (
          <Box name={`box_attr${i}`} at={[i % 2 ? 520 : 24, 120 + 96 * (i >> 1), 176, 64]}>
            <Image skin="ui/tongyong/night.png" at={[0, 0, 176, 64]} />
            <Image name={`image_attr${i}`} skin={`ui/tongyong/item_${i + 1}.png`} at={[10, 6, 50, 50]} />
            <Label name={`label_attr${i}`} look="white" at={[68, 6, 102, 50]} sample="3250" />
          </Box>
        ))}
      </Box>
      <Box name="box_empty" at={[60, 360, 600, 320]} visible={false}>
        <Image skin="ui/tongyong/window.png" at={[0, 0, 600, 320]} />
        <Icon picture="handshake" size={150} at={[225, 30]} />
        <Label look="heading" align="center" text="还没有艺人在外" at={[40, 190, 520, 56]} />
        <Label look="soft" align="center" text="派出一位艺人，帮助伙伴录制唱片吧" at={[40, 246, 520, 44]} />
      </Box>
    </Body>
    <Box name="box_bottom" at={[0, 930, 720, 350]}>
      <Box name="box_info" at={[14, 0, 692, 190]}>
        <Image skin="ui/tongyong/window.png" at={[0, 0, 692, 190]} />
        <Icon picture="hourglass-not-done" size={54} at={[28, 28]} />
        <Label look="soft" text="租借时间" at={[92, 30, 110, 50]} />
        <RichText name="label_time" at={[208, 38, 460, 44]} sample="5时12分8秒" />
        <Image skin="ui/icon/item_10.png" at={[28, 106, 54, 54]} />
        <Label look="soft" text="累计收益" at={[92, 108, 110, 50]} />
        <Label name="label_income" look="price" fontSize={32} at={[208, 106, 300, 54]} sample="40" />
      </Box>
      <Button name="btn_end" label="结束租借" width={260} at={[230, 216]} />
      <Button name="btn_add" label="选择艺人" skin="green" width={260} at={[230, 216]} visible={false} />
    </Box>
  </Screen>
);
