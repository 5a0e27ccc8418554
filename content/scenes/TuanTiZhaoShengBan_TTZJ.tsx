import { Box, Button, Image, Input, Label, Window } from '../kit';
import { BandMember, Genres } from '../kit/band';

/** Founds a group: with a first member, under a name. */
export default (
  <Window title="创 建 团 体" height={984}>
    <Box height={860}>
      <Image name="image_banner" skin="ui/tuantizhaoshengban/tu_tth1.jpg" at={[0, 0, 620, 250]} />
      <Image skin="ui/tuantizhaoshengban/tu_frame.png" at={[-6, -6, 632, 262]} />
      <Genres at={[18, 18]} size={108} />
      <Image skin="ui/tuantizhaoshengban/tu_podium.jpg" at={[0, 268, 290, 410]} />
      <BandMember name="view_member" place={0} lead who={15} at={[37, 346]} />
      <Label look="white" fontSize={24} align="center" text="团体队长" at={[20, 290, 250, 44]} />
      <Label look="heading" text="团体名称" at={[314, 290, 300, 50]} />
      <Input name="input_name" align="center" maxChars={6} at={[310, 346, 224, 72]} sample="星夜乐团" />
      <Button name="btn_random" skin="ui/icon/wp_game-die.png" at={[542, 344, 76, 76]} />
      <Label
        look="soft"
        wordWrap
        valign="top"
        leading={8}
        text="队长需要有足够多的粉丝。创建后可以继续邀请成员，一起排练、一起登台！"
        at={[314, 440, 300, 190]}
      />
      <Image skin="ui/tongyong/night.png" at={[180, 698, 260, 54]} />
      <Image name="image_cost" skin="ui/icon/item_1.png" at={[200, 698, 54, 54]} />
      <Label name="label_cost" look="white" align="center" at={[220, 700, 190, 50]} sample="100" />
      <Button name="btn_create" label="创 建" skin="green" width={260} at={[180, 766]} />
    </Box>
  </Window>
);
