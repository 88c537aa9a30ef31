/*
 * Decides how the learnt skill reaches the fight. An ordinary close starts the flight and hands it
 * the callback; the end of the fight removes the card without one. Removal runs the callback if it
 * is still in the view, so the skill is added in both cases.
 */
import { GuideView, TipsView } from '@/core/ui';
import { Point, runCallback } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { AbstractPopupMediator } from '@/view';
import type { ScreenFlags } from '@/view/screenFlags';
import type { FightSkillLearnView } from './FightSkillLearnView';

const OWN_SIZE = -1;

/** The new skill flies from its card into the first free slot, and can be used from then on. */
export class FightSkillLearnViewMediator extends AbstractPopupMediator<FightSkillLearnView> {
  override onRegister(): void {
    super.onRegister();
    GuideView.check();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FIGHT_END', this.onFightEnd);
    this.onNotify('FIGHT_ENDED', this.onFightEnd);
  }

  override closeHandler(event?: unknown): void {
    // Must come before the close: the start of the flight is measured on the card, and onRemove
    // would otherwise find the callback and run it too early.
    this.fly();
    super.closeHandler(event);
  }

  fly(): void {
    const { skill, skillView } = this.view;
    const slot = this.view.slot();
    const template = skill.getTemplate();
    // Leaves the callback in the view, so that onRemove runs it at once.
    if (!slot || !template) return;
    // The card and the slot have different parents, so both ends are turned into global
    // coordinates.
    const from = skillView.localToGlobal(new Point(53, 53));
    const to = slot.localToGlobal(new Point(45, 40));
    const url = AssetsUtil.getSkillUrl(template.icon);
    TipsView.fly(from, to, url, OWN_SIZE, this.view.takeCallback());
  }

  /** Whatever has closed the card: the skill is learnt. */
  override onRemove(): void {
    // Null if the flight has taken it. Otherwise it is taken before the removal and runs after it,
    // when the card is gone.
    const callback = this.view.takeCallback();
    super.onRemove();
    runCallback(callback);
  }

  private onFightEnd() {
    // Goes round closeHandler, hence no flight: the skill joins at once.
    this.removeMediator(this);
  }
}

const flags: Partial<ScreenFlags> = {
  closeOtherPopup: false,
  closeWhenPopup: false,
  closeWhenFullPopup: false,
  closeWhenScene: false,
  closeWhenDialogueCreate: false,
  closeWhenDramaCreate: false,
};
Object.assign(FightSkillLearnViewMediator.prototype, flags);
