/*
 * Switches on `outlivesLines` for the shared object; everything else is inherited.
 */
import { GlobalObjectData } from './GlobalObjectData';

export class GlobalObj extends GlobalObjectData {
  override outlivesLines = true;
}
