/*
 * Shows a table of levels, reward percentages and states under a short explanation. Rows are
 * generated from one list of percentages, and their three labels reuse the x positions and widths
 * of the header cells, so a column has to be moved in both places. Each row holds both a text and
 * a tick for its state, of which one is visible at a time.
 */
import { Box, Image, Label, Popup } from '../kit';

/**
 * A zero still builds its row but leaves it hidden, so box_line5 exists to be filled. Index 0
 * samples as level 2-10 with 105%, index 4 as 10-10 with 150%. The sixth row ends at 582, inside
 * the 590 high box.
 */
const steps = [105, 110, 120, 135, 150, 0];

/** How far the player has come, and by how much that raises his rewards. */
export default (
  <Popup
    title={<Image name="image_title" skin="ui/shouyishuoming/bt_sysm.png" width={300} height={70} />}
    height={720}
  >
    <Box height={590}>
      <Label
        name="txt_desc"
        align="center"
        wordWrap
        leading={6}
        at={[10, 0, 532, 84]}
        sample="通过星光大道指定关卡后，可获得艺人通告奖励增益！"
      />
      <Box at={[0, 94, 552, 46]}>
        <Label look="soft" text="关卡" align="center" at={[8, 0, 250, 46]} />
        <Label look="soft" text="奖励" align="center" at={[262, 0, 120, 46]} />
        <Label look="soft" text="状态" align="center" at={[390, 0, 150, 46]} />
      </Box>
      {steps.map((percent, i) => (
        <Box name={`box_line${i}`} at={[0, 144 + 74 * i, 552, 68]} visible={percent > 0}>
          <Image skin="ui/tongyong/inset.png" at={[0, 0, 552, 68]} />
          <Label
            name={`label_level${i}`}
            fontSize={28}
            align="center"
            at={[8, 0, 250, 66]}
            sample={`${2 * i + 2}-10`}
          />
          <Label
            name={`label_add${i}`}
            look="good"
            fontSize={30}
            align="center"
            at={[262, 0, 120, 66]}
            sample={`${percent}%`}
          />
          <Label
            name={`label_state${i}`}
            look="soft"
            text="未达成"
            align="center"
            at={[390, 0, 150, 66]}
            visible={i > 1}
          />
          <Image
            name={`image_state${i}`}
            skin="ui/tongyong/tu_gou.png"
            at={[438, 8, 52, 52]}
            visible={i < 2}
          />
        </Box>
      ))}
    </Box>
  </Popup>
);
