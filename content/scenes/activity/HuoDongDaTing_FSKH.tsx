/*
 * Lays out a popup that shows how far the next draw is, above a list of the ways to get there. The
 * bar and the percentage over it are separate children, 0.4 and 40% here, so an update has to set
 * both.
 */
import { Box, Card, Inset, Label, List, Popup, ProgressBar } from '../../kit';

/**
 * Sample cells for list_way, one object for each; with a single column they stand one above the
 * other.
 */
const ways = [
  { txt_name: '录制', lab_content: '录制唱片并进行销售' },
  { txt_name: '门店经营', lab_content: '门店经营玩法达成销量目标' },
];

/** What brings the next turn of the wheel nearer. */
export default (
  <Popup title="进度增加方式" width={660}>
    <Card height={158} flow="stack">
      <Label text="抽奖次数" look="heading" at={[24, 16, 200, 42]} />
      <Label name="txt_lv0" look="good" align="right" at={[300, 16, 268, 42]} sample="剩余次数：3" />
      <ProgressBar name="progress_exp" tone="pink" value={0.4} at={[24, 64, 544, 34]} />
      <Label
        name="label_exp"
        look="number"
        fontSize={26}
        align="center"
        at={[24, 62, 544, 38]}
        sample="40%"
      />
      <Label
        text="当进度条达到100%以后，可获得1次抽奖机会"
        look="soft"
        fontSize={24}
        align="center"
        at={[24, 106, 544, 38]}
      />
    </Card>
    <Inset height={270}>
      <Box height={242} flow="stack">
        <List
          name="list_way"
          cell="component.HQTJ_TUI"
          columns={1}
          gap={10}
          at={[2, 0, 560, 242]}
          sample={ways}
        />
      </Box>
    </Inset>
  </Popup>
);
