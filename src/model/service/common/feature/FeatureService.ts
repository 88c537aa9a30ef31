import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Command, Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { TabContext } from '@/model/meta/TabContext';
import { UIStatus } from '@/model/meta/UIStatus';
import { features } from '@/model/service/common/feature/features';
import { QuestsStoryService } from '@/model/service/common/quests/QuestsStoryService';
import { afterBanner } from '@/model/service/common/quests/stage';
import { DeliveryGiftService } from '@/model/service/common/shop/DeliveryGiftService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { FeatureOpenCmd, VipCmd } from '@/modules/common/commands';
import { XuyuMirageWarriorCmd } from '@/modules/pve/commands';
import { CallLater } from '@/utils/CallLater';

declare module '@/core/mvc' {
  interface Answers {
    104: number[]; // features that the operator has closed
    1035: number[]; // features that have opened
    1042: number; // the feature that has been announced
    24001: number; // the foreshow whose award was taken
  }
  interface Notifications {
    /** Whatever has waited for one of them begins. */
    FEATURES_OPENED: number[];
  }
}

/** What the player may do: features that open, how they are announced, and the way to their screens. */
export class FeatureService extends Service {
  /** What the player was told of last. The server answers about each. */
  private announced: readonly number[] = [];
  /** The last words of a drama are said under its cover. What has opened waits for its end, and comes before anything else there. */
  private isCovered = false;

  override onRegister() {
    super.onRegister();
    TextUtil.registerLink('vipPower', () => VipCmd.start());
    TextUtil.registerLink('privilegeCard', () =>
      VipCmd.start(new TabContext(GameData.featureData.getFeature(FeatureId.PRIVILEGE_CARD))),
    );
    TextUtil.registerLink('xuyuMirageWarrior', () => XuyuMirageWarriorCmd.start());
    this.onRpc(104, this.setDisabledFeatures);
    this.onRpc(1035, this.setUpdateFeatures);
    this.onRpc(1042, this.setNewFeatureEject);
    this.onRpc(24001, this.setForeShowReceive);
    this.onNotify('DRAMA_UNCOVERED', () => {
      if (this.isCovered && GameData.inited) this.checkNewFeatureEject(false);
    });
    this.onNotify('REQUEST_REFUSED', ({ data }) => {
      // The story must not wait for an answer that never comes.
      if (data.method === 'ejectFeature') GameData.profile.commonData.ejectedFeature = null;
    });
  }

  override onInitialize() {
    super.onInitialize();
    this.checkFeatureForeshow();
  }

  /** Opens the feature's screen, or says what opens the feature. */
  openFeature(id: number, context?: unknown, flag?: boolean): void {
    const feature = GameData.featureData.getFeature(id);
    if (this.isLocked(feature)) return;
    GameData.featureData.lastOpened = id;
    if (id === FeatureId.SCENE) {
      this.openScene();
      return;
    }
    for (let above: Feature | null = feature; above; above = above.parent) {
      const open = features[above.id];
      if (open) {
        // Its activity may end while the screen is still on its way.
        Command.startIf(
          () => !this.isLocked(feature),
          () => open(feature, context, flag),
        );
        return;
      }
    }
    TipsView.showAlert('功能尚未開放');
  }

  private isLocked(feature: Feature): boolean {
    if (!feature.open) TipsView.showAlert(feature.getLockDesc());
    return !feature.open;
  }

  /** Announces the next new feature; when there is none, the story may go on. */
  checkNewFeatureEject(checkDrama = true): void {
    const { questsData, dramaData, profile } = GameData;
    const { commonData } = profile;
    if (questsData.isPathLock() || questsData.pathQuests || dramaData.drama) return;
    this.isCovered = ClientConfig.isInDramaTransition;
    if (!ClientConfig.showFeatureOpen || this.isCovered) return;
    const features = this.findNewFeatures();
    if (features.length) {
      // The screen opens later, and quests would start in between.
      commonData.ejectedFeature = features[0].id;
      afterBanner('feature', () => this.announce(features));
    } else if (checkDrama) this.getService(QuestsStoryService).checkQuestsAndDrama();
  }

