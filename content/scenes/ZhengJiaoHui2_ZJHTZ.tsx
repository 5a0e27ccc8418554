import { Button, Icon, Popup, RichText } from '../kit';

/** The company has fallen to a lower board. */
export default (
  <Popup title="证交会通知" height={510}>
    <Icon picture="chart-decreasing" size={130} self="center" />
    <RichText
      name="label_desc"
      fontSize={28}
      align="center"
      height={110}
      sample="由于经营不当，您的公司市值猛降，导致您从成长板掉到了创业板"
    />
    <Button name="btn_sure" label="重整旗鼓" self="center" />
  </Popup>
);
