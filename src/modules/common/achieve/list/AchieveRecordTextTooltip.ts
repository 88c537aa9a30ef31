import { TextTooltip } from '@/component';
import { TextUtil } from '@/media/TextUtil';
import type { AchieveMark } from '@/model/meta/achieve/AchieveData';
import { GameResource } from '@/utils/GameResource';

/** Names who has reached an achievement first. */
export class AchieveRecordTextTooltip extends TextTooltip {
  static textOf(marks: readonly AchieveMark[]): string {
    const names = marks.map(({ profileName }) => TextUtil.escape(profileName)).join('、');
    return GameResource.fill('本服首位達成：<#g>{0}<#n>', names);
  }
}