  /** The player has closed the announcement. */
  finishNewFeatures(ids: readonly number[]): void {
    this.announced = ids;
    for (const id of ids) this.rpcOnce('profileRO', 'ejectFeature', [id]);
  }

  /** What comes next for players who look ahead, and whether its award waits for them. */
  checkFeatureForeshow(): void {
    const { simpleData } = GameData.profile;
    simpleData.checkCurrForeshow();
    simpleData.update();
    CallLater.add(this, this.doCheckFeatureForeshow);
  }

  /** Takes the award of the foreshow that shows now. */
  receiveFeatureForeshowAward(): void {
    this.rpcOnce('profileRO', 'receiveFeatureForeshowAward');
  }

  private doCheckFeatureForeshow() {
    const { currForeshow, featureForeshowList } = GameData.profile.simpleData;
    const waits = currForeshow > 0 && !featureForeshowList.includes(currForeshow);
    GameData.featureData.getFeature(FeatureId.FORESHOW).setTipNum(waits ? 1 : 0);
  }

  private setForeShowReceive(id: number) {
    this.answered('receiveFeatureForeshowAward');
    const { simpleData } = GameData.profile;
    if (simpleData.featureForeshowList.includes(id)) return;
    simpleData.featureForeshowList = [...simpleData.featureForeshowList, id];
    this.checkFeatureForeshow();
  }

  /** The scene lies below all screens, which have closed already; after the inn or the maze it opens anew. */
  private openScene() {
    const { uiStatus, featureData } = GameData;
    featureData.setSelectedNavigate(FeatureId.SCENE);
    if (!uiStatus.hasSceneFlag(UIStatus.SCENE_FLAG_PVE)) this.getService(PveService).enterPveScene();
  }

  private announce(features: readonly Feature[]) {
    // A lost line has let the story go on without them. It comes back to them when it rests.
    if (!GameData.profile.commonData.ejectedFeature) return;
    // The player has just closed them, and the server hasn't answered yet.
    if (features.some(({ id }) => this.isAsked('ejectFeature', id))) return;
    FeatureOpenCmd.start(features);
  }

  /** The next to be announced. What the same level opens comes with it. */
  private findNewFeatures(): Feature[] {
    const { profile, featureData } = GameData;
    const announced = new Set(profile.commonData.ejectedFeatureList);
    const levelOf = (feature: Feature) => feature.getTemplate()?.level ?? 0;
    const features = GameConfig.getSheetList('featurePreview', 'order')
      .filter(({ featureId, eject }) => eject && !announced.has(featureId) && profile.features.includes(featureId))
      .map(({ featureId }) => featureData.getFeature(featureId))
      // Some wait for an activity, too.
      .filter(({ open }) => open);
    return features.filter((feature, i) => !i || (levelOf(feature) && levelOf(feature) === levelOf(features[0])));
  }

  private setDisabledFeatures(ids: number[] = []) {
    GameData.featureData.disabledFeatures = ids;
    if (GameData.inited) GameData.featureData.openFeatureList();
  }

  private setUpdateFeatures(ids: number[]) {
    const { profile, featureData } = GameData;
    profile.features = [...new Set([...profile.features, ...ids])];
    featureData.openFeatureList();
    Service.later(() => this.notify('FEATURES_OPENED', ids));

    const gifts = this.getService(DeliveryGiftService);
    gifts.checkDeliveryGift(ids);
    gifts.checkDeliveryGiftSoon();
    this.checkFeatureForeshow();
  }

  private setNewFeatureEject(id: number) {
    const { commonData } = GameData.profile;
    this.answered('ejectFeature', id);
    commonData.ejectedFeatureList = [...commonData.ejectedFeatureList, id];
    if (this.announced.some((other) => this.isAsked('ejectFeature', other))) return;
    commonData.ejectedFeature = null;
    this.checkNewFeatureEject();
    this.getService(QuestsStoryService).checkQuestsAndDrama();
  }
}
