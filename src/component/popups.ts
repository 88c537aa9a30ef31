import * as ui from '@/core/ui';
import { LuckyWheelFinishCmd } from '@/modules/activity/commands';
import { awards, orderedAwards } from './award/awards';
import { alerts, privilegeAlerts } from './dialog/alerts';
import { CdBuyCountView } from './dialog/CdBuyCountView';
import { CommonRuleView } from './dialog/CommonRuleView';
import { MenuView } from './dialog/MenuView';
import { FeatureLayoutUtil } from './feature/FeatureLayoutUtil';
import { GuideView } from './guide/GuideView';
import { ItemGiftInfoView } from './item/info/ItemGiftInfoView';
import { ItemInfoView } from './item/info/ItemInfoView';
import { ItemWarriorInfoView } from './item/info/ItemWarriorInfoView';
import { itemInfos } from './item/info/itemInfos';
import { LoadingView } from './loading/LoadingView';
import { HornView } from './message/HornView';
import { ItemUseView } from './message/ItemUseView';
import { ProgressView } from './message/ProgressView';
import { tips } from './message/tips';

/** From now on, what the layers below want to show is seen. */
export function installPopups(): void {
  ui.installView(ui.TipsView, tips);
  ui.installView(ui.HornView, HornView);
  ui.installView(ui.AlertView, alerts);
  ui.installView(ui.AlertVipPrivilegeView, privilegeAlerts);
  ui.installView(ui.CdBuyCountView, CdBuyCountView);
  ui.installView(ui.MenuView, MenuView);
  ui.installView(ui.ProgressView, ProgressView);
  ui.installView(ui.AwardResultView, awards);
  ui.installView(ui.AwardResultOrderView, orderedAwards);
  ui.installView(ui.CommonRuleView, CommonRuleView);
  ui.installView(ui.ItemInfoView, itemInfos(ItemInfoView));
  ui.installView(ui.ItemGiftInfoView, itemInfos(ItemGiftInfoView));
  ui.installView(ui.ItemWarriorInfoView, itemInfos(ItemWarriorInfoView));
  ui.installView(ui.GuideView, GuideView);
  ui.installView(ui.LoadingView, LoadingView);
  ui.installView(ui.FeatureLayoutUtil, FeatureLayoutUtil);
  ui.installView(ui.LuckyWheelFinishAlert, { alert: (finish) => LuckyWheelFinishCmd.start(finish) });
  GuideView.listen();
  ItemUseView.listen();
}
