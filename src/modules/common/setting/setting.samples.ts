import type { Samples } from '../../../../test/sample';
import { DecorateChangeCmd, GiftCodeCmd, RenameCmd, SettingCmd } from '../commands';
import { FRAMES, HEADS } from './features';

export default {
  main: { open: SettingCmd },
  rename: { open: RenameCmd },
  giftCode: { open: GiftCodeCmd },
  heads: { open: () => DecorateChangeCmd.start({ featureId: HEADS, assets: 0 }) },
  frames: { open: () => DecorateChangeCmd.start({ featureId: FRAMES, assets: 0 }) },
} satisfies Samples;
