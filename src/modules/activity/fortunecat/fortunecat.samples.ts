import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../test/sample';
import { FortuneCatCmd as open } from '../commands';

const draw = ['startBtn', 3500, (game: { tapAt(x: number, y: number): unknown }) => game.tapAt(360, 60), 600] as const;

export default {
  open: { from: 'scene', taps: ['feature31011'] },
  rolling: { open, taps: ['startBtn', 1100], heavy: true },
  won: { open, taps: ['startBtn', 3500] },
  vip: { open, taps: [...draw, ...draw] },
  limit: { open, taps: [() => Object.assign(GameData.profile.activityData.fortuneCat, { fortuneCatNum: 5 }).update()] },
} satisfies Samples;
