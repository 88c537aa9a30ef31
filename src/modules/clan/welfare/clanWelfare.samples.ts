import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../test/play';
import type { Sample, Samples } from '../../../../test/sample';
import { ClanWelfareCmd } from '../commands';
import { ClanLotteryTable } from './lottery/ClanLotteryTable';
import { ClanSkillViewItem } from './skill/ClanSkillViewItem';

const tab = (id: number) => () => ClanWelfareCmd.start(GameData.featureData.getFeature(id));
const [lottery, skills] = [tab(70010302), tab(70010303)];

const card = (pos: number) => (game: Game) => game.tap(game.all(ClanLotteryTable)[0].cards[pos - 1]);
const grandNext = (game: Game) => game.press('下一張牌是大獎');
/** The award popup closes. */
const goOn = async (game: Game) => {
  await game.pass(2500);
  await game.tapAt(360, 100);
};
const learnt = (clanSkill: number): Sample => ({
  setUp: ({ player }) => player.changeProfile({ clanSkill }),
  open: skills,
});

function keepShuffling(game: Game) {
  if (GameData.clanLotteryData.isStatus('STATUS_WAIT_TURN')) game.all(ClanLotteryTable)[0].startDeal();
}

export default {
  donate: { open: ClanWelfareCmd },
  donated: { switches: ['盟友捐獻', '盟友捐獻'], open: ClanWelfareCmd, taps: ['donateBtn', goOn] },
  box: { switches: ['盟友捐獻'], open: ClanWelfareCmd, taps: ['donateBtn', goOn, '40'] },
  score: { open: ClanWelfareCmd, taps: ['scoreView', 300] },
  preview: { open: lottery, taps: ['previewBtn', 300] },
  pile: { open: lottery },
  dealt: { open: lottery, taps: ['洗牌'], heavy: keepShuffling },
  shaking: { open: lottery, taps: ['洗牌', grandNext, card(2), 800] },
  drawn: { switches: ['盟友翻牌'], open: lottery, taps: ['洗牌', grandNext, card(2), goOn, card(6), goOn] },
  shown: { open: lottery, taps: ['洗牌', '洗牌', 1300] },
  firstSkill: { open: skills },
  skills: { ...learnt(1003), taps: [1200, '學 習', (game) => game.tap(game.all(ClanSkillViewItem)[1])] },
  allSkills: { ...learnt(3006), taps: [(game) => game.press('仙盟等級', '6')] },
} satisfies Samples;
