import {
  Box,
  CloseArea,
  CloseHint,
  Image,
  Label,
  Page,
  PolicyBadge,
  ProgressBar,
  Ribbon,
  View,
} from '../kit';

/** An artist whose fans grow. */
const Goer = ({ i }: { i: number }) => (
  <View name={`view_star_${i}`} at={[90, 330 + 150 * i, 540, 140]}>
    <Image skin="ui/tongyong/inset.png" at={[0, 0, 540, 140]} />
    <View name="view_star" at={[16, 15, 110, 110]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 110, 110]} />
      <Image name="img_head" skin={`ui/icon/star_${15 + i}.png`} at={[6, 6, 98, 98]} />
      <Image name="image_mask" skin="ui/tongyong/veil.png" at={[2, 2, 106, 106]} visible={false} />
    </View>
    <Label name="lab_name" look="heading" fontSize={30} at={[146, 8, 170, 48]} sample="洛依依" />
    <Label
      name="lab_fans_add"
      look="good"
      fontSize={32}
      align="right"
      at={[316, 8, 140, 48]}
      sample="+1.2万"
    />
    <ProgressBar name="pro_fans_preview" tone="amber" at={[146, 62, 376, 36]} sample={0.7} />
    <ProgressBar name="pro_fans" skin="ui/yirendongtai/tu_jdt.png" at={[146, 62, 376, 36]} sample={0.5} />
    <Label
      name="lab_fans"
      look="white"
      fontSize={24}
      align="center"
      at={[146, 62, 376, 34]}
      sample="12.8万"
    />
    <PolicyBadge name="view_zc" scale={0.8} at={[464, 4]} />
  </View>
);

/** What a trip has brought. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[30, 120, 660, 660]} alpha={0.7} />
    <Image name="img_panel" skin="ui/tongyong/window.png" at={[60, 240, 600, 680]} />
    <Ribbon title="活 动 圆 满" width={460} at={[130, 204]} />
    {[0, 1, 2].map((i) => (
      <Goer i={i} />
    ))}
    <Box name="box_staff" at={[90, 784, 540, 110]}>
      {[0, 1].map((i) => (
        <Box name={`box_${i}`} at={[20 + 260 * i, 0, 240, 100]}>
          <Image skin="ui/tongyong/card.png" at={[0, 0, 240, 100]} />
          <Image
            name={`img_${i}`}
            skin={i ? 'ui/icon/item_32.png' : 'ui/icon/wp_page-with-curl.png'}
            at={[22, 14, 72, 72]}
          />
          <Label
            name={`lab_${i}`}
            look="price"
            fontSize={34}
            at={[106, 10, 126, 78]}
            sample={i ? 'x2' : 'x9'}
          />
        </Box>
      ))}
    </Box>
    <CloseHint />
  </Page>
);
