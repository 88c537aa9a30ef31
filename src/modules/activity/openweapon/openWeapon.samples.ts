import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { OpenWeaponService } from '@/model/service/activity/open/OpenWeaponService';
import type { Samples } from '../../../../test/sample';
import { scenesOf } from '../../../../world/features/pve/scenes';
import {
  OpenMineShareFriendCmd,
  OpenWeaponCmd,
  OpenWeaponDailyLoginCmd,
  OpenWeaponExchangeCmd,
  OpenWeaponGiftCmd,
  OpenWeaponMineCmd,
} from '../commands';

const BIG_MINE = 1;

export default {
  hub: { open: OpenWeaponCmd },
  mines: { open: OpenWeaponMineCmd },
  friends: { open: () => OpenMineShareFriendCmd.start(1) },
  found: {
    setUp: ({ player }) => {
      scenesOf(player).scene = GameData.openWeaponData.mineObject[BIG_MINE].getPointTemplate().scene;
    },
    open: () => Facade.getService(OpenWeaponService).pickMine(BIG_MINE),
    taps: ['分享', '仙 盟', 300],
  },
  floors: { open: OpenWeaponExchangeCmd },
  locked: { open: OpenWeaponExchangeCmd, taps: ['floor4', '待解鎖', 300] },
  newFloor: { open: OpenWeaponExchangeCmd, taps: ['floor1', '30', 'buyBtn'] },
  logins: { open: OpenWeaponDailyLoginCmd, heavy: true },
  received: { open: OpenWeaponDailyLoginCmd, taps: ['login1'] },
  gifts: { open: OpenWeaponGiftCmd },
} satisfies Samples;
