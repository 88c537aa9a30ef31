import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import type { Game } from '../../../../test/play';
import type { Sample, Samples } from '../../../../test/sample';
import { NoticeViewMediator } from './NoticeViewMediator';

const atLogin: Sample = { account: 'traveller', from: 'login' };

/** They open as soon as they have come, above or below the other popups. */
async function withoutNews(game: Game): Promise<void> {
  await game.until(() => Facade.hasMediator(NoticeViewMediator), 'the news never came');
  Facade.removeMediatorByType(NoticeViewMediator);
}

const asksConsent: Sample = {
  ...atLogin,
  setUp: () => Object.assign(ClientConfig, { SHOW_AGREE: true, agreementImageCount: 3, privacyImageCount: 3 }),
};

export default {
  notice: { ...atLogin, taps: [(game) => game.waitFor('okBtn')] },
  last: { ...atLogin, taps: ['okBtn'] },
  list: { ...atLogin, taps: ['okBtn', 'contentView'] },
  age: { ...atLogin, taps: ['okBtn', 'fcmBtn'] },
  consent: { ...asksConsent, taps: [withoutNews] },
  agreement: { ...asksConsent, taps: [withoutNews, 'agreementBtn'] },
  privacy: { ...asksConsent, taps: [withoutNews, 'privacyBtn'] },
  refused: { ...asksConsent, taps: [withoutNews, 'refuseBtn'] },
  pictureNotice: {
    ...atLogin,
    setUp: () => Object.assign(ClientConfig, { sdkNotice: { image: 'login/notice/lantern.png' } }),
    taps: [withoutNews],
  },
} satisfies Samples;
