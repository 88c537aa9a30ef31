// Addresses of scripts are put together from texts of the network: only plain folder names and sound bases pass.

const FOLDER = /^[A-Za-z0-9_-][A-Za-z0-9._-]*$/;
const THIS_DEVICE = /^(localhost|127(\.\d+){3}|\[::1\])$/;

export const isFolderName = (text: unknown): text is string => typeof text === 'string' && FOLDER.test(text);

/** Assets come over a secure connection; a plain one only from this very device, or from where the page itself came. */
export function isAssetBase(text: unknown, pageOrigin: string): text is string {
  if (typeof text !== 'string') return false;
  try {
    const { protocol, hostname, origin } = new URL(text);
    return protocol === 'https:' || (protocol === 'http:' && (origin === pageOrigin || THIS_DEVICE.test(hostname)));
  } catch {
    return false;
  }
}

interface Places {
  version: unknown;
  libversion: unknown;
  assets: unknown;
}

/** What keeps the game from starting with these entry data, for the operator to read; null when nothing does. */
export function findFault({ version, libversion, assets }: Places, pageOrigin: string): string | null {
  for (const [name, value] of Object.entries({ version, libversion })) {
    if (!isFolderName(value)) return `"${name}" is ${JSON.stringify(value)}, and has to name a folder`;
  }
  if (!isAssetBase(assets, pageOrigin)) return `"assets" is ${JSON.stringify(assets)}, and has to begin with "https:"`;
  return assets.endsWith('/') ? null : `"assets" is ${JSON.stringify(assets)}, and has to end with "/"`;
}
