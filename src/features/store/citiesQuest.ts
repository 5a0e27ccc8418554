import { GuideId } from '../../ui/registry/GuideId';
import { isGuided, isWanted } from '../../ui/root/gates';

/** The type of the main quest that leads to another city. */
export const CITIES = 79;

/** Whether the hand shows the way there. */
export const isLed = (): boolean => isGuided(GuideId.QUEST_MEN_DIAN2) || isWanted(CITIES);
