/*
 * Lists the states in which the turntable can be looked at: an entry opens the screen through an
 * item or a test button, and may add taps.
 */
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { ItemUseService } from '@/model/service/common/item/ItemUseService';
import type { Samples } from '../../../../test/sample';

/**
 * The item is looked up when the sample opens, not while this table is being built.
 */
const use = (id: number) => () => Facade.getService(ItemUseService).useItem(GameData.itemData.getDefaultItem(id), 1);

export default {
  lucky: { open: use(35000101) },
  spinning: { open: use(35000101), taps: ['openBtn', 1800] },
  ten: { open: use(35000101), taps: ['tenBtn', 9000] },
  secret: { open: use(35000102) },
  sent: { open: (game) => game.press('送來寶箱'), taps: [2000, 'openBtn', 9000] },
  replayed: { open: (game) => game.press('重播開服心願匣'), taps: [9000] },
} satisfies Samples;
