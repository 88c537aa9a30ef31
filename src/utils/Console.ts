/** Diagnostic lines. What only developers need is written when `ClientConfig.debug` is set: callers test that. */
export class Console {
  static info(text: any): void {
    console.info(text);
  }

  static log(text: any): void {
    console.log(text);
  }

  static debug(text: any): void {
    console.debug(text);
  }

  static error(text: any): void {
    console.error(text);
  }
}
