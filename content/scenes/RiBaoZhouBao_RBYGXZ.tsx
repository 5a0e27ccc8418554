import { Button, Icon, Popup, RichText, Stack } from '../kit';

/** There are too few banknotes for a salary. */
export default (
  <Popup title="钞 票 不 足">
    <Stack height={330}>
      <Icon picture="money-with-wings" size={120} at={[216, 0]} />
      <RichText
        name="txt_desc"
        fontSize={28}
        align="center"
        at={[20, 126, 512, 100]}
        sample="当前拥有钞票不足，无法支付员工薪资。缺少3.2万，是否前往获取？"
      />
      <Button name="btn_go" label="前 往" at={[166, 240]} />
    </Stack>
  </Popup>
);
