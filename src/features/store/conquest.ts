import { GuideId } from '../../ui/registry/GuideId';
import { isGuided, isWanted } from '../../ui/root/gates';

/** The type of the main quest that wants the stores to win a city. */
export const CITIES = 79;

/** Whether the hand leads the player to his next city: first that of the guide, then that of the quest itself. */
export const isConquering = (): boolean => isGuided(GuideId.QUEST_MEN_DIAN2) || isWanted(CITIES);
