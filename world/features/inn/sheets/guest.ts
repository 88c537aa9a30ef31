import { type RowOf, sheet } from '../../../game/sheet';
import { assetsOf } from '../art/figures';

export default sheet<RowOf<'guest'>>(
  ['船夫', '書生', '採茶女', '老郎中', '鏢師', '繡娘'].map((name, i) => ({
    ...{ id: i + 1, name, assets: assetsOf(`guest${i + 1}`), innLevel: Math.max(1, i - 1) },
  })),
  { assets: 'assets' },
);
