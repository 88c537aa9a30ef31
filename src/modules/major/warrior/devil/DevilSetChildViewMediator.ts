import { AbstractFullTabPopupMediator } from '@/component';
import { GuideView } from '@/core/ui';
import type { WarriorDevilStone } from '@/model/meta/devil/WarriorDevilStone';
import { GameData } from '@/model/meta/GameData';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import type { DevilMirageCmd } from '../../commands';
import type { DevilSetChildView } from './DevilSetChildView';

export class DevilSetChildViewMediator extends AbstractFullTabPopupMediator<DevilSetChildView, DevilMirageCmd> {
  override closeWhenFullPopup = false;
  override hideRes = true;
  override hideTopChat = true;

  /** What the page of the slots shows first. */
  private slot = this.command.context?.data;

  override onRegister(): void {
    this.view.on('SWITCH_WARRIOR', this, this.onSwitchWarrior);
    super.onRegister();
  }

  /** Its own screens lead from one tab to another, and other ones to a certain slot. */
  override onStartAgain(context: DevilMirageCmd['context']): void {
    const { view } = this;
    const { feature = view.usualFeature, data } = context ?? {};
    if (!feature?.open) return;
    const isShown = feature === view.currentFeature;
    this.slot = data;
    if (data) view.warrior = data.warrior;
    if (data) view.updateFeatureList();
    if (data && isShown) this.createTabView();
    else this.onFeatureSelected(feature);
  }

  /** The stone that is being forged would be seen by nobody. */
  override closeHandler(): void {
    if (!GameData.devilMirageData.forging) super.closeHandler();
  }

  protected override get pageContext(): WarriorDevilStone {
    const { devilStoneList } = this.view.warrior.gear;
    return this.slot ?? devilStoneList.find((slot) => slot.isOpen()) ?? devilStoneList[0];
  }

  private onSwitchWarrior(warrior: Warrior): void {
    this.slot = undefined;
    this.view.warrior = warrior;
    this.view.updateFeatureList();
    GuideView.check();
  }
}
