import { Button } from './Button';
import { ItemGroup } from './ItemGroup';

/** A row of buttons that choose what is shown. */
export class Tab extends ItemGroup {
  protected createItem(): Button {
    return new Button();
  }
}
