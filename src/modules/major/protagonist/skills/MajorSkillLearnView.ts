import { CloseCountDown, Rays, SkillView_106_96, turnForever } from '@/component';
import type { Named } from '@/component/layout';
import type { MajorSkill } from '@/model/meta/warrior/MajorSkill';
import { AbstractPopup } from '@/view';
import { writeDesc } from '../skillParts';
import type layout from './MajorSkillLearnView.layout';

/** Until it closes by itself. */
const SECONDS = 100;
const HALO_MS = 20_000;

export interface MajorSkillLearnView extends Named<typeof layout> {}

/** Presents a skill that the protagonist was taught. */
export class MajorSkillLearnView extends AbstractPopup {
  override celebrates = true;

  readonly skillView = new SkillView_106_96();
  private readonly countDown = new CloseCountDown('beside');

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
    Object.assign(this.addChild(this.countDown), { centerX: 0, y: 622 });
  }

  override showHandler(): void {
    super.showHandler();
    this.countDown.start(() => this.onClose(), SECONDS);
  }

  /** One tap closes it, which is to be meant for it. */
  override get onlyTells(): boolean {
    return false;
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }

  refresh(): void {
    const { skill } = this;
    this.skillView.dataSource = skill;
    this.nameLabel.text = skill.getTemplate().name;
    writeDesc(this.descTxt, skill.getTemplate().getDesc(skill.level));
  }
}
