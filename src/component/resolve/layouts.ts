import { button, node, panel, type Tree } from '@/component/layout';

const FOOT = 120;

/** A picture over a panel that fills the rest of the page. */
const bagGround = (picture: string) =>
  [
    node('Image', { skin: `ui/bg/${picture}.jpg`, x: 0, y: 70, width: 720, height: 300 }),
    panel({ left: 14, right: 14, top: 336, bottom: FOOT, ridge: true }),
  ] as const;

/** The page of a `ResolveView`: what is to be resolved, and what that yields. */
export const resolvePage = <const More extends readonly Tree[] = []>(
  picture: string,
  label = '分解',
  more = [] as unknown as More,
) =>
  node('View', { width: 720 }, [
    ...bagGround(picture),
    node('Box', { var: 'gridBox', left: 36, right: 36, top: 360, bottom: FOOT + 176 }),
    node('Box', { var: 'colorBox', x: 52, bottom: FOOT + 126, height: 32 }),
    node('Box', { var: 'sumBox', x: 52, bottom: FOOT + 44, width: 390, height: 56 }),
    button({ var: 'resolveBtn', label, pays: true, right: 44, bottom: FOOT + 34 }),
    ...more,
  ]);

/** What lies in a bag of its own, and how much there is of what its things need. */
export const bagPage = (picture: string) =>
  node('View', { width: 720 }, [
    ...bagGround(picture),
    node('Box', { var: 'goodsBox', left: 24, top: 100, width: 176, height: 40 }),
    node('Box', { var: 'gridBox', left: 36, right: 36, top: 360, bottom: FOOT + 24 }),
  ]);
