// One page of the browser plays many test files, too. What the games of the file before have left in it ends here.
type Own = Pick<typeof globalThis, 'Audio' | 'AudioContext' | 'createImageBitmap' | 'requestAnimationFrame'>;
const shared = globalThis as typeof globalThis & { left: AbortController; ownPage?: Own };

const { signal } = shared.left;
shared.ownPage ??= { Audio, AudioContext, createImageBitmap, requestAnimationFrame };
const {
  Audio: Player,
  AudioContext: Mixer,
  createImageBitmap: decode,
  requestAnimationFrame: nextFrame,
} = shared.ownPage;

/** A file that is over gets nothing any more: its games would go on with the next one's classes, and not know their own. */
const inTime = <T>(coming: Promise<T>) =>
  new Promise<T>((resolve, reject) => {
    coming.then(
      (value) => signal.aborted || resolve(value),
      (fault) => signal.aborted || reject(fault),
    );
  });
const { fetch } = window;
window.fetch = async (...request) => {
  const answer = await inTime(fetch(...request));
  for (const read of ['arrayBuffer', 'blob', 'json', 'text'] as const) {
    answer[read] = () => inTime(Response.prototype[read].call(answer));
  }
  return answer;
};

const { addEventListener } = EventTarget.prototype;
for (const target of [window, document, visualViewport!]) {
  target.addEventListener = (type: string, listener: any, options?: boolean | AddEventListenerOptions) => {
    const chosen = typeof options === 'object' ? options : { capture: options };
    addEventListener.call(target, type, listener, { signal, ...chosen });
  };
}
window.requestAnimationFrame = (draw) => nextFrame((now) => signal.aborted || draw(now));

// A piece that ends would give its player, which belongs to another mixer, to the next game.
const silent = { onended: null, onerror: null, oncanplaythrough: null, onplaying: null, src: '' };
window.Audio = function makePlayer(url?: string) {
  const player = new Player(url);
  signal.addEventListener('abort', () => Object.assign(player, silent));
  return player;
} as unknown as typeof Audio;

// A test file's own variables last as long as the page, and hold its last game. What weighs much in it is given back.
const pictures: WeakRef<ImageBitmap>[] = [];
window.createImageBitmap = async (...args: [any]) => {
  const picture = await inTime(decode(...args));
  pictures.push(new WeakRef(picture));
  return picture;
};
signal.addEventListener('abort', () => {
  for (const picture of pictures) picture.deref()?.close();
});
window.AudioContext = class extends Mixer {
  constructor(options?: AudioContextOptions) {
    super(options);
    signal.addEventListener('abort', () => this.close());
  }
};

for (const canvas of document.querySelectorAll('canvas'))
  canvas.getContext('webgl2')?.getExtension('WEBGL_lose_context')?.loseContext();
document.body.replaceChildren();

export {};
