import { Box, Image, Label, View } from '../../kit';

const WIDTH = 300;
const HEIGHT = 200;

/** Pieces in rows that cover the photo until they are found. */
const covers = (count: number, columns: number) => {
  const [width, height] = [WIDTH / columns, HEIGHT / (count / columns)];
  return (
    <Box name={`box_mask${count}`} at={[20, 18, WIDTH, HEIGHT]} visible={count === 6}>
      {Array.from({ length: count }, (_, i) => (
        <Image
          name={`image_mask_${count}_${i}`}
          skin="ui/xiangpian/tu_suipian.png"
          at={[width * (i % columns), height * Math.floor(i / columns), width, height]}
          sample={{ visible: i % 4 === 0 }}
        />
      ))}
    </Box>
  );
};

/** A photo that comes in pieces. */
export default (
  <View width={340} height={290}>
    <Image name="img_quality" skin="ui/tongyong/pzk_4.png" at={[0, 0, 340, 290]} sizeGrid="24,24,24,24" />
    <Image name="img_pic" skin="ui/xiangpian/tu_xp1.jpg" at={[20, 18, WIDTH, HEIGHT]} />
    {covers(3, 3)}
    {covers(4, 2)}
    {covers(6, 3)}
    {covers(8, 4)}
    <Box name="box_eff" at={[20, 18, WIDTH, HEIGHT]} />
    <Box name="box_lock" at={[20, 18, WIDTH, HEIGHT]} visible={false}>
      <Image skin="ui/tongyong/tu_suo.png" at={[122, 72]} />
    </Box>
    <Box name="box_info" at={[20, 226, 300, 50]}>
      <Image name="img_badge" skin="ui/xiangpian/tu_cc4.png" at={[0, 3, 64, 40]} />
    </Box>
    <Label name="lab_name" fontSize={24} align="center" at={[70, 228, 200, 44]} sample="外滩的日出" />
    <Image name="img_new" skin="ui/laobanshi/tu_xin.png" at={[4, 4]} visible={false} />
  </View>
);
