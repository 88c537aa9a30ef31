import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { SoundUtil } from '@/media/SoundUtil';
import type { HuntArrow } from '@/model/meta/career/Hunt';
import { GameData } from '@/model/meta/GameData';
import { SPEED_UNIT } from './HunterGamePreyView';
import { ahead } from './huntMotion';

const [WIDTH, LENGTH] = [44, 178];

/** An arrow in flight. Its tail is its own point, and its rotation its heading. */
export class HunterGameArrowView extends Sprite {
  /** In px a ms. */
  readonly speed: number;

  constructor(readonly arrow: HuntArrow) {
    super();
    const { type, startSound } = arrow.getTemplate();
    this.mouseEnabled = false;
    this.addChild(new Image(AssetsUtil.getHunterUrl(`arrow_${type}.png`)))
      .size(WIDTH, LENGTH)
      .pos(-WIDTH / 2, -LENGTH);
    this.speed = this.getSpeed();
    SoundUtil.playTemplate(startSound);
  }

  /** Skills count everywhere but in the contest. */
  getSpeed(): number {
    const { hunterInfo } = GameData.careerData;
    const skills = hunterInfo.getCurrGroundTemp()?.isCommon() ? hunterInfo.getHuntSkillList() : [];
    const more = skills.reduce((sum, { speedAdd }) => sum + Math.max(0, speedAdd), 0);
    return ConstantTemplate.getNumberValue(SPEED_UNIT) * this.arrow.getTemplate().speed + more;
  }

  /** Where its tip is. */
  getArrowAce(): { x: number; y: number } {
    return ahead(this, this.rotation, LENGTH);
  }

  playHitSound(): void {
    SoundUtil.playTemplate(this.arrow.getTemplate().hitSound);
  }
}
