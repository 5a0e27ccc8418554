import { Image } from './boxes';
import { Label } from './texts';

interface CardOptions {
  /** The picture; the grade stands in its upper left corner. */
  picture: readonly [x: number, y: number, width: number, height: number];
  name: readonly [x: number, y: number, width: number, height: number];
  fontSize?: number;
}

/** A car as the game fills it in: picture, grade and name. */
export const CarCard = ({ picture: [x, y, width, height], name, fontSize = 28 }: CardOptions) => {
  const ground = [name[0] - 6, name[1], name[2], name[3]] as const;
  const words = [name[0] + 8, name[1], name[2] - 28, name[3]] as const;
  return [
    <Image name="image_car" skin="ui/chezi/car_1.png" at={[x, y, width, height]} />,
    <Image name="image_grade" skin="ui/qiangchewei_ty/tu_zjpz3.png" at={[x, y, 70, 44]} />,
    <Image skin="ui/tongyong/glass.png" at={ground} />,
    <Label name="label_name" look="white" fontSize={fontSize} at={words} sample="小红车" />,
    <Label name="label_name2" look="white" fontSize={fontSize} at={words} visible={false} />,
  ];
};
