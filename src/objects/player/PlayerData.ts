import { fieldClass } from '../fields/fieldClass';
import { playerCodes } from './playerCodes';
import { playerNumbers } from './playerNumbers';
import { playerTexts } from './playerTexts';

const layout = { fields: { ...playerNumbers, ...playerTexts } } as const;

/** What the owner of the object derives from the stored values instead of handing them out. */
interface Derived {
  GetRahmen(): string;
  GetJieQu(): number;
  GetCompanyScale(): number;
  GetDollarSpeed(): number;
  GetBanknoteBenefit(): number;
  GetNsdQrrwCount(index: number): number;
}

const Base = fieldClass('PLAYERDATA', layout, playerCodes, {} as Derived);

/** Everything that the server keeps about the player's company and that has no object of its own. */
export class PlayerData extends Base {}
