import {
  Box,
  Button,
  CloseButton,
  Digits,
  Image,
  ItemCell,
  Label,
  List,
  Page,
  RichText,
  Sheet,
} from '../../kit';
import { discountSheet } from '../../kit/look/gifts';

/** What the server offers for a while. */
export default (
  <Page>
    <Box name="box_sheet" at={[30, 190, 660, 860]}>
      <Sheet />
      <List
        name="list_tab"
        cell="activity.activity_c.XianShiLiBaoT_TUI"
        direction="horizontal"
        gap={6}
        at={[30, 76, 600, 76]}
        selectEnable
        hideScrollBar
        sample={3}
      />
      <Box name="box_offer" at={[30, 164, 600, 290]}>
        <Image skin="ui/tongyong/card_pink.png" at={[0, 0, 600, 290]} />
        <Image skin="ui/tongyong/rays.png" at={[150, -4, 300, 300]} alpha={0.5} mouseEnabled={false} />
        <Box name="box_discount" at={[164, 24, 340, 100]}>
          <Label text="超值" look="title" fontSize={40} at={[-50, 14, 110, 72]} />
          <Digits
            name="font_discount"
            skin="ui/xianshilibao/font_zk.png"
            sheet={discountSheet}
            at={[62, 0]}
            sample="300"
          />
          <Label text="%" look="title" fontSize={60} at={[252, 8, 80, 84]} />
        </Box>
        <Image skin="ui/tongyong/night.png" at={[20, 136, 560, 84]} />
        <RichText
          name="txt_desc"
          look="white"
          align="center"
          at={[36, 136, 528, 82]}
          sample="缺少<span style='color:#ffe27a'>签字笔</span>？限时特惠，一次补足！"
        />
        <Label look="white" text="剩余时间" fontSize={24} align="right" at={[130, 232, 150, 44]} />
        <Label
          name="txt_time"
          look="white"
          color="#ffe27a"
          fontSize={30}
          at={[296, 232, 180, 44]}
          sample="01:59:58"
        />
      </Box>
      <Box name="box_reward" at={[97, 476, 466, 108]}>
        <Box name="box_item" at={[0, 8, 466, 92]}>
          {[0, 1, 2, 3, 4].map((i) => (
            <ItemCell name={`view_item${i}`} size={84} at={[96 * i, 0]} />
          ))}
        </Box>
      </Box>
      <Label
        name="txt_price"
        look="price"
        fontSize={44}
        align="center"
        at={[180, 590, 300, 60]}
        sample="¥6"
      />
      <Button name="btn_buy" label="立即购买" width={260} at={[200, 656]} />
      <Button name="btn_close_1" label="暂不需要" skin="small_blue" width={180} at={[240, 758]} />
      <Image skin="ui/tongyong/ribbon.png" at={[110, -34, 440, 96]} />
      <Label look="title" text="限时特惠" align="center" at={[150, -34, 360, 78]} />
      <CloseButton x={604} y={-22} />
    </Box>
  </Page>
);
