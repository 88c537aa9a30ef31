import { FeatureId } from '@/conf/feature/FeatureId';
import type { Samples } from '../../../../test/sample';
import { DecorateChangeCmd, GiftCodeCmd, RenameCmd, SettingCmd } from '../commands';

export default {
  main: { open: SettingCmd },
  rename: { open: RenameCmd },
  giftCode: { open: GiftCodeCmd },
  heads: { open: () => DecorateChangeCmd.start({ featureId: FeatureId.AVATARS, assets: 0 }) },
  frames: { open: () => DecorateChangeCmd.start({ featureId: FeatureId.AVATAR_FRAMES, assets: 0 }) },
} satisfies Samples;
