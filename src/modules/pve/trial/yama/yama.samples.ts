import { runCallback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../../test/play';
import type { Sample, Samples } from '../../../../../test/sample';
import { YamaBossAwardCmd, YamaDailyAwardCmd, YamaMyOwnerCmd, YamaTierCmd } from '../../commands';
import { YamaView } from './YamaView';

const BOSS: [string, string] = ['神樹階段', '3'];
/** After the player has passed that tier. */
const after = (tier: number): Sample => ({ switches: [['神樹 ', String(tier)]], open: YamaTierCmd });
const openAwards = (tab: number) => () => YamaBossAwardCmd.start(GameData.featureData.getFeature(tab));

/** Of whoever holds the tier. */
const boardOf = (tier: number) => (game: Game) => game.tap(game.all(YamaView)[0].pointMap[tier]!.ownerBox);

export default {
  tree: { from: 'scene', taps: ['試煉', '跨服', '神樹'], heavy: true },
  weak: after(0),
  segmentEnd: after(20),
  leave: {
    switches: [
      ['神樹 ', '20'],
      ['成為層主', '20'],
    ],
    open: YamaTierCmd,
    taps: ['前往下一段'],
  },
  lost: {
    from: 'scene',
    switches: [['成為層主', '17'], '奪走層主'],
    open: () => runCallback(GameData.promptData.getListByType(1).find(({ id }) => id === 1013)?.callBack),
  },
  top: after(40),
  owner: { ...after(0), taps: [boardOf(1)] },
  free: { open: YamaTierCmd, taps: [boardOf(18)] },
  take: { open: YamaTierCmd, taps: [boardOf(18), '成為層主'] },
  mine: { switches: [['成為層主', '17']], open: YamaTierCmd, taps: ['infoBtn'] },
  mineNone: { open: YamaMyOwnerCmd },
  daily: { open: YamaDailyAwardCmd },
  boss: { switches: [BOSS], from: 'scene', taps: ['試煉', '跨服', '神樹'] },
  bossHurt: { switches: [BOSS, ['首領傷害', '900']], from: 'scene', taps: ['試煉', '跨服', '神樹'] },
  bossOver: { switches: [['神樹階段', '6']], from: 'scene', taps: ['試煉', '跨服', '神樹'] },
  hurtRank: { switches: [BOSS, ['首領傷害', '900']], from: 'scene', taps: ['試煉', '跨服', '神樹', '獎勵'] },
  rankAwards: { switches: [BOSS], open: openAwards(1005010812) },
  hurtAwards: { switches: [BOSS, ['首領傷害', '900']], open: openAwards(1005010813) },
} satisfies Samples;
