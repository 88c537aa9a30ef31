/** Diagnostic lines. What only developers need is written when `ClientConfig.debug` is set: callers test that. */
export class Console {
  static info(text: unknown): void {
    console.info(text);
  }

  static debug(text: unknown): void {
    console.debug(text);
  }

  static error(text: unknown): void {
    console.error(text);
  }
}
