import { Label, RecordIcon, View } from '../../kit';

/** A new record with its studio score. */
export default (
  <View width={156} height={240}>
    <RecordIcon name="view_cp" size={156} at={[0, 0]} />
    <Label
      night={[0, 162, 156, 76]}
      name="label_name"
      fontSize={24}
      align="center"
      overflow="shrink"
      at={[6, 164, 144, 36]}
      sample="霓虹心跳"
    />
    <Label
      name="label_score"
      look="white"
      color="#ffe27a"
      fontSize={22}
      align="center"
      at={[0, 198, 156, 34]}
      sample="评分:3250"
    />
  </View>
);
