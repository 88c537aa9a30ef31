import { GameData } from '@/model/meta/GameData';
import { TeamSkillContext } from '@/model/meta/warrior/TeamSkillContext';
import type { Sample, Samples, Step } from '../../../../../test/sample';
import { TeamSkillInfoCmd } from '../../commands';

const detail = (id: number, ...taps: Step[]): Sample => ({
  open: () => TeamSkillInfoCmd.start(new TeamSkillContext(GameData.teamSkillData.skillMap[id])),
  taps,
});

export default {
  list: { from: 'scene', taps: ['feature1003', 'feature100303'] },
  raise: detail(100001),
  ready: { ...detail(100001), switches: [['形態星級', '20101 2']] },
  groups: detail(100002),
  inUse: { from: 'scene', taps: ['feature1003', 'feature100303', '可解鎖', '啟動', 3000] },
  three: detail(100003),
  next: detail(100001, '下級預覽'),
  top: detail(
    100001,
    ({ world, player }) => world.step(() => player.push(2701, { skillId: 100001, level: 3, exp: 0 })),
    3000,
  ),
} satisfies Samples;
