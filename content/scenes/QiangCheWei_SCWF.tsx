import { Badge, Body, Box, Button, Image, Label, MoneyBar, ProgressBar, Screen } from '../kit';
import { Division } from '../kit/racing';

/** The races: how far the team has come, and what it can do today. */
export default (
  <Screen
    title="赛 车 联 赛"
    money={<MoneyBar at={[16, 12]} />}
    background="ui/qiangchewei_scyx/bg_saiche.jpg"
  >
    <Body>
      <Box width={720} height={700} left={0} centerY={-70} mouseThrough>
        <Image skin="ui/tongyong/glow.png" at={[110, -40, 500, 460]} alpha={0.8} />
        <Division size={270} at={[225, 20]} />
        <Image skin="ui/tongyong/card.png" at={[60, 330, 600, 210]} />
        <Label
          name="label_grade"
          look="heading"
          align="center"
          at={[80, 346, 560, 56]}
          sample="当前段位：街头车队"
        />
        <ProgressBar name="pro" at={[110, 412, 500, 44]} value={0.6} />
        <Label name="label_points" look="white" align="center" at={[110, 410, 500, 42]} sample="180/300" />
        <Label
          name="label_times"
          look="soft"
          fontSize={26}
          align="center"
          at={[80, 472, 560, 46]}
          sample="今日可参与次数：5/5"
        />
        <Button name="btn_preview" label="段位预览" skin="small_blue" width={180} at={[70, 570]} />
        <Button name="btn_up" label="提升段位" skin="small_green" width={180} at={[270, 570]} />
        <Button name="btn_rank" label="排 行" skin="small" width={180} at={[470, 570]} />
        <Badge name="image_red_up" at={[424, 562]} visible={false} />
      </Box>
      <Box width={720} height={230} left={0} bottom={0} mouseThrough>
        <Button name="btn_gift" skin="ui/baoxiang/tu_bx4.png" stateNum={1} at={[40, 40, 120, 120]} />
        <Badge name="image_red_gift" at={[136, 36]} visible={false} />
        <Label
          night={[20, 166, 160, 44]}
          name="label_gift"
          fontSize={24}
          align="center"
          at={[24, 166, 152, 42]}
          sample="进度:1/3"
        />
        <Button name="btn_start" label="开始比赛" width={320} at={[210, 80]} />
        <Button name="btn_rule" skin="help" at={[606, 84]} />
      </Box>
    </Body>
  </Screen>
);
