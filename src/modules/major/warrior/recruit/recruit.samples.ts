import { GameData } from '@/model/meta/GameData';
import type { Sample, Samples } from '../../../../../test/sample';
import { WarriorPreviewCmd, WarriorRecruitCmd } from '../../commands';

const preview = (formId: number): Sample => ({
  open: (game) => game.open(WarriorPreviewCmd, GameData.warriorData.formMap[formId]),
});
const joined = (warriorId: number): Sample => ({
  open: (game) => {
    WarriorRecruitCmd.start(warriorId);
    return game.waitFor('喜\n得\n良\n伴');
  },
  taps: [1000],
});

export default {
  legend: joined(230),
  plain: joined(203),
  preview: preview(22701),
  protagonist: preview(10101),
} satisfies Samples;
