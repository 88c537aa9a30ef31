import type { Picture } from '../texture/Texture';
import { fileAddress } from './address';
import { showsWebp } from './webp';

/** A server that doesn't answer in this time is asked again. */
const TIME_OUT_MS = 30_000;

/** The player waits for the reason why something hasn't come. */
const ANSWERS_WITHIN_MS = 3000;

/** Waits before the second and the third try: a phone that changes its network is back within seconds. */
const RETRY_AFTER_MS = [400, 2000];

/** The server answered that there is no such file, so that another try would be in vain. */
export class Refusal extends Error {}

const NO_PICTURE = { width: 1, height: 1 } as Picture;

const admitted = new Map<string, string>();

/**
 * A name under which a picture from elsewhere can be loaded: one that a data address holds, or one of a secure host. Any
 * other address stays a path inside the folder.
 */
export function admitPicture(address: string): string {
  if (!/^(data:image\/|https:\/\/)/.test(address)) return address;
  const name = `admitted/${admitted.size}.png`;
  admitted.set(name, address);
  return name;
}

/** Pictures that the page has brought along, by the paths under which the game knows them. */
const brought = new Map<string, HTMLImageElement>();

/** Spares the line a picture that the page shows already. */
export function bringPicture(path: string, picture: HTMLImageElement): void {
  brought.set(path, picture);
}

/** Reads files from where the operator keeps them. */
export const files = {
  /** Folder of all files, with its host or on the page's own. */
  base: '',
  /** Follows every address, so that a new version isn't taken from the phone's store. */
  query: '',

  /** Where a file lies. Fails for a path that would leave the folder. */
  address(path: string): string {
    const address = admitted.get(path) ?? fileAddress(files.base, path, files.query);
    if (!address) throw new Error('the address leaves its folder');
    return address;
  },

  async json(path: string, cancel: AbortSignal): Promise<any> {
    return JSON.parse(await files.text(path, cancel));
  },

  async text(path: string, cancel: AbortSignal): Promise<string> {
    return read(path, cancel, (answer) => answer.text());
  },

  async buffer(path: string, cancel: AbortSignal): Promise<ArrayBuffer> {
    return read(path, cancel, (answer) => answer.arrayBuffer());
  },

  /** Decoded beside the game, so that a large background doesn't make it stutter. */
  async picture(path: string, cancel: AbortSignal): Promise<Picture> {
    // Without a page nothing is ever drawn, so that any picture will do.
    if (typeof createImageBitmap === 'undefined' && typeof document === 'undefined') return NO_PICTURE;
    const own = brought.get(path);
    if (own) {
      try {
        await own.decode();
        return typeof createImageBitmap === 'undefined' ? own : await createImageBitmap(own);
      } catch {
        // The operator has one, too.
      }
    }
    const blob = await read(path, cancel, (answer) => answer.blob());
    return typeof createImageBitmap === 'undefined' ? decode(blob) : createImageBitmap(blob);
  },
};

/** Every start has shown it, so that it is there unless nothing is. */
const KNOWN = 'ui/kit.json';

/** Whether the operator's server answers at all: what doesn't come then isn't lost for want of a network. */
export async function reachesFiles(): Promise<boolean> {
  const patience = new AbortController();
  const timeOut = setTimeout(() => patience.abort(), ANSWERS_WITHIN_MS);
  try {
    await fetch(files.address(KNOWN), { method: 'HEAD', cache: 'no-store', signal: patience.signal });
    return true;
  } catch {
    return false;
  } finally {
    clearTimeout(timeOut);
  }
}

/** For older phones, whose browsers decode only pictures of the page. */
async function decode(blob: Blob): Promise<Picture> {
  const image = document.createElement('img');
  image.src = URL.createObjectURL(blob);
  try {
    await image.decode();
  } finally {
    URL.revokeObjectURL(image.src);
  }
  return image;
}

async function read<T>(path: string, cancel: AbortSignal, take: (answer: Response) => Promise<T>): Promise<T> {
  const address = files.address(path);
  // A server that has a picture as WebP sends that under the same address, in a third of the bytes.
  const accept = (await showsWebp) ? 'image/webp,*/*' : '*/*';
  for (let tries = 0; ; tries++) {
    if (cancel.aborted) throw new Error('cancelled');
    const attempt = new AbortController();
    const stop = () => attempt.abort();
    const timeOut = setTimeout(stop, TIME_OUT_MS);
    cancel.addEventListener('abort', stop);
    try {
      const answer = await fetch(address, { signal: attempt.signal, headers: { accept } });
      if (answer.status >= 400 && answer.status < 500) throw new Refusal(`status ${answer.status}`);
      if (!answer.ok) throw new Error(`status ${answer.status}`);
      return await take(answer);
    } catch (fault) {
      const wait = RETRY_AFTER_MS[tries];
      if (cancel.aborted || fault instanceof Refusal || wait === undefined) throw fault;
      await new Promise((resolve) => setTimeout(resolve, wait));
    } finally {
      clearTimeout(timeOut);
      cancel.removeEventListener('abort', stop);
    }
  }
}
