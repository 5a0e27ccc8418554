import { Box, Button, Digits, Icon, Image, Inset, ItemCell, Label, Popup, ProgressBar, Stack } from '../kit';

/** How much the company is to sell today. */
export default (
  <Popup title="今日销量目标" width={640} gap={14}>
    <Stack height={196}>
      <Icon picture="chart-increasing" size={112} at={[40, 0]} />
      <Label look="soft" text="历史最高" align="center" at={[0, 114, 190, 36]} />
      <Label name="lab_sale_top" look="price" align="center" at={[0, 150, 190, 40]} sample="86.4万" />
      <Label night={[204, 46, 356, 92]} look="soft" text="目标销量" align="center" at={[204, 2, 356, 40]} />
      <Digits
        name="font_num"
        skin="ui/hud/font_shuzi.png"
        sheet="0123456789.万亿兆"
        spaceX={-16}
        align="center"
        scale={2}
        at={[204, 62, 356, 60]}
        sample="12.5万"
      />
      <Label name="lab_rw" look="price" align="center" at={[204, 148, 356, 40]} sample="今日已完成:1/3" />
      <Image name="img_finish" skin="ui/renwu/tu_wancheng.png" at={[202, 38, 360, 110]} visible={false} />
      <Image name="img_wc" skin="ui/renwu/tu_ywc.png" at={[430, 130]} visible={false} />
    </Stack>
    <Stack height={60}>
      <Box name="box_jd" at={[0, 0, 572, 56]}>
        <ProgressBar name="progressBar_jd" sample={0.6} at={[0, 8, 572, 40]} />
        <Label name="lab_jd" look="white" align="center" at={[0, 7, 572, 40]} sample="已完成60%" />
      </Box>
    </Stack>
    <Stack height={52}>
      <Box name="box_sale_0" at={[0, 0, 572, 52]}>
        <Label look="soft" text="最高" align="right" at={[62, 4, 96, 44]} />
        <Label name="lab_sale_0" look="price" align="right" at={[162, 4, 104, 44]} sample="86.4万" />
        <Label look="soft" text="，下一目标" at={[266, 4, 130, 44]} />
        <Label name="lab_sale_next_0" look="price" at={[396, 4, 140, 44]} sample="20万" />
      </Box>
      <Box name="box_sale_1" at={[0, 0, 572, 52]} visible={false}>
        <Label look="soft" text="今天的最后一个目标，冲刺吧！" align="center" at={[0, 4, 572, 44]} />
      </Box>
    </Stack>
    <Inset padding={12}>
      <Label look="soft" text="目标奖励" align="center" />
      <Stack height={116}>
        <Box name="box_jl" at={[130, 14, 300, 96]}>
          {[0, 1, 2].map((i) => (
            <ItemCell name={`view_item${i}`} size={96} at={[106 * i, 0]} />
          ))}
        </Box>
      </Stack>
    </Inset>
    <Stack height={84}>
      <Button name="btn_get" label="前往" width={240} at={[166, 0]} />
    </Stack>
  </Popup>
);
