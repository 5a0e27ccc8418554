/*
 * Lays out a popup with two cards of the same build, one for hourly income and one for total
 * ability, then a hint and a confirm button. In both cards the middle box grows to take the width
 * that the icon leaves.
 */
import { Box, Button, Card, Icon, Label, PolicyBadge, Popup, Row } from '../kit';

/**
 * The policy badge stands in the income card after the growing box, which pushes it to the right
 * end of the row.
 */
export default (
  <Popup title="企 业 效 益">
    <Card padding={[20, 26, 24, 26]}>
      <Row gap={22}>
        <Icon picture="money-with-wings" size={84} />
        <Box grow height={84} flow="column" justify="center">
          <Label look="soft" text="每小时收入" />
          <Label name="txt_sy" look="price" fontSize={38} height={48} sample="12.5万/小时" />
        </Box>
        <PolicyBadge name="view_zc" />
      </Row>
    </Card>
    <Card padding={[20, 26, 24, 26]}>
      <Row gap={22}>
        <Icon picture="high-voltage" size={84} />
        <Box grow height={84} flow="column" justify="center">
          <Label look="soft" text="企业总能力" />
          <Label name="lab_ability" look="price" fontSize={38} height={48} sample="14.4万" />
        </Box>
      </Row>
    </Card>
    <Label look="soft" align="center" text="升级部门、招聘员工，都能让企业赚得更多" />
    <Row justify="center">
      <Button name="btn_sure" label="确 定" />
    </Row>
  </Popup>
);
