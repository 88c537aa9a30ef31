export class UrlUtil {
  /** Adds "name=value" to the query. Mind the order: the value stands before the name. */
  static appendParam(url: string, value: unknown, name: string): string {
    const [address, ...anchor] = url.split('#');
    const joint = address.includes('?') ? '&' : '?';
    return [`${address}${joint}${encodeURIComponent(name)}=${encodeURIComponent(String(value ?? ''))}`, ...anchor].join(
      '#',
    );
  }

  /** Makes an address fit for a request: what was encoded before stays as it is. */
  static formatUrl(url: string): string {
    return url.trim().replace(/[^\x21-\x7e]+/g, encodeURIComponent);
  }

  /** The address without its query. */
  static clearParam(url: string): string {
    return url.replace(/\?[^#]*/, '');
  }
}
