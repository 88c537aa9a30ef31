import type { TipsEntries } from '@/core/ui';
import { GameApp } from '@/view';
import { currentGuideTip, hideGuideTip, showGuideTip } from '../guide/guideTip';
import { showCr, showScrollTextEffect, showTextTweenEffect } from './banners';
import { DarkBand } from './DarkBand';
import { addLoopEffect, removeLoopEffect, showEffect, showTextFlashEffect } from './effects';
import { showFadeTip } from './fadeTip';
import { drag, fly, flyItem, flyLineEffect, showFlyEffect, showResFlyEffect, showScaleFlyEffect } from './flights';
import { HornView } from './HornView';
import { ItemUseView } from './ItemUseView';
import { inMessages } from './inMessages';
import { showItemTip, showSmallItemTipAt } from './itemTips';
import { MessageStack } from './MessageStack';
import * as news from './news';
import { RisingTips } from './RisingTips';
import { isAnnouncing } from './turns';

/** Short messages and effects above all screens. None of them takes a tap, and all of them go by themselves. */
export const tips: TipsEntries = {
  get container() {
    return GameApp.getInstance().messageLayer;
  },
  get isAnnouncing() {
    return isAnnouncing();
  },

  showAlert: (text, second) => inMessages(MessageStack).say([text, second].filter(Boolean).join('\n')),
  showTip: (text, x = 0, y = 0, color, size) => inMessages(RisingTips).show(text, x, y, { color, size }),
  showFadeTip,
  showItemTip,
  showSmallItemTipAt,

  showBlackAlert: (text, ms) => inMessages(DarkBand).show(text, ms),
  takeBackBlackAlert: (text) => inMessages(DarkBand).takeBack(text),
  showSmallBlackAlert: (text) => inMessages(DarkBand).showSmall(text),
  showBlackAlertAlways: (text) => inMessages(DarkBand).keep(text),
  hideBlackAlertAlways: () => inMessages(DarkBand).release(),

  showEffect,
  showTextFlashEffect,
  addLoopEffect,
  removeLoopEffect,
  showTextTweenEffect,
  showScrollTextEffect,
  showCr,

  fly,
  flyItem,
  flyLineEffect,
  showFlyEffect,
  showResFlyEffect,
  showScaleFlyEffect,
  drag,

  get guideTipView() {
    return currentGuideTip();
  },
  showGuideTip,
  hideGuideTip,

  get currentHorn() {
    return HornView.current;
  },
  set currentHorn(horn) {
    HornView.current = horn;
  },
  showHorn: HornView.showNext,

  showQuestsUpdate: news.showQuestsUpdate,
  showFavorNumAdd: news.showFavorNumAdd,
  showAchieveTipView: news.showAchieveTipView,
  followAlert: null,
  showFollowAlert: news.showFollowAlert,
  checkShowFollowAlert() {
    const text = tips.followAlert;
    tips.followAlert = null;
    if (text) tips.showFollowAlert(text);
  },

  showItemUseView: ItemUseView.show,
  deleteItemUseView: ItemUseView.close,

  circleTreasureUseView: null,
  changeCircleTreasureUseViewVisible(visible) {
    if (tips.circleTreasureUseView) tips.circleTreasureUseView.visible = visible;
  },
  deleteCircleTreasureUseView() {
    tips.circleTreasureUseView?.destroy();
    tips.circleTreasureUseView = null;
  },
};
