import { Box, Image } from './boxes';
import { Button } from './buttons';
import { RichText } from './texts';

/** The letter that invites to an auction. */
export const InvitationLetter = ({ y }: { y: number }) => (
  <Box at={[44, y, 632, 640]}>
    <Image skin="ui/shangwubu_jp/tu_xin.png" at={[0, 0, 632, 640]} mouseEnabled />
    <Image skin="ui/shangwubu_jp/tu_yqh.png" at={[76, 46, 480, 110]} />
    <RichText name="txt_name" fontSize={32} at={[76, 176, 480, 50]} sample="尊敬的我的公司" />
    <RichText
      name="txt_letter"
      fontSize={28}
      leading={14}
      valign="top"
      at={[76, 236, 480, 230]}
      sample="由于您最近在商务合作中突出的品牌影响力，我们决定邀请您参加由【远方娱乐】主办的拍卖会，我们静候您的光临！"
    />
    <Button name="btn_go" label="前 往" labelSize={36} at={[196, 486, 240, 100]} />
    <Image skin="ui/shangwubu_jp/tu_feng.png" at={[494, 470, 110, 110]} />
  </Box>
);
