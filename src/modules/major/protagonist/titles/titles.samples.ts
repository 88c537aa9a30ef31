import type { Samples } from '../../../../../test/sample';
import { WarriorTitleCmd } from '../../commands';

export default {
  parts: { open: WarriorTitleCmd },
  worn: { open: WarriorTitleCmd, taps: ['啟動', '佩戴', '後段', '啟動', '佩戴', '前段', 3000] },
  independent: { open: () => WarriorTitleCmd.start({ titleGroup: 200 }) },
  colors: { open: WarriorTitleCmd, taps: ['colorBtn', '松綠', 3000] },
} satisfies Samples;
