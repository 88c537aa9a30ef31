import { skinUrl } from '@/component/layout/skins';
import { Facade, type Mediator } from '@/core/mvc';
import { Button, type Sprite } from '@/engine';
import { TextureCmd } from '@/engine/display/DrawCmd';
import { GameData } from '@/model/meta/GameData';
import { textOf } from '../play';
import { openSample, prepareSample, type Sample } from '../sample';
import { standardSources } from '../standardSources';
import { pathOf, placed } from './marks';

/** These go on by themselves. */
const TIMES = /(\d+天|\d{1,2}[:：]\d{2}([:：]\d{2})?|\d+(小時|分鐘|秒|分)|剛剛)+/g;
const DOTS = [skinUrl('redDot'), skinUrl('redDotNum')];
/** How a red dot is told. */
export const DOT = 'the dot of ';
/** What the server tells of the new day has come by then. */
const NEWS_MS = 1500;
/** A screen has come by then, if it comes at all. */
const PATIENCE_MS = 20_000;

/** What taps have done can't be done again. */
export const canBeKept = ({ allow, from, taps }: Sample) => !taps && !from && !allow?.midnight;

/**
 * What a screen that stays open over midnight tells, and what it doesn't, unlike itself opened anew. The player has made his round of
 * the day if he can, so that the next one changes something.
 */
export async function oldNews(sample: Sample): Promise<string[]> {
  const { everyday, setUp, switches } = sample;
  standardSources();
  const game = await prepareSample({ ...sample, everyday: everyday ?? !(setUp || switches) });
  const others = Facade.getMediators();
  const own = () => Facade.getMediators().filter((mediator) => !others.includes(mediator));
  await openSample(game, sample);
  // As after a second of play.
  GameData.profile.checkRefill();
  await game.press('到明天');
  await game.pass(NEWS_MS);
  const [open, kept] = [namesOf(own()), told(own().map(viewOf))];
  for (const mediator of own().reverse()) Facade.removeMediator(mediator);
  await game.rest();
  standardSources();
  game.patience = PATIENCE_MS;
  const opens = await openSample(game, sample).then(
    () => true,
    () => false,
  );
  // Some end with the day.
  if (!opens || namesOf(own()) !== open) return [];
  const anew = told(own().map(viewOf));
  return [
    ...without(kept, anew).map((text) => `midnight: still shows ${text}`),
    ...without(anew, kept).map((text) => `midnight: doesn't show ${text}`),
  ];
}

const viewOf = ({ viewComponent }: Mediator) => viewComponent;

const namesOf = (mediators: readonly Mediator[]) => mediators.map(({ constructor: { name } }) => name).join();

/** Texts, red dots and grey buttons. */
export function told(views: readonly Sprite[]): string[] {
  const drawn = new Set();
  // A page lies in the view of the screen around it, too.
  const nodes = new Set(views.flatMap((view) => placed(view).map(({ node }) => node)));
  return [...nodes].flatMap((node) => {
    const { ownGraphics: graphics } = node;
    // The light that crosses a title draws it a second time.
    if (graphics && drawn.has(graphics)) return [];
    drawn.add(graphics);
    const text = textOf(node).replace(TIMES, '…');
    // In Node no picture is drawn, and only the name tells.
    const hasDot =
      node.name === 'redDot' ||
      graphics?.cmds.some((cmd) => cmd instanceof TextureCmd && DOTS.includes(cmd.texture.url));
    return [
      ...(text ? [`"${text}"`] : []),
      ...(hasDot ? [`${DOT}${pathOf(node.parent instanceof Button ? node.parent : node)}`] : []),
      ...(node.disabled ? [`${pathOf(node)} in grey`] : []),
    ];
  });
}

function without(list: readonly string[], others: readonly string[]): string[] {
  const rest = [...others];
  return list.filter((one) => {
    const i = rest.indexOf(one);
    if (i >= 0) rest.splice(i, 1);
    return i < 0;
  });
}
