import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../../test/play';
import type { Samples } from '../../../../../test/sample';
import { CircleActivityCmd } from '../../commands';

const open = () => CircleActivityCmd.start(GameData.featureData.getFeature(3100814));
const choose = ['selectBtn', 'partner21301', 'confirmBtn'];
const lock = [...choose, 'lockBtn', '確定'];
const answer = (game: Game) => game.tap(game.find('answerList').getCell(0));
const give = (game: Game) => game.press('心意增加', '80');

export default {
  bubbles: { open, heavy: true },
  partners: { open, taps: ['selectBtn', 'partner21301'] },
  picked: { open, taps: choose },
  locked: { open, taps: lock },
  talk: { open, taps: [...lock, 'interactBtn', 6000] },
  answered: { open, taps: [...lock, 'interactBtn', 12_000, answer, 8000] },
  boxTaken: { open, taps: [...lock, 'interactBtn', 12_000, answer, 8000, 'closeBtn', '確定', 'stop20'] },
  level: { open, taps: [...lock, give] },
  noTalkLeft: {
    setUp: ({ player }) => player.counter(CounterId.CIRCLE_FAVOR_TALKS).spend(5),
    open,
    taps: [...lock, 'interactBtn'],
  },
} satisfies Samples;
