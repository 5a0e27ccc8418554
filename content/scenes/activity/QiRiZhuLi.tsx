import { Body, Box, Button, Counter, Image, Label, MoneyBar, Screen, View } from '../../kit';

/** The order in which the tables number the tabs. */
const tabs = ['task', 'xfzl', 'czkz', 'xslb', 'czzk', 'login'];

/** What the first weeks of a company bring: tasks, presents and offers. */
export default (
  <Screen title="七日助力" money={<MoneyBar at={[16, 12]} />} background="ui/qirizhuli/bg_live.jpg">
    <Body>
      <Image skin="ui/tongyong/glass.png" at={[0, 172, 720, 124]} />
      <Box name="box_btns" at={[0, 176, 720, 116]} mouseThrough>
        <Image name="image_sel" skin="ui/qirizhuli/tu_xz.png" at={[-14, 0]} mouseEnabled={false} />
        {tabs.map((name, i) => (
          <Button
            name={`btn_${name}`}
            skin={`ui/qirizhuli/btn_${name}.png`}
            at={[47 + 108 * i, 6, 100, 104]}
          />
        ))}
      </Box>
      <Box name="box_tab" at={[0, 300, 720, 980]} top={300} bottom={0} mouseThrough>
        <View
          name="view_login"
          view="activity.QiRiZhuLi_LBUI"
          at={[0, 0]}
          top={0}
          bottom={0}
          visible={false}
        />
        <View name="view_task" view="activity.QiRiZhuLi_RWUI" at={[0, 0]} top={0} bottom={0} />
        <View
          name="view_czkz"
          view="activity.QiRiZhuLi_CZKZUI"
          at={[0, 0]}
          top={0}
          bottom={0}
          visible={false}
        />
        <View
          name="view_czzk"
          view="activity.QiRiZhuLi_CZZKUI"
          at={[0, 0]}
          top={0}
          bottom={0}
          visible={false}
        />
      </Box>
      <Box name="box_banner" at={[14, 304, 692, 170]} mouseThrough>
        <Image name="image_banner" skin="ui/qirizhuli/tu_rw.jpg" at={[0, 0, 692, 170]} />
        <Label
          night={[14, 122, 300, 40]}
          name="txt_time"
          fontSize={24}
          align="center"
          at={[22, 122, 284, 38]}
          sample="剩余时间：5天03时"
        />
        <Button name="btn_go" label="去抽奖" skin="small" width={170} at={[508, 84]} />
      </Box>
      <Box name="box_jf" at={[500, 310, 200, 72]} mouseEnabled>
        <Counter icon="ui/icon/item_31.png" label="label_jf" add at={[0, 10]} sample="120" />
      </Box>
    </Body>
  </Screen>
);
