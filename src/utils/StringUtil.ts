/**
 * Tests, trims and compares texts that may be null or undefined.
 */
export class StringUtil {
  static hasValue(text: unknown): boolean {
    return text !== null && text !== undefined && text !== '';
  }

  /** Nothing there that one could read. */
  static isBlank(text: unknown): boolean {
    // Other types are judged by their text: 0 isn't blank, a few spaces are.
    return !StringUtil.hasValue(text) || String(text).trim() === '';
  }

  static trim(text: string | null | undefined): string {
    return text?.trim() ?? '';
  }

  static equal(a: string, b: string, ignoreCase = false): boolean {
    return a === b || (ignoreCase && a?.toLowerCase() === b?.toLowerCase());
  }
}
