// Addresses of scripts are put together from texts of the network: only plain folder names and sound bases pass.

const FOLDER = /^[A-Za-z0-9_-][A-Za-z0-9._-]*$/;

export const isFolderName = (text: unknown): text is string => typeof text === 'string' && FOLDER.test(text);

/** Assets come over a secure connection; a plain one only from this very device. */
export function isAssetBase(text: unknown): text is string {
  if (typeof text !== 'string') return false;
  try {
    const { protocol, hostname } = new URL(text);
    return protocol === 'https:' || (protocol === 'http:' && /^(localhost|127(\.\d+){3}|\[::1\])$/.test(hostname));
  } catch {
    return false;
  }
}
