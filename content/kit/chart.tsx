import { Box, Image } from './boxes';
import { Button } from './buttons';
import { Label } from './texts';

/** A song of the album in a row of this height: how it sells, or the way to record it. */
export const ChartSong = ({ height, name }: { height: number; name: string }) => {
  const middle = height / 2;
  return (
    <Box name="box_unlock" at={[0, 0, 592, height]} mouseThrough>
      <Image skin="ui/luzhi/disc.png" at={[18, middle - 42, 84, 84]} />
      <Label name="txt_name" look="white" fontSize={30} at={[120, middle - 32, 250, 60]} sample={name} />
      <Button
        name="btn_luzhi"
        label="录 制"
        skin="small"
        width={160}
        at={[410, middle - 36]}
        sample={{ visible: false }}
      />
      <Box name="box_sale" at={[378, middle - 26, 196, 52]}>
        <Label night={[0, 2, 196, 48]} text="销量" fontSize={24} color="#ffe27a" at={[16, 2, 60, 46]} />
        <Label name="txt_num" look="white" align="center" at={[72, 2, 116, 46]} sample="128.5万" />
      </Box>
    </Box>
  );
};

/** What has to be sung before. The game moves it to the middle. */
export const WaitingSong = ({ height }: { height: number }) => (
  <Box name="box_prv" at={[120, height / 2 - 26, 350, 52]}>
    <Image skin="ui/tongyong/tu_suo.png" at={[0, 2, 44, 46]} />
    <Label name="txt_prv" look="white" at={[56, 6]} sample="翻唱 早安便利店 后解锁" />
  </Box>
);
