import { Box, Button, Image, Label, Panel, Popup, View } from '../kit';
import { Sectors } from '../kit/stocks';

/** The news of the day, one by one, and tips that run along the foot. */
export default (
  <Popup title="股 市 新 闻" width={680}>
    <Box height={500}>
      <View name="box_notice" at={[0, 0, 612, 400]} visible={false}>
        <Image skin="ui/tongyong/card_blue.png" at={[0, 0, 612, 400]} />
        <Image skin="ui/icon/wp_crystal-ball.png" at={[241, 20, 130, 130]} />
        <Label
          name="label_desc"
          fontSize={30}
          align="center"
          wordWrap
          at={[72, 160, 468, 150]}
          sample="预告：一场神秘的新品发布会即将举行。"
        />
        <Label
          name="label_time"
          look="soft"
          align="center"
          at={[40, 330, 532, 44]}
          sample="预计发布时间  下午：3:00"
        />
      </View>
      <View name="box_news" at={[0, 0, 612, 400]}>
        <Image skin="ui/tongyong/card.png" at={[0, 0, 612, 400]} />
        <Image skin="ui/icon/wp_newspaper.png" at={[241, 20, 130, 130]} />
        <Label
          name="label_desc"
          fontSize={30}
          align="center"
          wordWrap
          at={[72, 160, 468, 110]}
          sample="会自己哼歌的耳机惊艳全场，科技股看涨。"
        />
        <Label
          name="label_time"
          look="soft"
          align="center"
          at={[40, 340, 532, 44]}
          sample="影响时间至  下午：3:30"
        />
      </View>
      <Box name="box_block" at={[192, 286, 228, 40]}>
        <Sectors at={[0, 0]} names={['科技', '金融']} />
      </Box>
      <Button name="btn_pre" skin="prev" at={[-24, 164]} />
      <Button name="btn_next" skin="next" at={[564, 164]} />
      <Image skin="ui/tongyong/night.png" at={[0, 424, 612, 60]} />
      <Panel name="panel_tip" direction="horizontal" at={[12, 424, 588, 60]}>
        <Label name="label_tip" look="white" at={[40, 10]} sample="低买高卖，听起来很简单。" />
      </Panel>
    </Box>
  </Popup>
);
