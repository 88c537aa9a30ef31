/*
 * Opens the card pages in the states worth looking at: never bought, running, upgraded, ended and
 * close to the end.
 */
import { GameData } from '@/model/meta/GameData';
import { TabContext } from '@/model/meta/TabContext';
import { VipCmd } from '@/modules/common/commands';
import type { Sample, Samples } from '../../../../test/sample';

/**
 * The feature is looked up when the sample opens, not when this line runs.
 */
const at = (id: number) => () => VipCmd.start(new TabContext(GameData.featureData.getFeature(id)));
const [month, privilege] = [at(910103), at(910104)];
/**
 * Shared by the samples that need a month card; the ended one adds the expiry after the purchase.
 */
const boughtMonth: Sample['switches'] = [['買下商品', '7101']];

export default {
  month: { open: month },
  held: { switches: boughtMonth, open: month },
  upgrade: { switches: boughtMonth, open: month, taps: ['升級'] },
  highest: { switches: boughtMonth, open: month, taps: ['升級', 'upgradeBtn', '升級', 'upgradeBtn', '領取', 3000] },
  over: { switches: [...boughtMonth, '卡片到期'], open: month },
  privilege: { open: privilege },
  ending: { switches: ['特權卡剩72小時'], open: privilege },
} satisfies Samples;
