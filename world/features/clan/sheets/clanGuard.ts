import { type RowOf, sheet } from '../../../game/sheet';

/** The beasts that a clan can own. */
export default sheet<RowOf<'clanGuard'>>(
  [
    { id: 1, name: '玄龜', color: 3, initStar: 1, assets: 530103, path: ['2#青藤秘境的首領'] },
    { id: 2, name: '朱鳥', color: 4, initStar: 1, assets: 530104, path: ['2#敬請期待'] },
    { id: 3, name: '麒麟', color: 4, initStar: 2, assets: 530102, path: ['2#流霞秘境的首領'] },
    { id: 4, name: '白澤', color: 5, initStar: 3, assets: 530101, path: ['2#太虛秘境的首領'] },
    { id: 5, name: '貔貅', color: 5, initStar: 3, assets: 530105, path: ['2#敬請期待'] },
  ],
  { assets: 'assets' },
);
