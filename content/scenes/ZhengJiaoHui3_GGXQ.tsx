/*
 * Stacks three parts: a card that describes the stock, a middle box with the holding, the price
 * chart and the log, and a footer with the trade buttons. The middle box is tied to 416 from the
 * top and 184 from the bottom, so it takes up any change in page height. Inside it the chart plate
 * stays 400 high and only the log below, from 412 down, grows or shrinks. The chart box has no
 * children in this layout; its bars have to be added by code. The footer lets touches through
 * where it has no button, and its tip and the limit mark on the card start hidden.
 */
import { Body, Box, Button, Image, Label, List, Panel, RichText, Screen } from '../kit';
import { Company, Holding, Sectors } from '../kit/stocks';

/**
 * Five entries for the log list, which has a single column, so they are five rows below each other
 * and not a grid. The list gets the array itself as its sample, not its length.
 */
const grid = [0, 1, 2, 3, 4];

/** A stock: what it costs, what it has cost, and what has happened to it. */
export default (
  <Screen title="个 股 详 情" background="ui/zhengjiaohui3/bg_market.jpg">
    <Body>
      <Box at={[14, 190, 692, 214]}>
        <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 214]} />
        <Company size={130} plate={2} />
        <Sectors at={[402, 15]} />
        <Label
          name="label_desc"
          look="soft"
          wordWrap
          at={[160, 62, 516, 66]}
          sample="每把吉他出厂前，都要被弹哭一位师傅。"
        />
        <Label
          night={[158, 140, 516, 52]}
          name="label_price"
          color="#ffe27a"
          at={[174, 140, 210, 50]}
          sample="单价：12.3/股"
        />
        <RichText name="label_change" look="white" at={[372, 140, 200, 52]} sample="涨跌幅：+1.2%" />
        <Image
          name="image_limit"
          skin="ui/zhengjiaohui3/tu_ggxq1_2.png"
          at={[582, 145, 88, 42]}
          visible={false}
        />
      </Box>
      <Box name="box_rest" at={[0, 416, 720, 680]} top={416} bottom={184}>
        <Image skin="ui/zhengjiaohui_tongyong/tu_zs_di.png" at={[14, 0, 692, 400]} />
        <Box name="image_have" at={[26, 12, 668, 56]}>
          <Image skin="ui/tongyong/night.png" at={[0, 0, 668, 56]} />
          <Holding />
        </Box>
        <Panel name="panel_histogram" direction="horizontal" at={[54, 70, 612, 322]}>
          <Box name="box_histogram" at={[0, 6, 610, 300]} mouseThrough />
        </Panel>
        <Box name="box_log" at={[14, 412, 692, 268]} top={412} bottom={0}>
          <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 268]} top={0} bottom={0} />
          <Label look="heading" fontSize={30} text="股价动态" at={[28, 10, 260, 56]} />
          <Button name="btn_record" label="全部记录" skin="small_blue" width={170} at={[500, 4]} />
          <List
            name="list"
            cell="component.ZhengJiaoHui3T_GGXQ1UI"
            columns={1}
            gap={4}
            at={[16, 78, 660, 180]}
            top={78}
            bottom={12}
            hideScrollBar
            sample={grid}
          />
        </Box>
      </Box>
    </Body>
    <Box name="box_bottom" at={[0, 1106, 720, 174]} mouseThrough>
      <Box name="box_tip" at={[90, 0, 540, 52]} visible={false}>
        <Label
          night={[0, 0, 540, 52]}
          name="label_tip"
          color="#ffe27a"
          align="center"
          at={[16, 0, 508, 50]}
          sample="股票涨停时，只可卖出，不可买入"
        />
      </Box>
      <Button name="btn_tq" label="红黑卡" skin="pink" width={190} at={[24, 64]} />
      <Button name="btn_sell" label="卖 出" skin="green" width={220} at={[238, 64]} />
      <Button name="btn_buy" label="买 入" width={220} at={[476, 64]} />
    </Box>
  </Screen>
);
