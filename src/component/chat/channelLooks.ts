import { onDark, quality } from '@/component/layout/tokens';
import { Channel } from '@/conf/ChannelConstants';

const [, green, blue, purple, orange] = quality;

const look = (name: string, { text, line }: { text: string; line: string }) => ({ name, onPaper: text, onDark: line });

/** What a channel is called, and its colour on either ground. */
export const channelLooks: Record<number, ReturnType<typeof look>> = {
  [Channel.WORLD]: look('世界', { text: quality[6].text, line: onDark.number }),
  [Channel.CLAN]: look('仙盟', green),
  [Channel.SYSTEM]: look('系統', orange),
  [Channel.PRIVATE]: look('私聊', purple),
  [Channel.AREA]: look('跨服', blue),
  [Channel.TEAM]: look('隊伍', green),
  [Channel.APEX_TEAM]: look('戰隊', orange),
  [Channel.APEX_RECRUIT]: look('招募', blue),
};
