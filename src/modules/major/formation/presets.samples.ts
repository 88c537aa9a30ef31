import type { Samples } from '../../../../test/sample';
import { UniversalFormationCmd } from '../commands';

const MIRAGE = 5;

export default {
  lineup: { open: UniversalFormationCmd },
  unsaved: { open: UniversalFormationCmd, taps: ['formation2', '一鍵上陣', 'formation1'] },
  edited: { open: UniversalFormationCmd, taps: ['formation3', '一鍵上陣'] },
  spirits: { open: UniversalFormationCmd, taps: [(game) => game.tap(game.find('elfListView').getCell(0))] },
  mirage: { open: () => UniversalFormationCmd.start(MIRAGE) },
  groups: { open: UniversalFormationCmd, taps: ['全部'] },
  rename: { open: UniversalFormationCmd, taps: ['全部', '改名', (game) => (game.find('txtInput').text = '首領戰')] },
  copy: { open: () => UniversalFormationCmd.start(MIRAGE), taps: ['編組列表'] },
  beforeFight: { switches: [['佈陣', '普通']], taps: ['編組列表'] },
} satisfies Samples;
