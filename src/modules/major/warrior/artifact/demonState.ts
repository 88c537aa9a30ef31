import { GameConfig } from '@/conf/GameConfig';
import type { DemonBoss } from '@/model/meta/pve/DemonBoss';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';

/** Whether a demon can be challenged, or what the player waits for. */
export function demonState(boss: DemonBoss): string {
  if (!boss.isReached()) {
    const scene = GameConfig.getPveSceneTemplate(boss.getTemplate().sceneLimit)?.name ?? '';
    return GameResource.fill('通過{0}後開啟', scene);
  }
  if (boss.isAlive()) return '<#g>可挑戰<#n>';
  const left = boss.getShownRefreshTime() - DateUtil.now();
  if (left < 0) return '';
  return GameResource.fill('<#g>{0}後刷新<#n>', DateUtil.formatTime(left, '{{D}天}{hh}:{mm}:{ss}'));
}
