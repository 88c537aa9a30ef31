/*
 * Keeps one position chosen and turns a tap on a form into a request for that position. When the
 * notice of a placed form arrives, it starts the flight and moves the choice to the next empty
 * position. The last request is remembered, because until it is answered the position still shows
 * its former form.
 */
import type { Notice } from '@/core/mvc';
import { GuideView } from '@/core/ui';
import { ResonatePosition } from '@/model/meta/warrior/ResonatePosition';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { ResonateService } from '@/model/service/common/warrior/ResonateService';
import { AbstractFullPopupMediator } from '@/view';
import type { ResonateFormationView } from './ResonateFormationView';

export class ResonateFormationViewMediator extends AbstractFullPopupMediator<ResonateFormationView> {
  override hideTopChat = true;
  /** What he has asked for last. */
  private sent = { pos: 0, formId: 0 };

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('POSITION_SELECT', this, this.onPosition);
    view.on('WARRIOR_SELECT', this, this.onForm);
    // With no empty position the first one is chosen, so onForm finds a chosen position from the
    // start.
    this.choose(this.firstEmpty ?? this.positions[0]);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('RESONATE_CHANGE_POS', this.onPlaced);
  }

  override onReconnected(): void {
    this.view.draw();
  }

  private get positions(): readonly ResonatePosition[] {
    return this.view.resonate.positionList;
  }

  private get firstEmpty(): ResonatePosition | undefined {
    // A formId of 0 means that nobody stands there.
    return this.positions.find(({ formId }) => !formId);
  }

  private choose(chosen: ResonatePosition): void {
    // Runs over all positions, so the former choice is cleared in the same pass.
    for (const position of this.positions) position.setFlag(ResonatePosition.FLAG_CHOSEN, position === chosen);
  }

  private onPosition(position: ResonatePosition): void {
    this.choose(position);
    this.view.guideSelectPos = true;
    // Must follow the line above, because the view picks its guide target by guideSelectPos.
    GuideView.check();
  }

  /** The form that stands on the chosen position steps down, unless another one is on its way there. */
  private onForm({ templateId }: WarriorFormState): void {
    const { pos, formId } = this.positions.find((position) => position.hasFlag(ResonatePosition.FLAG_CHOSEN))!;
    const { type } = this.view.resonate;
    const service = this.getService(ResonateService);
    // True while a form sent for this very position is unanswered. If 21101 stands there, 22101 is
    // on its way and 21101 is tapped, then 21101 is sent again; without this check the position
    // would be emptied.
    const isReplaced =
      service.isAsked('changeResonateFormation', type) && this.sent.pos === pos && this.sent.formId > 0;
    // Worked out from the former request before that is overwritten. A formId of 0 asks for the
    // position to be emptied.
    this.sent = { pos, formId: formId === templateId && !isReplaced ? 0 : templateId };
    service.changeResonateFormation(type, pos, this.sent.formId);
  }

  private onPlaced({ data: { newForm, pos } }: Notice<'RESONATE_CHANGE_POS'>): void {
    // The answer may be that of a formation which the player has left.
    if (this.positions[pos - 1].warriorForm !== newForm) return;
    this.view.refreshWarriorPos(newForm, pos);
    // The first empty position from the start is taken, not the next one round: after filling
    // position 4 of an empty formation the choice goes to 1. In a full formation it stays on the
    // one just filled.
    this.choose(this.firstEmpty ?? this.positions[pos - 1]);
  }
}
