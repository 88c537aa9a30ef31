import type { Sample, Samples } from '../../../../../../test/sample';
import { WarriorInfoCmd } from '../../../commands';

const frame: Sample = { open: WarriorInfoCmd };
const detail = ['equip601'];
const strengthen = [...detail, 'strengthenBtn'];

export default {
  detail: { ...frame, taps: detail },
  short: { ...frame, switches: ['鍛造材料清空'], taps: [...detail, 'forgeBtn'] },
  best: { ...frame, switches: [['主角差一次鍛造啟靈', '5']], taps: ['equip604'] },
  forging: {
    ...frame,
    taps: [...detail, 'forgeBtn', 360],
    allow: { button: 'nothing takes a tap while the hammer falls' },
  },
  forged: { ...frame, taps: [...detail, 'forgeBtn', 2500] },
  replace: { ...frame, taps: [...detail, 'replaceBtn'] },
  nothing: {
    ...frame,
    setUp: ({ player: { bag } }) => bag.take([{ id: 60200002, num: 1 }]),
    taps: ['equip602', 'replaceBtn'],
  },
  strengthen: { ...frame, taps: strengthen },
  capped: { ...frame, switches: [['主角差一次強化連鎖', '4']], taps: ['equip604', 'strengthenBtn'] },
  reset: { ...frame, taps: [...strengthen, 'resetBtn'] },
  chainLevel: { ...frame, switches: ['主角差一次強化連鎖'], taps: [...strengthen, 'strengthenBtn', 3000] },
} satisfies Samples;
