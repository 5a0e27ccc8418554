/*
 * The cell names a view that must stay without a scene.
 */
import { List, Page } from '../../kit';

export default (
  <Page>
    <List name="list" cell="component.NobodyUI" />
  </Page>
);
