import { Box, Button, Image, ItemCell, Label, List, ProgressBar, shaking, View, Window } from '../kit';
import { Empty } from '../kit/empty';

/** What the members do for the guild today, and the chests that open for it. */
export default (
  <Window title="活跃宝箱" height={1080}>
    <Box height={940}>
      <Image skin="ui/tongyong/reward.png" at={[-14, 0, 648, 250]} />
      <View name="view_box" at={[20, 20, 200, 200]} mouseEnabled animations={{ wei: shaking('image_box') }}>
        <Image skin="ui/tongyong/glow.png" at={[-20, -20, 240, 240]} />
        <Image name="image_box" skin="ui/baoxiang/tu_bx3.png" middle at={[0, 0, 200, 200]} />
      </View>
      <Label look="white" fontSize={30} text="商会今日活跃度" at={[248, 30, 250, 50]} />
      <Label
        name="label_point"
        look="white"
        color="#ffe27a"
        fontSize={40}
        at={[500, 26, 120, 56]}
        sample="70"
      />
      <ProgressBar name="pro_point" tone="green" value={0.7} at={[246, 100, 360, 40]} />
      <Label look="white" fontSize={26} text="打开宝箱需要" at={[248, 156, 160, 48]} />
      <Label name="label_target" look="white" color="#ffe27a" at={[412, 156, 180, 48]} sample="100" />
      <Image skin="ui/tongyong/inset.png" at={[-10, 264, 640, 670]} />
      <Empty title="今天没有任务" at={[0, 420, 620, 280]} />
      <List
        name="list"
        cell="component.JiTuanT_HYBXUI"
        columns={1}
        gap={8}
        at={[0, 276, 620, 646]}
        sample={['销售战', '商会投资', '企业之森', '商业谈判', '商会宴席'].map((label_name, i) => ({
          label_name,
          btn_get: { visible: i === 0 },
          btn_go: { visible: i > 0 && i < 4 },
          image_got: { visible: i === 4 },
        }))}
      />
      <Button name="box_click" skin="ui/tongyong/clear.png" at={[-50, -140, 720, 1280]} visible={false} />
      <Box name="box_preview" at={[190, 120, 262, 104]} visible={false}>
        <Image name="image_bg" skin="ui/tongyong/bubble.png" at={[0, 0, 240, 104]} />
        {[0, 1, 2].map((i) => (
          <ItemCell name={`view_item${i}`} size={68} at={[12 + 74 * i, 16]} />
        ))}
      </Box>
    </Box>
  </Window>
);
