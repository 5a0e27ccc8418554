import { Card, Image, Label, Popup, Row } from '../kit';

/** What several artists of one kind bring together. */
export default (
  <Popup close="beside">
    <Row justify="center" gap={16}>
      <Image name="image_type" skin="ui/luzhi1/tu_lx1.png" width={64} height={64} />
      <Label name="label_name" look="heading" width={260} sample="人气型艺人" />
      <Label name="label_count" look="price" fontSize={36} width={80} sample="X3" />
    </Row>
    <Card gap={8} padding={[20, 20, 24, 20]} height={300}>
      {[0, 1, 2, 3].map((i) => (
        <Label
          name={`txt_spell_detail_desc_${i}`}
          fontSize={24}
          height={58}
          wordWrap
          sample={`上阵${i + 2}人：上阵全体艺人属性+${3 * i + 3}%`}
        />
      ))}
    </Card>
  </Popup>
);
