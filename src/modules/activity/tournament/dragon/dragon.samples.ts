/*
 * Lists the tournament's screens as samples, each with the way to open it, the taps that follow
 * and, where needed, another account or switches set beforehand. Most start from the same
 * notification; the match result needs an opponent made up first, which meet provides.
 */
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../../test/play';
import type { Samples } from '../../../../../test/sample';
import { DragonFormationCmd, DragonMatchResultCmd, DragonRecruitCmd, DragonWarriorPreviewCmd } from '../../commands';
import { MatchResultView } from '../match/MatchResultView';

const open = () => Facade.notify('OPEN_DRAGON_BATTLE');
/**
 * Pairs a switch with its argument: stage(3) gives '1004 3' for the second element.
 */
const stage = (number: number): [string, string] => ['賽事階段', `1004 ${number}`];

function meet() {
  // Leaves out the first two partners and lends the bodies of the rest to the opponent: of five
  // recruited, the last three.
  const [, , ...bodies] = GameData.dragonData.recruitedList.map((partner) => partner.getBodyAssets());
  // Has to be set before the command starts, because the result popup is built from dragonData.
  GameData.dragonData.targetInfo = { id: 1, name: '踏雪無痕', sid: 2, fc: 16_200, score: 150, bodies };
  DragonMatchResultCmd.start();
}

/** The entrance, over and over. */
function meetAgain(game: Game) {
  // Brings up a new result only when none is on the screen, so repeated calls don't pile up
  // popups.
  if (!game.all(MatchResultView).length) meet();
}

export default {
  hub: { from: 'scene', taps: ['試煉', '跨服', '潛龍會'] },
  zone: { open, taps: ['gameNameBtn'] },
  shop: { open, taps: ['商店'] },
  enrolment: { account: 'mate', switches: [stage(1)], open },
  fighting: { open },
  ranks: { open, taps: ['排行'] },
  records: { open, taps: ['戰報'] },
  tiers: { open, taps: ['獎勵'] },
  quests: { open, taps: ['獎勵', '任務'] },
  matching: { open, taps: ['匹配對手', 900] },
  matched: { open: meet, taps: [1200], heavy: meetAgain },
  lineUp: { from: 'scene', open, taps: ['匹配對手', 5200, 'countBox', 1500] },
  guess: { switches: [stage(3)], open },
  finalists: { switches: [stage(3)], open, taps: ['前往競猜'] },
  support: { switches: [stage(3)], open, taps: ['前往競猜', '競猜'] },
  guessed: { switches: [stage(3)], open, taps: ['前往競猜', '競猜', 'consumeBtn'] },
  groups: { switches: [stage(4), ['下一輪', '1004']], open },
  champion: { switches: [stage(6)], open },
  worship: { open, taps: ['膜拜'] },
  resting: { switches: [stage(6), ['活動下一階段', 'a1004']], open },
  formation: { open: DragonFormationCmd },
  empty: { account: 'mate', open, taps: ['報名'] },
  enrolled: { account: 'mate', open, taps: ['報名', '報名', 1000] },
  recruit: { open: DragonRecruitCmd, heavy: true },
  question: { open: DragonRecruitCmd, taps: ['8'] },
  recruited: { open: DragonRecruitCmd, taps: ['8', '確定', 2500] },
  preview: { open: () => DragonWarriorPreviewCmd.start(GameData.dragonData.getWarrior(230)!) },
} satisfies Samples;
