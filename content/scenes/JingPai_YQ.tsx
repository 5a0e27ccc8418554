import { Box, Button, Image, InvitationLetter, Label, Screen } from '../kit';

/** Whether the company is known well enough to be invited. */
export default (
  <Screen title="拍 卖 会" background="ui/shangwubu_jp/bg_paimai.jpg">
    <Box name="box_invite" at={[0, 0, 720, 1280]} mouseThrough>
      <InvitationLetter y={330} />
    </Box>
    <Box name="box_pro" at={[44, 330, 632, 560]} visible={false}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 632, 560]} mouseEnabled />
      <Image skin="ui/shangwubu_jp/tu_feng.png" at={[261, -52, 110, 110]} />
      <Label text="品牌影响力" look="heading" align="center" at={[0, 66, 632, 54]} />
      <Image skin="ui/tongyong/bar.png" at={[56, 134, 520, 44]} />
      <Image
        name="image_pro"
        skin="ui/tongyong/bar$bar.png"
        at={[56, 134, 520, 44]}
        sample={{ width: 340 }}
      />
      <Label
        name="txt_pro"
        look="white"
        fontSize={26}
        align="center"
        at={[56, 134, 520, 40]}
        sample="196/300"
      />
      <Label
        name="txt_desc"
        wordWrap
        leading={10}
        valign="top"
        at={[56, 200, 520, 200]}
        sample="每次完成品牌代言会提升一定的品牌影响力，当影响力在市场上达到一定值时会收到来自其他公司准备的竞拍邀请，每次竞拍可能出现的拍品不同，拍卖拍品所需的货币可在入场前使用钞票兑换！"
      />
      <Button name="btn_up" label="提升影响力" labelSize={34} at={[176, 420, 280, 100]} />
    </Box>
    <Button name="btn_rule" skin="help" at={[612, 244]} />
  </Screen>
);
