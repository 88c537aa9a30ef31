/** Any text as letters that survive an address or a chat. */
export class Base64 {
  static strToBase64(text: string): string {
    return btoa(Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte)).join(''));
  }

  /** Fails for what is no Base64. */
  static base64ToStr(letters: string): string {
    return new TextDecoder().decode(Uint8Array.from(atob(letters), (letter) => letter.charCodeAt(0)));
  }
}
