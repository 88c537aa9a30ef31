import type { Samples } from '../../../../test/sample';
import {
  OpenMineShareFriendCmd,
  OpenWeaponCmd,
  OpenWeaponDailyLoginCmd,
  OpenWeaponExchangeCmd,
  OpenWeaponGiftCmd,
  OpenWeaponMineCmd,
  OpenWeaponPassCmd,
} from '../commands';

export default {
  hub: { open: OpenWeaponCmd },
  mines: { open: OpenWeaponMineCmd },
  friends: { open: () => OpenMineShareFriendCmd.start(1) },
  floors: { open: OpenWeaponExchangeCmd },
  locked: { open: OpenWeaponExchangeCmd, taps: ['floor4', '未解鎖', 300] },
  newFloor: { open: OpenWeaponExchangeCmd, taps: ['floor1', '30', 'buyBtn'] },
  logins: { open: OpenWeaponDailyLoginCmd, heavy: true },
  received: { open: OpenWeaponDailyLoginCmd, taps: ['login1'] },
  gifts: { open: OpenWeaponGiftCmd },
  pass: { open: OpenWeaponPassCmd, heavy: true },
  quests: { open: OpenWeaponPassCmd, taps: ['levelAddBtn'] },
  buyLevels: { open: OpenWeaponPassCmd, taps: ['levelBuyBtn'] },
  buyHigh: { open: OpenWeaponPassCmd, taps: ['buyHighBtn'] },
} satisfies Samples;
