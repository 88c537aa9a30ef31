/*
 * Samples the debug bar, the shop in several states, and the test payment, each with the debug
 * flag set first. The shop's searches are made by find, which returns a step that runs among the
 * taps.
 */
import { ItemView_104_96 } from '@/component';
import { ClientConfig } from '@/conf/ClientConfig';
import type { Game } from '../../../test/play';
import type { Samples } from '../../../test/sample';
import { DebugFloatCmd, DebugPayCmd, DebugShopCmd } from './commands';
import { ToolShopView } from './ToolShopView';

/** Types into the search field. */
const find = (text: string) => (game: Game) => {
  // Takes the first shop view there is, so the step works only after the shop has opened.
  const { inputTxt } = game.all(ToolShopView)[0];
  inputTxt.text = text;
  inputTxt.event('input');
};

const setUp = () => void (ClientConfig.debug = true);

/**
 * The item sample narrows the grid by an id before it taps the first cell.
 */
export default {
  bar: { setUp, open: DebugFloatCmd },
  fps: { setUp, open: DebugFloatCmd, taps: ['fpsBtn', 2200] },
  shop: { setUp, open: DebugShopCmd, heavy: true },
  search: { setUp, open: DebugShopCmd, taps: [find('lingyu')] },
  item: { setUp, open: DebugShopCmd, taps: [find('10100001'), (game) => game.tap(game.all(ItemView_104_96)[0])] },
  pay: { setUp, open: () => DebugPayCmd.start({ id: 1 }) },
} satisfies Samples;
