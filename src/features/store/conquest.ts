import { GuideId } from '../../ui/registry/GuideId';
import { QuestType } from '../../ui/registry/QuestType';
import { isGuided, isWanted } from '../../ui/root/gates';

/** Whether the hand leads the player to his next city: first that of the guide, then that of the quest itself. */
export const isConquering = (): boolean => isGuided(GuideId.QUEST_MEN_DIAN2) || isWanted(QuestType.CITIES);
