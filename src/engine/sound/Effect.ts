import type { SoundChannel } from './SoundChannel';

/** A short sound, held in memory. */
export class Effect implements SoundChannel {
  onEnd: (() => void) | null = null;

  private node: AudioBufferSourceNode | null = null;
  private buffer: AudioBuffer | null = null;
  private output: AudioNode | null = null;
  private startedAt = 0;
  private passed = 0;
  private stopped = false;

  get duration(): number {
    return this.buffer?.duration ?? 0;
  }

  get position(): number {
    return this.node ? this.node.context.currentTime - this.startedAt : this.passed;
  }

  get isStopped(): boolean {
    return this.stopped;
  }

  start(buffer: AudioBuffer, output: AudioNode): void {
    this.buffer = buffer;
    this.output = output;
    this.resume();
  }

  stop(): void {
    if (this.stopped) return;
    this.stopped = true;
    this.silence();
    this.onEnd?.();
  }

  pause(): void {
    this.passed = this.position;
    this.silence();
  }

  resume(): void {
    const { buffer, output } = this;
    if (this.stopped || this.node || !buffer || !output) return;
    this.node = new AudioBufferSourceNode(output.context, { buffer });
    this.node.connect(output);
    this.node.onended = () => this.stop();
    this.node.start(0, this.passed);
    this.startedAt = output.context.currentTime - this.passed;
  }

  private silence(): void {
    const { node } = this;
    if (!node) return;
    this.node = null;
    node.onended = null;
    node.stop();
    node.disconnect();
  }
}
