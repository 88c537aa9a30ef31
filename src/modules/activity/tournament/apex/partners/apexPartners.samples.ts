import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../../../test/sample';
import { ApexFormationCmd, ApexRecruitCmd, ApexWarriorPreviewCmd } from '../../../commands';

const switches: [string, string][] = [['賽事階段', '1014 3']];

export default {
  formation: { switches, open: ApexFormationCmd },
  recruit: { switches, open: ApexRecruitCmd, heavy: true },
  question: { switches, open: ApexRecruitCmd, taps: ['8'] },
  recruited: { switches, open: ApexRecruitCmd, taps: ['8', '確定', 3500] },
  preview: { switches, open: () => ApexWarriorPreviewCmd.start(GameData.apexData.getWarrior(232)!) },
} satisfies Samples;
