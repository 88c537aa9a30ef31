import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../test/sample';
import { OpenTreasureCmd as open } from '../commands';

const solve = '完成目前的線索';

export default {
  map: { open },
  clue: { open, taps: ['clue'] },
  flight: {
    open() {
      GameData.openTreasureData.fragmentMap[1].showFragment = false;
      open.start(1);
    },
    taps: [900],
  },
  waiting: { switches: Array(4).fill(solve), open, taps: [8000] },
  whole: { switches: [...Array(4).fill(solve), ['活動過一天', '3005'], solve], open },
  received: {
    switches: [...Array(4).fill(solve), ['活動過一天', '3005'], solve],
    open,
    taps: ['領取寶藏'],
  },
} satisfies Samples;
