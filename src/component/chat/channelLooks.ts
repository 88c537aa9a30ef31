import { quality } from '@/component/layout/tokens';
import { Channel } from '@/conf/ChannelConstants';
import { TextUtil } from '@/media/TextUtil';

const [, green, blue, purple, orange, , gold] = quality;
const dark = TextUtil.colorDarkMap;

/** What a channel is called, and its colour on either ground. */
export const channelLooks: Record<number, { name: string; onPaper: string; onDark: string }> = {
  [Channel.WORLD]: { name: '世界', onPaper: gold.text, onDark: dark.y },
  [Channel.CLAN]: { name: '仙盟', onPaper: green.text, onDark: dark.g },
  [Channel.SYSTEM]: { name: '系統', onPaper: orange.text, onDark: dark.o },
  [Channel.PRIVATE]: { name: '私聊', onPaper: purple.text, onDark: dark.p },
  [Channel.AREA]: { name: '跨服', onPaper: blue.text, onDark: dark.b },
  [Channel.TEAM]: { name: '隊伍', onPaper: green.text, onDark: dark.g },
  [Channel.APEX_TEAM]: { name: '戰隊', onPaper: orange.text, onDark: dark.o },
  [Channel.APEX_RECRUIT]: { name: '招募', onPaper: blue.text, onDark: dark.b },
};
