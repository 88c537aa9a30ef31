/*
 * Lists the states of the platform popups to be sampled, each with the command or press that opens
 * it. Where a state depends on the platform or on how the player came, `setUp` arranges that
 * beforehand, and `taps` go on from the open popup.
 */
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../test/sample';
import {
  AlipayAddHomeInfoCmd,
  DySideBarCmd,
  GameClubSignCmd,
  HwCollectCmd,
  WeChatCmd,
  WxCollectCmd,
} from '../commands';

/**
 * Returns a function, so the login type changes when the sample is set up and not when the module
 * is loaded.
 */
const on = (loginType: string) => () => {
  ClientConfig.loginType = loginType;
};

/**
 * Sets the flag directly, which spares the sample a real way through the side bar.
 */
function comeBySideBar() {
  GameData.giftData.cameBySideBar = true;
}

export default {
  home: { open: AlipayAddHomeInfoCmd },
  homeGuide: { open: AlipayAddHomeInfoCmd, taps: ['前往添加'] },
  homeDue: {
    switches: ['加到首頁'],
    setUp: on('zk_ali'),
    open: AlipayAddHomeInfoCmd,
    taps: [() => Facade.notify('ON_SHOW')],
  },
  sideBar: { open: DySideBarCmd },
  sideBarDue: { setUp: comeBySideBar, open: DySideBarCmd },
  collect: { setUp: on('zk_qg'), open: HwCollectCmd },
  collected: { setUp: on('zk_wx'), open: WxCollectCmd, taps: ['領取', 4000] },
  club: { switches: ['在遊戲圈按讚', '在遊戲圈按讚', '在遊戲圈發文', '在遊戲圈發文'], open: GameClubSignCmd },
  clubHelp: { open: GameClubSignCmd, taps: ['參與方式'] },
  account: { open: WeChatCmd },
  codeToSave: { open: (game) => game.press('出示可保存的付款碼'), taps: [1000] },
  codeToScan: {
    open: (game) => game.press('出示待查詢的付款碼'),
    taps: [1000],
    allow: { picture: 'each order has a code of its own, which no folder can hold' },
  },
} satisfies Samples;
