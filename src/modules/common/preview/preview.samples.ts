import type { Samples } from '../../../../test/sample';
import { neighbours } from '../../../../world/game/neighbours';
import { ProfilePreviewCmd } from '../commands';

export default {
  own: { open: ProfilePreviewCmd },
  other: { open: () => ProfilePreviewCmd.start(neighbours[0].profileId) },
} satisfies Samples;
