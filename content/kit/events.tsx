import { Box, Image, View } from './boxes';
import { List } from './lists';
import { Label } from './texts';

/** On a banner: how long its event goes on, or in the dark how long until it begins. */
export const EventState = ({ width, height }: { width: number; height: number }) => (
  <>
    <Label
      night={[14, height - 58, 250, 46]}
      name="lab_jiesuo"
      fontSize={26}
      align="center"
      at={[20, height - 58, 238, 46]}
      sample="6天05时后结束"
    />
    <Box name="box_mask" at={[0, 0, width, height]} visible={false} mouseEnabled={false}>
      <Label
        night={[0, 0, width, height]}
        name="label_time"
        fontSize={38}
        align="center"
        at={[20, height / 2 - 34, width - 40, 68]}
        sample="倒计时：1天02时"
      />
    </Box>
  </>
);

/** A tab of the DJ night that sells something. */
export const DjShelf = ({ banner, cell, columns }: { banner: string; cell: string; columns: number }) => (
  <View width={720} height={1280}>
    <Image name="image_banner" skin={banner} at={[14, 227]} />
    <Label
      name="txt_time"
      look="white"
      fontSize={24}
      align="center"
      at={[30, 397, 390, 40]}
      sample="活动剩余时间：6天05时"
    />
    <Box name="box_list" at={[14, 447, 692, 696]}>
      <List
        name="list"
        cell={cell}
        columns={columns}
        gap={10}
        at={[0, 0, 692, 696]}
        top={0}
        bottom={0}
        hideScrollBar
        sample={9}
      />
    </Box>
  </View>
);
