import type { TipsEntries } from '@/core/ui';
import { GameApp } from '@/view';
import { DarkBand } from './DarkBand';
import { showFadeTip } from './fadeTip';
import { inMessages } from './inMessages';
import { MessageStack } from './MessageStack';
import { RisingTips } from './RisingTips';

/** Short messages and effects above all screens. None of them takes a tap, and all of them go by themselves. */
export const tips: Partial<TipsEntries> = {
  get container() {
    return GameApp.getInstance().messageLayer;
  },

  showAlert: (text, second) => inMessages(MessageStack).say([text, second].filter(Boolean).join('\n')),
  showTip: (text, x = 0, y = 0, color, size) => inMessages(RisingTips).show(text, x, y, { color, size }),
  showFadeTip,

  showBlackAlert: (text, ms) => inMessages(DarkBand).show(text, ms),
  showSmallBlackAlert: (text) => inMessages(DarkBand).showSmall(text),
  showBlackAlertAlways: (text) => inMessages(DarkBand).keep(text),
  hideBlackAlertAlways: () => inMessages(DarkBand).release(),
};
