import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade, type Notice } from '@/core/mvc';
import type { FavorNpc } from '@/model/meta/favor/FavorNpc';
import { GameData } from '@/model/meta/GameData';
import { FavorService } from '@/model/service/common/favor/FavorService';
import { FestivalSupplementSendCmd } from '@/modules/activity/commands';
import { AbstractPopupMediator, openPopup } from '@/view';
import { FavorCreditCmd } from '../../commands';
import { FavorLevelAwardView } from '../award/FavorLevelAwardView';
import { FavorLevelAwardViewMediator } from '../award/FavorLevelAwardViewMediator';
import { creditSince, FavorUpgradeView } from '../award/FavorUpgradeView';
import { FavorUpgradeViewMediator } from '../award/FavorUpgradeViewMediator';
import { FavorInteractCompareViewMediator } from '../talk/FavorInteractCompareViewMediator';
import { FavorInteractView } from '../talk/FavorInteractView';
import { FavorInteractViewMediator } from '../talk/FavorInteractViewMediator';
import type { FavorSendGiftView } from './FavorSendGiftView';

export class FavorSendGiftViewMediator extends AbstractPopupMediator<FavorSendGiftView> {
  /** Gifts are on their way to him. */
  private receiver: FavorNpc | null = null;
  /** Who has risen, and from which level, while the player is still to hear of it. */
  private risen: { npc: FavorNpc; oldLevel: number } | null = null;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setSupple(
      GameData.featureData.getFeature(FeatureId.KITCHEN_FOOD_BOX),
      GameData.profile.getCd(CounterId.KITCHEN_GIFTS),
    );
    view.affirmBtn.on('click', this, this.onSend);
    view.awardBtn.on('click', this, this.openAwards);
    view.talkBtn.on('click', this, this.openTalk);
    view.btnCredit.on('click', null, () => FavorCreditCmd.start());
    view.supplementBtn.on('click', null, () => FestivalSupplementSendCmd.start(view.favorNpc.getWarrior().templateId));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FAVOR_REFRESH_GIFT', this.onSent);
    this.onNotify('SUPPLEMENT_REPLY', ({ data: { warriorId, text } }) => {
      if (this.view.favorNpc.getWarrior().templateId === warriorId) this.view.onSendSucc(text);
    });
    this.onNotify('FAVOR_LEVEL_UPGRADE', this.onUpgrade);
    this.onNotify('FAVOR_DICE_REST', this.showUpgrade);
    this.onNotify('FAVOR_UPGRADE_VIEW_CLOSE', this.onUpgradeClosed);
  }

  private onSend(): void {
    const { view } = this;
    const { favorNpc: npc, picked } = view;
    const service = this.getService(FavorService);
    if (!picked.length || service.isAsked('sendGift', npc.templateId)) return;
    this.receiver = npc;
    service.sendGift(npc, view.give());
  }

  /** Only who still shows can answer. */
  private onSent(): void {
    const { receiver, view } = this;
    this.receiver = null;
    if (receiver === view.favorNpc) view.onSendSucc();
  }

  private openAwards(): void {
    openPopup(FavorLevelAwardViewMediator, FavorLevelAwardView, this.view.favorNpc);
  }

  private openTalk(): void {
    this.receiver = null;
    const talk = openPopup(FavorInteractViewMediator, FavorInteractView, this.view.favorNpc);
    if (talk) this.view.giveStageTo(talk);
  }

  private onUpgrade({ data: oldLevel }: Notice<'FAVOR_LEVEL_UPGRADE'>): void {
    this.risen ??= { npc: this.receiver ?? this.view.favorNpc, oldLevel };
    this.view.holdsCredit = true;
    this.showUpgrade();
  }

  /** The player first sees how the dice fall. */
  private showUpgrade(): void {
    const { risen } = this;
    const dice = Facade.getMediator(FavorInteractCompareViewMediator);
    if (!risen || dice?.isBusy) return;
    openPopup(FavorUpgradeViewMediator, FavorUpgradeView, risen.npc, risen.oldLevel);
  }

  private onUpgradeClosed({ data: oldLevel }: Notice<'FAVOR_UPGRADE_VIEW_CLOSE'>): void {
    const npc = this.risen?.npc ?? this.view.favorNpc;
    this.risen = null;
    this.view.updateLater(creditSince(npc, oldLevel));
  }
}
