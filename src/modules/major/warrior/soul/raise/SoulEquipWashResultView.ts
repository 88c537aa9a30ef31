import type { Named } from '@/component/layout';
import type { SoulEquip } from '@/model/meta/gear/SoulEquip';
import { SoulEquipService } from '@/model/service/common/gear/SoulEquipService';
import { AbstractPopup } from '@/view';
import { ResultMediator } from '../../ResultMediator';
import type layout from './SoulEquipWashResultView.layout';
import { SoulSkillView } from './SoulSkillView';

export interface SoulEquipWashResultView extends Named<typeof layout> {}

/** The skill that a piece has, and the one that a wash offers in its place. */
export class SoulEquipWashResultView extends AbstractPopup {
  /** The offer was paid for: a stray tap must not put it away. */
  override closeAnyWhere = false;

  constructor(readonly soulEquip: SoulEquip) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { optionSkillId, washSkillId } = this.soulEquip;
    this.oldBox.addChild(new SoulSkillView('原　').setSkill(optionSkillId));
    this.newBox.addChild(new SoulSkillView('新　').setSkill(washSkillId));
    this.keepBtn.on('click', this, this.onClose);
  }
}

export class SoulEquipWashResultViewMediator extends ResultMediator<SoulEquipWashResultView> {
  override onRegister(): void {
    super.onRegister();
    const { saveBtn, soulEquip } = this.view;
    saveBtn.on('click', this, () => this.getService(SoulEquipService).soulEquipSaveWash(soulEquip.item.id));
    soulEquip.onUpdate(this, this.closeIfSaved);
  }

  override onReconnected(): void {
    this.closeIfSaved();
  }

  private closeIfSaved(): void {
    if (!this.view.soulEquip.washSkillId) this.closeHandler();
  }
}
