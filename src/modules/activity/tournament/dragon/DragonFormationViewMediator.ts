import { GameData } from '@/model/meta/GameData';
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import type { PartnerFormationView } from '../partner/PartnerFormationView';
import { PartnerFormationViewMediator } from '../partner/PartnerFormationViewMediator';

/** Who saves his formation for the first time enrols with it, and gets his first partners. */
export class DragonFormationViewMediator extends PartnerFormationViewMediator<PartnerFormationView> {
  protected readonly service = this.getService(DragonService);
  /** What the screen shows. */
  private isEnrolled = false;

  override onRegister(): void {
    super.onRegister();
    GameData.dragonData.onUpdate(this, this.checkEnrolment);
    this.draw();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('AREA_ACTIVITY_STOP', ({ data }) => data === this.service.activity && this.removeMediator(this));
  }

  /** Until he is enrolled there is nobody to place: a second tap would save an empty formation over his first partners. */
  protected override onSave(): void {
    if (this.service.isAsked('apply', null)) return;
    super.onSave();
    if (!GameData.dragonData.apply) this.service.apply();
  }

  /** The enrolment speaks for itself. */
  protected override onSaved(): void {
    if (GameData.dragonData.apply) super.onSaved();
  }

  /** It may have gone through on a line that broke then. What the player has edited since stays. */
  private checkEnrolment(): void {
    if (GameData.dragonData.apply !== this.isEnrolled || !this.view.tempWarriorList.length) this.draw();
  }

  private draw(): void {
    const { view } = this;
    const { apply } = GameData.dragonData;
    this.isEnrolled = apply;
    view.startBtn.label = apply ? '保存' : '報名';
    view.autoFormationBtn.visible = apply;
    view.head.hintLabel.text = apply ? '' : '報名後即可獲得三名初始夥伴';
    view.takeSaved();
  }
}
