/*
 * Shows a letter with a greeting, a row of five record icons and two buttons below the paper. The
 * parts are placed by hand inside box_letter, so they move together with it. The text for an empty
 * list starts hidden and overlaps the row of icons, so the two are meant to take turns.
 */
import { Box, Button, Icon, Image, Label, Page, RecordIcon, RichText } from '../kit';

/**
 * Height of the paper, which also places the buttons: they start at 640 + 24 = 664 and end at 764,
 * inside the 800 of box_letter. The box of works ends at 366 + 220 = 586, so a shorter paper must
 * still reach past that.
 */
const LETTER = 640;

/** A letter that invites the player to the award show. */
export default (
  <Page>
    <Box name="box_letter" at={[44, 250, 632, 800]}>
      <Image name="image_bg" skin="ui/pingjiang_yqh/tu_letter.png" at={[0, 0, 632, LETTER]} mouseEnabled />
      <Icon picture="trophy" size={150} at={[241, -92]} />
      <Label look="title" fontSize={44} text="邀 请 函" align="center" at={[40, 62, 552, 64]} />
      <Label look="soft" fontSize={26} text="尊敬的" at={[52, 138, 90, 44]} />
      <Label name="label_name" look="price" fontSize={30} at={[142, 136, 430, 48]} sample="橙子娱乐" />
      <RichText
        name="lb_neirong"
        fontSize={28}
        leading={10}
        at={[52, 192, 528, 160]}
        sample="恭喜您今日销量排名第12名！我们诚挚的邀请您前往参加格莱美，希望您能夺得大奖！"
      />
      <Box name="box_rw" at={[40, 366, 552, 220]}>
        <Image name="image_rw" skin="ui/tongyong/inset.png" at={[0, 0, 552, 220]} />
        <Label
          name="label_tips"
          look="heading"
          fontSize={28}
          text="您的入围作品"
          align="center"
          at={[10, 12, 532, 44]}
        />
        <Label
          name="label_empty"
          wordWrap
          align="center"
          fontSize={26}
          at={[24, 1, 504, 100]}
          visible={false}
        />
        <Box name="box_cp" at={[11, 74, 530, 120]} mouseThrough>
          {[0, 1, 2, 3, 4].map((i) => (
            <RecordIcon name={`view_${i + 1}`} size={98} at={[108 * i, 8]} />
          ))}
        </Box>
      </Box>
      <Box name="box_buttons" at={[0, LETTER + 24, 632, 100]}>
        <Button
          name="btn_tz"
          skin="secondary"
          label={'跳过\n比赛'}
          width={220}
          height={96}
          labelSize={26}
          at={[76, 0]}
        />
        <Button name="btn_go" label="观看比赛" width={240} height={96} at={[330, 0]} />
      </Box>
    </Box>
  </Page>
);
