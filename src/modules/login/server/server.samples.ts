import type { Sample, Samples } from '../../../../test/sample';

const atLogin: Sample = { account: 'traveller', from: 'login' };

export default {
  notice: { ...atLogin, taps: [(game) => game.waitFor('okBtn')] },
  last: { ...atLogin, taps: ['okBtn'] },
  list: { ...atLogin, taps: ['okBtn', 'contentView'] },
  age: { ...atLogin, taps: ['okBtn', 'fcmBtn'] },
} satisfies Samples;
