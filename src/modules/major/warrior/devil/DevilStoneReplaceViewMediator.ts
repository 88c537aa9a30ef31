import { FeatureId } from '@/conf/feature/FeatureId';
import { AlertContext } from '@/core/ui';
import { askUnless, silencedThisLogin } from '@/model/meta/askUnless';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { TabContext } from '@/model/meta/TabContext';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { DevilStoneService } from '@/model/service/common/devil/DevilStoneService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';
import { DevilMirageCmd } from '../../commands';
import { GUIDE_SLOT } from './DevilSetView';
import type { DevilStoneReplaceView } from './DevilStoneReplaceView';

export class DevilStoneReplaceViewMediator extends AbstractPopupMediator<DevilStoneReplaceView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.on('EQUIP', this, this.onEquip);
    view.unequipBtn.on('click', this, this.unequip);
    view.toGetBtn.on('click', this, this.onGet);
  }

  /** Whoever fights beside the player is asked for first, but for the stone that stays after all. */
  private onEquip(item: Item): void {
    const { warriorData } = GameData;
    const wearer = warriorData.getWarrior(item.pos);
    if (item === this.view.worn || !wearer?.hasFlag(Warrior.FLAG_DEPLOYED)) {
      this.equip(item);
      return;
    }
    const question = new AlertContext('穿戴夥伴已上陣，是否確認替換？', () => this.equip(item), null, 'center');
    askUnless(silencedThisLogin(warriorData, 'devilReplaceCheck'), Object.assign(question, { singleton: true }));
  }

  private equip(item: Item): void {
    if (this.removed) return;
    const { warrior, pos } = this.view.slot;
    this.getService(DevilStoneService).equipDevilStone(warrior.templateId, item.id, pos);
    if (!GameData.profile.simpleData.isGuideFinish(GUIDE_SLOT)) {
      this.getService(ProfileService).finishGuide(GUIDE_SLOT, false);
    }
    this.closeHandler();
  }

  private unequip(): void {
    const { warrior, item, pos } = this.view.slot;
    if (item) this.getService(DevilStoneService).unequipDevilStone(warrior.templateId, item.id, pos);
    this.closeHandler();
  }

  private onGet(): void {
    this.closeHandler();
    DevilMirageCmd.start(new TabContext(GameData.featureData.getFeature(FeatureId.DEVIL_MIRAGE)));
  }
}
