/*
 * Confirms the amount paid and lists the four departments with their new ability, name on the left
 * and percentage on the right. The last row ends at 92 + 312 + 94 = 498, just inside the stack's
 * 510.
 */
import { Box, Image, Label, Popup, RichText, Stack } from '../kit';

/**
 * Follows the order of the department names below; the bracket holds the gain over 100%, and is
 * absent without one.
 */
const samples = ['110%(+10%)', '100%', '125%(+25%)', '110%(+10%)'];

/** Salaries have been paid: what they do to the staff. */
export default (
  <Popup title="薪 资 发 放" close="beside">
    <Stack height={510}>
      <Label look="heading" text="成功支付" at={[120, 8, 140, 64]} />
      <Image skin="ui/icon/item_19.png" at={[272, 10, 58, 58]} />
      <Label name="txt_amount" look="price" fontSize={36} at={[340, 8, 190, 64]} sample="6.4万" />
      {['录音室', '公关部', '市场部', '商务部'].map((name, i) => (
        <Box name={`box_bm${i}`} at={[0, 92 + 104 * i, 552, 94]}>
          <Image skin="ui/tongyong/card.png" at={[0, 0, 552, 94]} />
          <Label name={`txt_name${i}`} at={[28, 0, 240, 88]} sample={`${name}员工能力：`} />
          <RichText
            night
            name={`txt_state${i}`}
            fontSize={28}
            align="center"
            at={[292, 15, 236, 60]}
            sample={samples[i]}
          />
        </Box>
      ))}
    </Stack>
  </Popup>
);
