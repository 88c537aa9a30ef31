/** One piece of music or one effect while it plays. */
export interface SoundChannel {
  /** Seconds; 0 until it is known. */
  readonly duration: number;
  readonly position: number;
  /** It has ended, was stopped or couldn't be had. */
  readonly isStopped: boolean;
  stop(): void;
  pause(): void;
  resume(): void;
}
