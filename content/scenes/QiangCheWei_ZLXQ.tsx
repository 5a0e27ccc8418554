import { Inset, Panel, Window } from '../kit';

/** What each hall of the showroom earns. */
export default (
  <Window title="展 厅 详 情">
    <Inset grow padding={6}>
      <Panel name="panel_list" at={[6, 6, 608, 930]} />
    </Inset>
  </Window>
);
