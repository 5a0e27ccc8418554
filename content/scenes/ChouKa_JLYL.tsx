import { Button, Inset, Panel, Window } from '../kit';

/** Everybody whom a draw can bring. */
export default (
  <Window title="奖励预览">
    <Inset grow>
      <Panel name="panel_list" direction="vertical" grow />
    </Inset>
    <Button name="img_tishi" skin="help" at={[20, 20]} />
  </Window>
);
