import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CommonRuleView } from '@/core/ui';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { SDKManager } from '@/platform/SDKManager';
import {
  type OpenWeaponCmd,
  OpenWeaponDailyLoginCmd,
  OpenWeaponExchangeCmd,
  OpenWeaponGiftCmd,
  OpenWeaponMineCmd,
  OpenWeaponPassCmd,
} from '../commands';
import { OpenWeaponScreenMediator } from './OpenWeaponScreenMediator';
import type { OpenWeaponView } from './OpenWeaponView';

const RULE = 7501;

const ways: Record<number, () => void> = {
  3100501: () => OpenWeaponExchangeCmd.start(),
  3100502: () => OpenWeaponGiftCmd.start(),
  3100503: () => OpenWeaponPassCmd.start(),
  3100504: () => OpenWeaponDailyLoginCmd.start(),
  3100505: () => OpenWeaponMineCmd.start(),
};

const PASS: number[] = [FeatureId.OPEN_WEAPON_PASS_AWARDS, FeatureId.OPEN_WEAPON_PASS_QUESTS];

/** The front page stays open under its screens. */
export class OpenWeaponViewMediator extends OpenWeaponScreenMediator<OpenWeaponView, OpenWeaponCmd> {
  override closeWhenFullPopup = false;

  override onRegister(): void {
    SDKManager.trackSdkActivity();
    super.onRegister();
    const { view } = this;
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.on('E_OPEN', null, (featureId: number) => ways[featureId]?.());
    view.setActivity(GameData.activityData.getActivity(ActivityId.OPEN_WEAPON));
    this.onStartAgain(this.command.context);
  }

  /** Another screen leads to a feature of the hunt. */
  override onStartAgain(feature: Feature | undefined): void {
    if (!feature) return;
    if (PASS.includes(feature.id)) OpenWeaponPassCmd.start(feature);
    else ways[feature.id]?.();
  }
}
