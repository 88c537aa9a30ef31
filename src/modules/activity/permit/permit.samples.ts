/*
 * Lists the states of the permit screens to be sampled, each as a way to open it and the taps that
 * lead on from there. The tap at (360, 60) puts away the awards that cover the screen after a
 * claim.
 */
import type { Samples } from '../../../../test/sample';
import { PermitCmd as open } from '../commands';

export default {
  permit: { from: 'scene', taps: ['feature10101'] },
  permitTaken: { open, taps: ['領取', 1500, (game) => game.tapAt(360, 60), 600] },
  permitBuy: { open, taps: ['buyHighBtn'] },
  permitSkip: { open, taps: ['第2階', 'buyHighBtn', 'buyBtn'] },
  permitBought: { open, taps: [(game) => game.press('買下商品', '50181'), 1500] },
  permitTower: { open, taps: ['第2階', '前往', 1500] },
  days: { from: 'scene', taps: ['feature10101', '連續儲值'] },
  taken: { open, taps: ['連續儲值', '領取', 3000] },
  foreshow: { open, taps: ['版本預告'] },
  foreshowTaken: { open, taps: ['版本預告', 'awardBox', 1500, (game) => game.tapAt(360, 60), 3000] },
} satisfies Samples;
