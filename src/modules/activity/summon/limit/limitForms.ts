import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';

/** Who can be wished for in this run of the limited pool. */
export const limitForms = (): WarriorFormState[] =>
  GameData.globalInfo.circleLimitLotteryIds.flatMap(
    (cardId) => GameData.warriorData.formMap[GameConfig.getItemTemplate(cardId)?.target ?? 0] ?? [],
  );
