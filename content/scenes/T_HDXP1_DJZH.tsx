import { Button, ItemCell, Label, Popup } from '../kit';

/** What pieces of photos have become that were found twice. */
export default (
  <Popup title="碎片转化" close="none">
    <ItemCell name="view_item" size={140} self="center" />
    <Label name="lab_name" look="heading" align="center" sample="音乐币" />
    <Label name="lab_desc" align="center" wordWrap sample="获得12张重复碎片，转化为音乐币" />
    <Button name="btn_sure" label="确 定" self="center" />
  </Popup>
);
