import { FeatureId } from '@/conf/feature/FeatureId';
import type { Sample, Samples } from '../../../../../../test/sample';
import { WarriorWeaponBaseCmd } from '../../../commands';
import { WarriorWeaponForgeView } from './WarriorWeaponForgeView';

const open: Sample['open'] = async (game) => {
  WarriorWeaponBaseCmd.start(FeatureId.WEAPON_FORGE);
  await game.waitFor('forgeBtn');
};

/** One show of a new weapon after the other. */
const keepForging: Sample['heavy'] = (game) => {
  const [view] = game.all(WarriorWeaponForgeView);
  if (!view.isPlayingSucc) view.showForged(5, () => view.restartFrame());
};

export default {
  forge: { open, heavy: keepForging },
  advanced: { open, taps: ['高級打造'] },
  noStones: { setUp: ({ player }) => player.bag.take([{ id: 32400011, num: player.bag.count(32400011) }]), open },
  preview: { open, taps: ['預覽'] },
  levels: { open, taps: ['等級獎勵'] },
  gathering: { open, taps: ['forgeBtn', 560] },
  forged: { switches: [['下次鍛造品質', '5']], open, taps: ['forgeBtn', 4000] },
  plain: { switches: [['下次鍛造品質', '3']], open, taps: ['forgeBtn', 4000] },
  learning: { switches: ['下次鍛造連升兩級'], open, taps: ['forgeBtn', 4000, (game) => game.tapAt(360, 900), 1500] },
  full: { switches: ['神兵囊裝滿'], open, taps: ['forgeBtn'] },
} satisfies Samples;
