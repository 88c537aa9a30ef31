/*
 * Opens the hub's everyday pages for samples, some by a tap on their tab and some directly by the
 * id of their feature.
 */
import { GameData } from '@/model/meta/GameData';
import type { Samples } from '../../../../test/sample';
import { CircleActivityCmd as open } from '../commands';

/**
 * Gives back a function, so the feature is looked up when the sample starts and not while the
 * module loads.
 */
const at = (id: number) => () => open.start(GameData.featureData.getFeature(id));

export default {
  login: { from: 'scene', everyday: true, taps: ['feature31008'] },
  loginTaken: { open, taps: ['領取'] },
  rebate: { open, taps: ['feature3100802'] },
  rebateTaken: { open: at(3100802), taps: ['領取'] },
  gift: { open, taps: ['feature3100803'] },
  giftQuestion: { open: at(3100803), taps: ['60'] },
  question: { open, taps: ['feature3100804'] },
  answered: { open: at(3100804), taps: [(game) => game.tap(game.find('answerList').getCell(0))] },
} satisfies Samples;
