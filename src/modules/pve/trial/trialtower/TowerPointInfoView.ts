import { ConstantTemplate } from '@/conf/ConstantTemplate';
import type { TowerPointTemplate } from '@/conf/trial/trial';
import type { Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { UNLOCK_LEVEL } from '@/model/meta/trial/TrialData';
import type { GuideClient } from '@/view/GuideClient';
import { PointInfoView } from './PointInfoView';

export const ATTACK_GUIDE = 12206;

/** A floor of the trial tower. Only the next one can be fought. */
export class TowerPointInfoView extends PointInfoView implements GuideClient {
  constructor(readonly template: TowerPointTemplate) {
    super();
  }

  protected draw(): void {
    const { template, checkBox } = this;
    const { trialData } = GameData;
    const next = trialData.getTrialTower(template.tower)?.getNextPointTemplate();
    this.bossIcon.visible = template.boss;
    this.ground = `tower_guard_${template.getTowerLevel()}.png`;
    this.drawPoint(template.floor, template.getKeywordStr(), template.award, template.getPvePointTemplate());
    this.setAttackable(next?.id === template.id, template.getTowerLevel() > ConstantTemplate.getIntValue(UNLOCK_LEVEL));
    checkBox.selected = trialData.autoStartNext;
  }

  getGuideList(): number[] {
    return [ATTACK_GUIDE];
  }

  getGuideRect(): Rect | null {
    return null;
  }

  getGuideTarget(id: number): Sprite | null {
    return id === ATTACK_GUIDE && this.visible && this.footBox.visible ? this.attackBtn : null;
  }
}
