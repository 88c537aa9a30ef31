import { Template } from '@/conf/Template';

/** A clip. */
export class EffectTemplate extends Template {
  id = '';
  /** Number of frames. */
  total = 1;
  /** Game ticks a frame. */
  speed = 1;
  /** The frame on which a hit lands. */
  key = 0;
  /** Where it stands on a body. */
  align = 0;
  /** A clip over the whole screen: how far below the top its middle is, before it is scaled. */
  oy = 0;
  scale = 1;
}
