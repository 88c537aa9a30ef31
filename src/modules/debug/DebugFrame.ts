const NAME = 'debugFrame';

const page = globalThis as typeof globalThis & { onWindowResize?: () => void };

/** The operators' web page over the game. It alone is heard, and it alone hears. */
export class DebugFrame {
  private readonly element = document.createElement('iframe');
  private readonly origin: string;
  private width = 0;
  private height = 0;

  constructor(
    url: string,
    private readonly hear: (text: unknown) => void,
  ) {
    const { element } = this;
    this.origin = new URL(url).origin;
    element.id = element.name = NAME;
    element.scrolling = 'no';
    element.style.cssText = 'position:fixed;left:0;top:0;border:0;z-index:20';
    element.src = url;
    this.fit();
    document.body.append(element);
    page.onWindowResize = this.fit;
    page.addEventListener('resize', this.fit);
    page.addEventListener('message', this.onMessage);
  }

  post(text: string): void {
    this.element.contentWindow?.postMessage(text, this.origin);
  }

  close(): void {
    page.removeEventListener('message', this.onMessage);
    page.removeEventListener('resize', this.fit);
    delete page.onWindowResize;
    this.element.remove();
  }

  /** The frame may have been led to another site, and the operators' site may be open in another window. */
  private readonly onMessage = ({ source, origin, data }: MessageEvent) => {
    if (source === this.element.contentWindow && origin === this.origin) this.hear(data);
  };

  private readonly fit = () => {
    const { clientWidth: width, clientHeight } = document.documentElement;
    const { paddingTop, paddingBottom } = getComputedStyle(document.body);
    const height = clientHeight - (Number.parseInt(paddingTop, 10) || 0) - (Number.parseInt(paddingBottom, 10) || 0);
    // A change of one pixel is rounding, not a new size.
    if (Math.abs(width - this.width) <= 1 && Math.abs(height - this.height) <= 1) return;
    Object.assign(this, { width, height });
    Object.assign(this.element.style, { width: `${width}px`, height: `${height}px` });
  };
}
