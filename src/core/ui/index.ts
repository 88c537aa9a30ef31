export { AlertContext, AlertView } from './AlertView';
export {
  type AwardResult,
  AwardResultContext,
  AwardResultOrderView,
  AwardResultView,
  showAwards,
} from './AwardResultView';
export {
  AlertVipPrivilegeView,
  CdBuyCountView,
  CommonRuleView,
  HornView,
  ItemGiftInfoView,
  ItemInfoView,
  ItemWarriorInfoView,
  LuckyWheelFinishAlert,
  MenuContext,
  MenuView,
  ProgressView,
} from './dialogs';
export { FeatureLayoutUtil } from './FeatureLayoutUtil';
export { GameApp, type GameAppView } from './GameApp';
export { type GuideStep, GuideView } from './GuideView';
export { installView, type UiCall, uiCalls } from './gateway';
export { LoadingView } from './LoadingView';
export {
  type EffectStyle,
  type FadeStyle,
  type ItemBurst,
  type ScrollStyle,
  type SparkBurst,
  type TipsEntries,
  TipsView,
  type WordArtStyle,
} from './TipsView';
export type { Goods, Place } from './types';
