import { VersionForeshowTemplate } from '@/conf/account/VersionForeshowTemplate';
import { VersionTemplate } from '@/conf/account/VersionTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Service } from '@/core/mvc';
import { showAwards } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

const VERSION_FORESHOW = 1010105;

declare module '@/core/mvc' {
  interface Answers {
    29001: number; // the dream preview whose award was taken
    44099: null; // the award of the version's foreshow was taken
  }
  interface Notifications {
    VERSION_FORESHOW_RECEIVE: undefined;
  }
}

/** Awards for looking at what is to come: dreams, and the game's next version. */
export class PreviewService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(29001, this.setDreamInfoPreviewAward);
    this.onRpc(44099, this.setVersionForeshowReceive);
  }

  override onInitialize() {
    super.onInitialize();
    DateUtil.onDaily(this, this.checkTips);
    this.checkTips();
  }

  receiveDreamInfoPreviewAward(templateId: number): void {
    const { featureData, profile } = GameData;
    if (
      !featureData.isFeatureOpen(FeatureId.DREAM_PREVIEW) ||
      profile.simpleData.dreamInfoPreviewReceiveds.includes(templateId)
    )
      return;
    this.rpcOnce('profileRO', 'receiveDreamInfoPreviewAward', [templateId]);
  }

  receiveVersionForeshow(): void {
    this.rpcOnce('profileRO', 'receiveVersionForeshow');
  }

  private checkTips() {
    CallLater.add(this, this.checkDreamInfoPreviewTip);
    CallLater.add(this, this.checkVersionForeshowTip);
  }

  private checkDreamInfoPreviewTip() {
    const received = GameData.profile.simpleData.dreamInfoPreviewReceiveds ?? [];
    const waiting = GameConfig.getSheetList('dreamInfoPreview', 'id').filter(({ id }) => !received.includes(id));
    GameData.featureData.getFeature(FeatureId.DREAM_PREVIEW).setTipNum(waiting.length);
  }

  private checkVersionForeshowTip() {
    const foreshow = VersionForeshowTemplate.getVersionForeshowTemplate();
    if (!foreshow) return;
    const received = GameData.profile.simpleData.versionForeshowReceivedIds ?? [];
    GameData.featureData.getFeature(VERSION_FORESHOW).setTipNum(received.includes(foreshow.versionHornId) ? 0 : 1);
  }

  private setDreamInfoPreviewAward(templateId: number) {
    this.answered('receiveDreamInfoPreviewAward', templateId);
    const preview = GameConfig.getDreamInfoPreviewTemplate(templateId);
    if (!preview) return;
    const { simpleData } = GameData.profile;
    simpleData.dreamInfoPreviewReceiveds = [...(simpleData.dreamInfoPreviewReceiveds ?? []), templateId];
    simpleData.update();
    showAwards(preview.awards);
    this.checkDreamInfoPreviewTip();
  }

  private setVersionForeshowReceive() {
    this.answered('receiveVersionForeshow');
    const foreshow = VersionForeshowTemplate.getVersionForeshowTemplate();
    if (!foreshow || !VersionTemplate.getVersionTemplate()) return;
    const { simpleData } = GameData.profile;
    simpleData.versionForeshowReceivedIds = [...(simpleData.versionForeshowReceivedIds ?? []), foreshow.versionHornId];
    showAwards(foreshow.awards);
    this.checkVersionForeshowTip();
    this.notify('VERSION_FORESHOW_RECEIVE');
  }
}
