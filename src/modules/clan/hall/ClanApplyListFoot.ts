import { dressButton } from '@/component';
import type { Named } from '@/component/layout';
import { View } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import type layout from './ClanApplyListFoot.layout';

export interface ClanApplyListFoot extends Named<typeof layout> {}

/** Under the applications: what a clan asks of those who apply, and the answers to all of them. */
export class ClanApplyListFoot extends View {
  constructor() {
    super();
    this.createView('ClanApplyListFoot');
    this.fcText.on('input', null, () => this.setDemand(this.demand));
    this.setEditing(false);
  }

  /** The least power that stands in the box, in ten thousands. */
  get demand(): number {
    return Math.max(0, Math.min(GameResource.ONE_ZHAO, Number.parseInt(this.fcText.text, 10) || 0));
  }

  setDemand(value: number): void {
    this.fcText.text = GameResource.getNumberText(value);
  }

  setEditing(isOn: boolean): void {
    this.fcText.editable = isOn;
    this.fcText.focus = isOn;
    dressButton(this.upBtn, isOn ? { label: '確定' } : { label: '修改', kind: 'secondary' });
  }
}
