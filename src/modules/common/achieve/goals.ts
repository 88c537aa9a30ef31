// What an achievement asks for, and the way there.

import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import type { Achieve } from '@/model/meta/achieve/Achieve';
import { GameData } from '@/model/meta/GameData';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { GameResource } from '@/utils/GameResource';
import { LAST_MAJOR, QuestsLastMajorCmd } from '../commands';

/** Such goals lie along the story. */
const STORY = 'pvePoint';

/**
 * Adds the notification to the typed names of the framework; undefined means that it carries no
 * data.
 */
declare module '@/core/mvc' {
  interface Notifications {
    /** The player sets out from one of the lists. */
    ACHIEVE_PATH: undefined;
  }
}

/** A tagged text. */
export function goalText(achieve: Achieve): string {
  const { desc, needNum } = achieve.getTemplate();
  return achieve.isSecret() ? '？？？' : GameResource.fill(desc, `<#o>${needNum}<#n>`);
}

/**
 * A reached achievement counts as full whatever its counter says. Otherwise the counter is capped:
 * with 10 needed, 12 gives 10 of 10 and 4 gives 4 of 10.
 */
export function progressOf(achieve: Achieve): { value: number; need: number } {
  const need = achieve.getTemplate().needNum;
  return { value: achieve.reached ? need : Math.min(need, achieve.getNeedNum()), need };
}

/**
 * A story goal has a way as long as there is a major quest. Other goals need a path template that
 * names a feature or, failing that, a parameter to walk to.
 */
export function hasWay(achieve: Achieve): boolean {
  const { needType, needParams } = achieve.getTemplate();
  if (needType === STORY) return !!GameData.questsData.majorQuests;
  const path = GameConfig.getQuestsPathTemplate(pathOf(achieve));
  // A walk needs somewhere to go.
  return !!path && (path.feature > 0 || needParams.length > 0);
}

/**
 * Does nothing for a story goal without a major quest, the same case in which hasWay() is false.
 */
export function goToGoal(achieve: Achieve): void {
  const { needType, needParams } = achieve.getTemplate();
  const { majorQuests } = GameData.questsData;
  const service = Facade.getService(QuestsPathService);
  if (needType !== STORY) service.goTo(pathOf(achieve), needParams[0] ?? null);
  else if (majorQuests?.templateId === LAST_MAJOR) QuestsLastMajorCmd.start();
  else if (majorQuests) {
    // The path under way is stopped before the next one begins.
    service.stopPath();
    service.followQuests(majorQuests.templateId);
  }
}

/**
 * Stands below the functions that use it, which works because they are called only after the
 * module has loaded.
 */
const pathOf = (achieve: Achieve) => GameConfig.getQuestsTypeTemplate(achieve.getTemplate().needType)?.path ?? '';
