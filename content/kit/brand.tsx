import { Box, Image, View } from './boxes';
import type { PropertiesOf } from './controls';
import { Label } from './texts';

type CardProps = PropertiesOf<'View'> & { size: readonly [width: number, height: number] };

/** The artist who stands for a brand, in the frame of its quality. Figures stand on the lower edge of their box. */
const Face = ({ size: [width, height], scale }: { size: readonly [number, number]; scale: number }) => (
  <Box at={[18, 18, width, height]}>
    <Image skin="ui/tongyong/glow.png" at={[6, height / 2 - width / 2, width - 12, width - 12]} alpha={0.8} />
    <Box name="box_figure" at={[0, 0, width, height - 30]} scale={scale} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[0, 0, width, height]} />
    <Image skin="ui/tongyong/shade.png" at={[10, height - 52, width - 20, 42]} alpha={0.75} />
    <Label
      name="txt_star"
      look="white"
      fontSize={24}
      align="center"
      at={[10, height - 54, width - 20, 42]}
      sample="洛依依"
    />
  </Box>
);

/** A brand with its artist; below its words is room for what it brings. */
export const BrandCard = ({ size: [width, height], ...props }: CardProps) => {
  const left = 276;
  const room = width - left - 24;
  return (
    <View width={width} height={height} {...props}>
      <Image name="image_bg" skin="ui/shangwubu/tu_pz5.png" at={[0, 0, width, height]} />
      <Face size={[240, height - 44]} scale={0.6} />
      <Image name="image_brand" skin="ui/shangwubu/pp_13.png" at={[left, 22, 132, 132]} />
      <Label
        name="txt_brand"
        look="heading"
        fontSize={32}
        at={[left + 144, 26, room - 144, 56]}
        sample="极昼手机"
      />
      <Label look="soft" text="契合度" at={[left + 144, 86, 78, 48]} />
      <Label name="txt_rating" look="price" at={[left + 226, 86, room - 226, 48]} sample="天作之合" />
      <Label name="txt_title" wordWrap at={[left, 160, room, 72]} sample="天黑也有好信号" />
    </View>
  );
};

/** The same in a line of a list, with room below the words and at the end. */
export const BrandLine = ({ size: [width, height], ...props }: CardProps) => (
  <View width={width} height={height} {...props}>
    <Image name="image_bg" skin="ui/shangwubu/tu_pz5.png" at={[0, 0, width, height]} />
    <Face size={[150, height - 42]} scale={0.36} />
    <Image name="image_brand" skin="ui/shangwubu/pp_13.png" at={[178, 16, 88, 88]} />
    <Label name="txt_brand" look="heading" fontSize={30} at={[276, 14, 220, 48]} sample="极昼手机" />
    <Label name="txt_title" look="soft" at={[276, 60, 392, 40]} sample="天黑也有好信号" />
    <Label name="txt_rating" look="price" align="right" at={[510, 14, 156, 48]} sample="天作之合" />
  </View>
);
