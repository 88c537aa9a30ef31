import { FeatureId } from '@/conf/feature/FeatureId';
import { EquipExploreTemplate } from '@/conf/gear/EquipExploreTemplate';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import type { Answers, Notice } from '@/core/mvc';
import { GuideView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { EquipExploreContext } from '@/model/meta/gear/EquipExploreContext';
import { UIStatus } from '@/model/meta/UIStatus';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { EquipService } from '@/model/service/common/gear/EquipService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { ItemPathCmd } from '@/modules/common/commands';
import { AbstractPopupMediator } from '@/view';
import { EquipExploreCmd, EquipReplaceCmd, EquipStrengthenCmd } from '../../../commands';
import { checkOpen } from '../../features';
import { isOnPath } from '../../lessons';
import { EquipForgeResultView } from '../EquipForgeResultView';
import { FIRST_FORGE_PATH, FORGE_GUIDE, FORGE_PATH } from './detailGuides';
import type { EquipDetailView } from './EquipDetailView';

export class EquipDetailViewMediator extends AbstractPopupMediator<EquipDetailView> {
  /** While the popup is open the service leaves the forged piece to it: it goes into the slot when the popup goes. */
  private forged: Answers[1408]['item'];

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('MATERIAL_CLICK', this, this.seek);
    view.replaceBtn.on('click', this, this.replace);
    view.strengthenBtn.on('click', this, this.strengthen);
    view.forgeBtn.on('click', this, this.forge);
    view.devilBtn.on('click', this, this.openDevilStone);
    GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_EQUIP_DETAIL);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('EQUIP_FORGE_SUCCESS', this.onForged);
  }

  override onReconnected(): void {
    if (!this.forged) this.view.draw();
  }

  override onRemove(): void {
    super.onRemove();
    GameData.uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_EQUIP_DETAIL);
    if (this.forged) this.getService(EquipService).applyForge(this.forged);
  }

  private replace(): void {
    EquipReplaceCmd.start(this.view.slot);
    this.closeHandler();
  }

  private strengthen(): void {
    if (!checkOpen(FeatureId.EQUIP_STRENGTHEN)) return;
    EquipStrengthenCmd.start(this.view.slot);
    this.closeHandler();
  }

  private openDevilStone(): void {
    this.getService(FeatureService).openFeature(FeatureId.DEVIL_STONE_EQUIP, this.view.slot.getWarriorDevilStone());
  }

  /** What only turns up by the way, such as copper, has better sources than the exploration. */
  private seek({ id }: ConsumeItem): void {
    if (EquipExploreTemplate.getTemplateByItemTemplateId(id)?.targetId !== id) ItemPathCmd.start(id);
    else EquipExploreCmd.start(new EquipExploreContext(EquipExploreContext.ITEM, id, this.view.slot));
  }

  private forge(): void {
    const { slot, shortMaterial } = this.view;
    if (!slot.item || !checkOpen(FeatureId.EQUIP_FORGE)) return;
    if (shortMaterial) {
      TipsView.showGuideTip(shortMaterial, '江湖遊歷中探索到足夠的材料才可以鍛造新裝備哦');
      return;
    }
    if (isOnPath(FIRST_FORGE_PATH) || isOnPath(FORGE_PATH)) GuideView.finishPathGuide();
    this.getService(EquipService).forge(slot.item.id);
  }

  private onForged({ data: { item } }: Notice<'EQUIP_FORGE_SUCCESS'>): void {
    const worn = this.view.slot.item;
    if (!item) return;
    // A late answer about a piece whose popup has gone.
    if (item.id !== worn?.id) {
      this.getService(EquipService).applyForge(item);
      return;
    }
    const from = worn.templateId;
    this.forged = item;
    this.getService(ProfileService).finishGuide(FORGE_GUIDE);
    this.view.showEffect(() => {
      if (this.removed) return;
      EquipForgeResultView.alert(from, item.templateId ?? from);
      this.closeHandler();
    });
  }
}
