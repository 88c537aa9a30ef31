import type { Game } from '../../../../../test/play';
import type { Samples } from '../../../../../test/sample';
import { FestivalCmd } from '../../commands';
import { FestivalMonsterView } from './FestivalMonsterView';

const [SMALL, LARGE, ROCKET] = [36207001, 36207002, 36207003];
const open = () => FestivalCmd.start(501819);

/** Nothing but rockets, which bang three times each. */
function arm({ player: { bag } }: Game): void {
  for (const id of [SMALL, LARGE]) bag.take([{ id, num: bag.count(id) }]);
  bag.give([{ id: ROCKET, num: 5000 }]);
}

/** They fly by themselves, and one by one while the beast lies on the ground. */
function throwOn(game: Game): void {
  const view = game.all(FestivalMonsterView)[0];
  if (view.isWeak) view.comboBtn.event('click');
  else if (!view.isAuto) view.attBtn.event('click');
}

export default {
  beast: { from: 'scene', open },
  hit: { open, taps: ['attBtn', 700] },
  weak: { open, switches: ['下一擲令年獸虛弱'], taps: ['attBtn', 2500] },
  stronger: { open, switches: ['下一擲令年獸虛弱'], taps: ['attBtn', 2500, 'banger36207001', 'comboBtn'] },
  auto: { setUp: arm, open, taps: ['autoCheckBox', 'attBtn', 1500], heavy: throwOn },
} satisfies Samples;
