import { GlobalObjectData } from './GlobalObjectData';

export class GlobalObj extends GlobalObjectData {}
