import { Point, pointer } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GuActivateCmd, GuCmd, GuMutateCmd, GuStarUpgradeCmd, GuTalentCmd } from '@/modules/major/commands';
import type { Sample, Samples, Step } from '../../../../test/sample';
import { CANDLE, CENTIPEDE, COIN, DREAMER, GILDED, MOTH } from '../../../../world/features/gu/kinds';

const gu = (id: number) => GameData.guData.guMap[id];
const hold =
  (name: string): Step =>
  (game) => {
    const { x, y } = game.find(name).localToGlobal(new Point(10, 10));
    pointer.down(x, y);
  };

const orange: Sample = { open: GuCmd, switches: ['下次洗髓全橙'] };

export default {
  list: { open: GuCmd, heavy: true },
  totalBonus: { open: GuCmd, taps: [hold('tipBtn'), 500] },
  preview: { open: GuCmd, taps: [`gu${CANDLE}`] },
  attributes: { open: GuCmd, taps: [`gu${MOTH}`] },
  talentBonus: { open: GuCmd, taps: [`gu${GILDED}`, hold('talentBtn'), 500] },
  starPage: { open: GuCmd, taps: [`gu${CENTIPEDE}`, '升星'] },
  lastStar: { open: GuCmd, taps: [`gu${GILDED}`, '升星'] },
  washPage: { open: GuCmd, taps: [`gu${MOTH}`, '洗煉'] },
  washed: { ...orange, taps: [`gu${DREAMER}`, '洗煉', 'lock1', 'washBtn'] },
  original: { open: GuCmd, taps: [`gu${MOTH}`, '洗煉', 'lock1', 'lock2', 'washBtn', 'switchBtn'] },
  allOrange: { ...orange, taps: [`gu${DREAMER}`, '洗煉', 'washBtn', 'saveBtn', 300] },
  breakthrough: { ...orange, taps: [`gu${DREAMER}`, '洗煉', 'washBtn', 'saveBtn', hold('talentLevelBg'), 600] },
  activated: { open: () => GuActivateCmd.start(COIN, null, false) },
  star: { open: () => GuStarUpgradeCmd.start({ gu: gu(CENTIPEDE), oldStar: 2, newStar: 3 }), taps: [2500] },
  mutated: { open: () => GuMutateCmd.start(gu(MOTH)) },
  talent: {
    open: () => GuTalentCmd.start(Object.assign(gu(DREAMER), { talentLevel: 2 })),
  },
} satisfies Samples;
