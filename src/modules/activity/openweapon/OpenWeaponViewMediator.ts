import { CommonRuleView } from '@/core/ui';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { SDKManager } from '@/utils/SDKManager';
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

const ACTIVITY = 3026;
const RULE = 7501;
const [PASS_AWARDS, PASS_QUESTS] = [310050301, 310050302];

const ways: Record<number, () => void> = {
  3100501: () => OpenWeaponExchangeCmd.start(),
  3100502: () => OpenWeaponGiftCmd.start(),
  3100503: () => OpenWeaponPassCmd.start(),
  3100504: () => OpenWeaponDailyLoginCmd.start(),
  3100505: () => OpenWeaponMineCmd.start(),
};

/** The front page stays open under its screens. */
export class OpenWeaponViewMediator extends OpenWeaponScreenMediator<OpenWeaponView, OpenWeaponCmd> {
  override closeWhenFullPopup = false;

  override onRegister(): void {
    SDKManager.trackSdkActivity();
    super.onRegister();
    const { view } = this;
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    view.on('E_OPEN', null, (featureId: number) => ways[featureId]?.());
    view.setActivity(GameData.activityData.getActivity(ACTIVITY));
    this.onStartAgain(this.command.context);
  }

  /** Another screen leads to a feature of the hunt. */
  override onStartAgain(feature: Feature | undefined): void {
    if (!feature) return;
    if ([PASS_AWARDS, PASS_QUESTS].includes(feature.id)) OpenWeaponPassCmd.start(feature);
    else ways[feature.id]?.();
  }
}
