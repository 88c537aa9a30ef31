import { ChatTab } from '@/conf/ChannelConstants';
import type { Samples } from '../../../../test/sample';
import { ChatCmd } from '../commands';

export default {
  world: {
    switches: [
      ['別人發言', '今晚燈會，有人同行嗎？'],
      ['別人用喇叭', '霧燈渡口開燈了！'],
    ],
    open: ChatCmd,
    heavy: true,
  },
  faces: { open: ChatCmd, taps: ['faceBtn'] },
  private: { switches: [['別人私聊', '在嗎？']], open: () => ChatCmd.start(ChatTab.PRIVATE) },
} satisfies Samples;
