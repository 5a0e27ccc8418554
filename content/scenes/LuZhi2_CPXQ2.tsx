import { Button, RecordDetails } from '../kit';

/** A record that any artist may sing. */
export default (
  <RecordDetails
    cover={{ size: 330, x: 40, y: 150 }}
    seatsY={790}
    renameBox="box_change_name"
    buttons={[
      <Button
        name="btn_lz"
        skin="ui/luzhi1/btn_kaishi.png"
        stateNum={3}
        label="录 制"
        labelSize={46}
        at={[210, 28, 300, 116]}
        middle
      />,
      <Button name="btn_info" skin="help" at={[620, 50]} />,
    ]}
  />
);
