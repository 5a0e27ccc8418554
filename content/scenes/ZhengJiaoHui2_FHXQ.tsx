import { Inset, List, Window } from '../kit';

/** The rewards of all boards. */
export default (
  <Window title="分 红 详 情">
    <Inset grow>
      <List
        name="list"
        cell="component.ZhengJiaoHui2T_FHXQ1UI"
        columns={1}
        gap={8}
        hideScrollBar
        sample={7}
      />
    </Inset>
  </Window>
);
