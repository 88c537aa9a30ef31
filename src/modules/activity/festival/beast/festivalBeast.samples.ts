import type { Samples } from '../../../../../test/sample';
import { FestivalCmd } from '../../commands';

const open = () => FestivalCmd.start(501819);

export default {
  beast: { from: 'scene', open },
  hit: { open, taps: ['attBtn', 700] },
  weak: { open, switches: ['下一擲令年獸虛弱'], taps: ['attBtn', 2500] },
  stronger: { open, switches: ['下一擲令年獸虛弱'], taps: ['attBtn', 2500, 'banger36207001', 'comboBtn'] },
} satisfies Samples;
