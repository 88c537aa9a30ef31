import { AwardItem } from '@/conf/item/AwardItem';
import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../../test/play';
import type { Samples } from '../../../../../test/sample';
import { beginner, drawBox, until, wishFor } from '../../../../../test/summon';
import { WarriorLotteryEnterCmd as open, WarriorUpLotteryAwardResultCmd } from '../../commands';

const THEME = 1;
const awards = [50100211, 34000020, 50100204, 50100221, 34000023, 50100205, 50100212, 34000021, 50100206, 50100213].map(
  (id) => ({ id, num: 1 }),
);

function showThemeResult(game: Game) {
  return game.open(WarriorUpLotteryAwardResultCmd, { awards: AwardItem.generate(awards), typeId: THEME });
}

const learnReset = () => GameData.profile.simpleData.setData({ showResetWarrior: true });

export default {
  shaking: { switches: [['下次召喚全是好卡', '4']], open, taps: ['tenBtn', 2000], heavy: true },
  ten: { switches: [['下次召喚全是好卡', '4']], open, taps: ['tenBtn', until('lotteryBtn')], heavy: true },
  one: { open, taps: ['oneBtn', until('lotteryBtn')] },
  goods: { open, taps: [...wishFor(51040), 'tenBtn', until('lotteryBtn')] },
  tokens: { open, taps: [learnReset, 'tenBtn', until('lotteryBtn'), 'closeBtn'] },
  first: { ...beginner, open, taps: ['oneBtn', until('confirmBtn')] },
  theme: {
    setUp: ({ player }) => player.bag.give(awards, true),
    open: showThemeResult,
    taps: [until('confirmBtn'), 4000],
  },
  box: { open: drawBox, allow: { midnight: 'each draw brings others' } },
  goodBox: { switches: [['下次召喚全是好卡', '3']], open: drawBox, taps: ['quicklyBtn'] },
} satisfies Samples;
