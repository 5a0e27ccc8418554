import { ArtistStars, BigNumber, Box, Button, Image, Label, RecordIcon, RecordSeat, Window } from '../kit';

/** A festival song that the player has recorded. */
export default (
  <Window title="音乐节唱片" height={880}>
    <Box width={620} height={740}>
      <Image skin="ui/luzhi/disc.png" at={[110, 8, 210, 210]} />
      <RecordIcon name="view_cp" size={220} at={[0, 4]} />
      <ArtistStars name="view_stars" at={[26, 230]} />
      <Label name="label_name" look="heading" fontSize={38} at={[340, 8, 276, 64]} sample="红衣赋" />
      <Image name="img_type0" skin="ui/tongyong/tu_bq8.png" at={[340, 84, 92, 46]} />
      <Image name="img_type1" skin="ui/tongyong/tu_bq4.png" at={[446, 84, 92, 46]} />
      <Button name="btn_info" label="唱片详情" skin="small_blue" width={170} at={[340, 148]} />
      <Label
        name="label_desc"
        look="soft"
        align="center"
        at={[10, 276, 600, 50]}
        sample="一盏灯，一封信，一世长情。"
      />
      <Image skin="ui/luzhi/panel.png" at={[0, 340, 620, 250]} />
      <Label
        name="label_title"
        look="white"
        fontSize={28}
        text="参与艺人"
        align="center"
        at={[10, 346, 600, 48]}
      />
      {[0, 1, 2, 3, 4].map((i) => (
        <RecordSeat name={`view_pos${i}`} scale={0.94} at={[12 + 120 * i, 404]} />
      ))}
      <Image skin="ui/tongyong/reward.png" at={[-14, 604, 648, 130]} />
      <Label look="white" fontSize={30} text="总销量" at={[60, 642, 130, 56]} />
      <BigNumber name="clip_sale" font="score" value="12.8万" at={[200, 634, 380, 70]} />
    </Box>
  </Window>
);
