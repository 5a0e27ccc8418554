import type { Button } from './Button';
import { ItemGroup } from './ItemGroup';
import { Radio } from './Radio';

/** Marks with a text of which one is set. */
export class RadioGroup extends ItemGroup {
  protected createItem(): Button {
    return new Radio();
  }
}
