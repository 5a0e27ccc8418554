import { Inset, Label, List, Window } from '../kit';

/** Every bonus that the music boxes can have. */
export default (
  <Window title="音盒加成" height={892}>
    <Inset grow>
      <List
        name="list"
        cell="component.HuanQiuXHST_MSYLUI"
        columns={1}
        gap={8}
        width={592}
        height={690}
        hideScrollBar
        sample={5}
      />
    </Inset>
    <Label look="soft" text="更换加成时，会随机得到其它加成" align="center" />
  </Window>
);
