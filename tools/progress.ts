// Says now and then how far the tests have come, and at once which file has failed: a whole run takes a while, and a log
// has no window to look into.
import { writeSync } from 'node:fs';
import type { Reporter, TestModule } from 'vitest/node';

const EVERY_MS = 20_000;
/** Here `npm test` hands over its own output. All else that Vitest says waits for the end. */
const OUT = 3;

export default class Progress implements Reporter {
  private readonly running = new Set<string>();
  private readonly started = Date.now();
  private files = 0;
  private done = 0;
  private timer: ReturnType<typeof setInterval> | undefined;

  onTestRunStart(files: readonly unknown[]): void {
    this.files = files.length;
    this.timer = setInterval(() => this.tell(`now ${[...this.running].join(', ') || 'bundling'}`), EVERY_MS);
  }

  onTestModuleStart({ relativeModuleId }: TestModule): void {
    this.running.add(relativeModuleId);
  }

  onTestModuleEnd(file: TestModule): void {
    this.running.delete(file.relativeModuleId);
    this.done++;
    if (!file.ok()) this.tell(`failed: ${file.relativeModuleId}`);
  }

  onTestRunEnd(): void {
    clearInterval(this.timer);
  }

  private tell(what: string): void {
    const seconds = Math.round((Date.now() - this.started) / 1000);
    writeSync(OUT, `${seconds} s, ${this.done} of ${this.files} test files, ${what}\n`);
  }
}
