import { InnFeature } from '@/conf/inn/InnConstants';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { InnService } from '@/model/service/common/inn/InnService';
import type { Samples } from '../../../../../test/sample';
import { innOf, WAITER } from '../../../../../world/features/inn/inn';
import { InnGradeUpCmd, InnInfoCmd, InnSkillUnlockCmd, InnUpgradeStarCmd } from '../../commands';

/** The inn before any guest or star. */
const young = ({ player }: { player: Parameters<typeof innOf>[0] }) =>
  player.push(4303, { level: 3, exp: 120, grade: 0, gradeStep: 2, currency: 0 });

/** Five work here, more than in an inn of ours. */
export function hireFive({ player }: { player: Parameters<typeof innOf>[0] }) {
  const { staff } = innOf(player);
  for (const [i, warriorId] of [216, 213, 225].entries()) {
    staff[i + 3] = { type: WAITER, pos: i + 3, warriorId, active: true };
    player.push(4304, staff[i + 3]);
  }
}

export default {
  income: { open: InnInfoCmd },
  young: { setUp: young, open: InnInfoCmd },
  stars: { open: InnInfoCmd, taps: ['客棧星級'] },
  step: { open: InnInfoCmd, taps: ['客棧星級', 'stepUpBtn', 900] },
  top: { switches: [['客棧星級', '5 0']], open: InnInfoCmd, taps: ['客棧星級'] },
  waiters: { open: InnInfoCmd, taps: ['跑堂'] },
  fiveWaiters: { setUp: hireFive, open: InnInfoCmd, taps: ['跑堂'] },
  rise: { open: () => InnGradeUpCmd.start() },
  newStar: { switches: [['客棧星級', '3 0']], open: () => InnUpgradeStarCmd.start(), taps: [2500] },
  level: { open: () => Facade.getService(InnService).upgradeInnLevel(), taps: [1500] },
  unlocked: { open: () => InnSkillUnlockCmd.start(GameData.featureData.getFeature(InnFeature.DRAW)), taps: [1200] },
} satisfies Samples;
