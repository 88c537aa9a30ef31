import { Rays, SkillView_106_96, turnForever } from '@/component';
import type { Named } from '@/component/layout';
import type { MajorSkill } from '@/model/meta/warrior/MajorSkill';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import { writeDesc } from '../skillParts';
import type layout from './MajorSkillLearnView.layout';

const SECOND = 1000;
const HALO_MS = 20_000;

export interface MajorSkillLearnView extends Named<typeof layout> {}

/** Presents a skill that the protagonist was taught. */
export class MajorSkillLearnView extends AbstractPopup {
  readonly skillView = new SkillView_106_96();
  /** Seconds until it closes by itself. */
  countDown = 100;

  constructor(public skill: MajorSkill) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.raysView.addChild(new Rays(640));
    turnForever(this.haloView, HALO_MS);
    this.iconBox.addChild(this.skillView).showType = true;
    this.okBtn.on('click', this, this.onClose);
    this.refresh();
    this.timerLoop(SECOND, this, this.onTimer);
    this.onTimer();
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }

  refresh(): void {
    const { skill } = this;
    this.skillView.dataSource = skill;
    this.nameLabel.text = skill.getTemplate().name;
    writeDesc(this.descTxt, skill.getTemplate().getSkillInfo(skill.level));
  }

  private onTimer(): void {
    if (this.countDown > 0)
      this.timerLabel.text = GameResource.getResource('點擊空白處關閉（{0}秒）', this.countDown--);
    else this.onClose();
  }
}
