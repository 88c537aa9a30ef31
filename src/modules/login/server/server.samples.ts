import { ClientConfig } from '@/conf/ClientConfig';
import type { Sample, Samples } from '../../../../test/sample';

const atLogin: Sample = { account: 'traveller', from: 'login' };

const asksConsent: Sample = {
  ...atLogin,
  setUp: () => Object.assign(ClientConfig, { SHOW_AGREE: true, agreementImageCount: 3, privacyImageCount: 3 }),
};

export default {
  notice: { ...atLogin, taps: [(game) => game.waitFor('okBtn')] },
  last: { ...atLogin, taps: ['okBtn'] },
  list: { ...atLogin, taps: ['okBtn', 'contentView'] },
  age: { ...atLogin, taps: ['okBtn', 'fcmBtn'] },
  consent: { ...asksConsent, taps: ['okBtn'] },
  agreement: { ...asksConsent, taps: ['okBtn', 'agreementBtn'] },
  privacy: { ...asksConsent, taps: ['okBtn', 'privacyBtn'] },
  refused: { ...asksConsent, taps: ['okBtn', 'refuseBtn'] },
  pictureNotice: {
    ...atLogin,
    setUp: () => Object.assign(ClientConfig, { sdkNotice: { image: 'login/notice/lantern.png' } }),
  },
} satisfies Samples;
