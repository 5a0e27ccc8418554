import { Image, Label, View } from '../../kit';

/** Stands above a group of tasks. */
export default (
  <View width={656} height={52}>
    <Image skin="ui/tongyong/line.png" at={[20, 26, 632, 6]} />
    <Image skin="ui/tongyong/card_pink.png" at={[226, 2, 220, 48]} />
    <Label name="lab_title" fontSize={26} align="center" at={[226, 2, 220, 44]} sample="录制任务" />
  </View>
);
