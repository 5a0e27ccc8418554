/*
 * Lays out the exchange in two states that share one place: box_exchange with the costs and the
 * chips gained, and box_tip, hidden at first, which asks for a member of staff. image_add over the
 * portrait starts hidden as well and belongs to the second state. The heading in box_tip is placed
 * at -234 to undo the box's own offset, so it spans the full width at y 336, where btn_sure also
 * lies; showing the tip therefore calls for hiding the button.
 */
import { Box, Button, Image, Label, Popup } from '../kit';

/**
 * Gives one cost row as loose children, so its coordinates count from the surrounding box. image
 * and label are node names, while caption is fixed text. Rows 60 high at a step of 70 put the
 * second at y 70 to 130, just above the arrow at 134; a third would run into it.
 */
const line = (i: number, caption: string, icon: string, image: string, label: string, sample: string) => (
  <>
    <Image skin="ui/tongyong/inset.png" at={[0, 70 * i, 310, 60]} />
    <Label look="soft" text={caption} at={[18, 70 * i, 84, 58]} />
    <Image name={image} skin={icon} at={[106, 70 * i + 5, 50, 50]} />
    <Label name={label} fontSize={30} at={[166, 70 * i, 136, 58]} sample={sample} />
  </>
);

/** Somebody of the staff turns banknotes into chips for the auction. */
export default (
  <Popup title="筹 码 兑 换">
    <Box height={430}>
      <Box name="box_staff" at={[4, 10, 210, 250]}>
        <Image name="image_bg" skin="ui/tongyong/tu_di_fk5.png" at={[0, 0, 210, 250]} />
        <Image name="image_staff" skin="ui/icon/yg_16.png" at={[20, 18, 170, 170]} />
        <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[50, 70, 110, 110]} visible={false} />
        <Image skin="ui/tongyong/tu_di_ygmz5.png" at={[10, 188, 190, 46]} />
        <Label look="white" fontSize={24} text="兑换专员" align="center" at={[10, 188, 190, 42]} />
      </Box>
      <Box name="box_exchange" at={[234, 10, 310, 270]}>
        {line(0, '花费', 'ui/icon/item_19.png', 'image_cost0', 'txt_cost0', '1.6万')}
        {line(1, '行动力', 'ui/icon/item_17.png', 'image_cost1', 'txt_cost1', '2')}
        <Image skin="ui/shangwubu_jp/tu_xia.png" at={[130, 134, 50, 36]} />
        <Image skin="ui/tongyong/card.png" at={[0, 172, 310, 86]} />
        <Image name="image_chips" skin="ui/icon/item_33.png" at={[40, 182, 64, 64]} />
        <Label name="txt_chips" look="price" fontSize={42} at={[120, 172, 180, 80]} sample="1800" />
      </Box>
      <Box name="box_tip" at={[234, 10, 310, 250]} visible={false}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 310, 250]} />
        <Label
          wordWrap
          leading={10}
          align="center"
          text="选择一位商务部员工担任兑换专员，能力越高，兑换的筹码越多"
          at={[26, 20, 258, 206]}
        />
        <Label look="heading" align="center" text="点击加号选择专员" at={[-234, 326, 552, 90]} />
      </Box>
      <Label
        look="soft"
        align="center"
        text="筹码仅用于本次竞拍，未使用的筹码不返还"
        at={[0, 276, 552, 40]}
      />
      <Button name="btn_sure" label="兑换入场" labelSize={36} at={[146, 326, 260, 100]} />
    </Box>
  </Popup>
);
