import { TextTooltip } from '@/component';
import type { AchieveMark } from '@/model/meta/achieve/AchieveData';
import { GameResource } from '@/utils/GameResource';
import { TextUtil } from '@/utils/TextUtil';

/** Names who has reached an achievement first. */
export class AchieveRecordTextTooltip extends TextTooltip {
  static textOf(marks: readonly AchieveMark[]): string {
    const names = marks.map(({ profileName }) => TextUtil.escape(profileName)).join('、');
    return GameResource.fill('本服首位達成：<#g>{0}<#n>', names);
  }
}
