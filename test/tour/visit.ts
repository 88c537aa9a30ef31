import { Facade, type Mediator } from '@/core/mvc';
import { setFaultSink } from '@/engine';
import { setSources } from '@/engine/time/sources';
import type { Game } from '../play';
import { HEIGHTS, openSample, prepareSample, type Rule, resizeSample, type Sample } from '../sample';
import { standardSources } from '../standardSources';
import { deadButtons, underChatButton } from './buttons';
import { leftBehind, takeCensus } from './leftBehind';
import { marksOf, placed } from './marks';
import { missingPictures } from './pictures';
import { brokenTexts, textsOffStage, textsOverTexts } from './texts';

/** Messages and whatever else ends by itself have ended by then. */
const AFTERMATH_MS = 6000;

export interface Visit {
  /** What is wrong, each after the name of its rule. */
  findings: string[];
  /** The screens and pages that were open. */
  screens: readonly Mediator[];
}

/**
 * Opens a sample, holds it against the rules on each height of the stage, and closes it. One game serves all heights, since a
 * screen that sees the stage change stands as if it had opened so. `look` runs while it shows, or shows as far as it has come.
 */
export async function visit(
  sample: Sample,
  heights: readonly number[] = HEIGHTS,
  look?: (game: Game, height: number) => void,
): Promise<Visit> {
  const findings = new Set<string>();
  const find = (rule: Rule, texts: string[], where = '') => {
    if (sample.allow?.[rule]) return;
    // What is wrong on both stages is told once.
    for (const text of texts) if (!findings.has(`${rule}: ${text}`)) findings.add(`${rule}: ${text}${where}`);
  };
  let screens: readonly Mediator[] = [];
  const stopListening = hearExceptions((text) => find('exception', [text]));
  // So that a finding comes again.
  standardSources();
  try {
    let before = takeCensus();
    const game = await prepareSample(sample, heights[0], () => {
      before = takeCensus();
    });
    const stop = await openSample(game, sample).catch((fault) => `${fault}`);
    screens = Facade.getMediators();
    for (const height of heights) {
      const isFirst = height === heights[0];
      if (!isFirst) await resizeSample(game, sample, height);
      await game.develop();
      look?.(game, height);
      if (!stop) await holdAgainstRules((rule, texts) => find(rule, texts, isFirst ? '' : `, on a stage of ${height}`));
    }
    if (stop) return { findings: [...findings, `it can't be shown: ${stop}`], screens };

    await closeAll(game);
    find('leftBehind', leftBehind(before));
    const failures = game.world.lines.filter((line) => / failed: /.test(line));
    find(
      'exception',
      failures.map((line) => `in the world, ${line}`),
    );
  } catch (fault) {
    findings.add(`it can't be shown: ${fault}`);
  } finally {
    setSources(null);
    stopListening();
  }
  return { findings: [...findings], screens };
}

async function holdAgainstRules(find: (rule: Rule, texts: string[]) => void): Promise<void> {
  const sprites = placed();
  const marks = marksOf(sprites);
  find('brokenText', brokenTexts(sprites));
  find('textOffStage', textsOffStage(marks));
  find('textOverText', textsOverTexts(marks));
  find('button', [...deadButtons(sprites), ...underChatButton(sprites)]);
  find('picture', await missingPictures(sprites, marks));
}

/** Who has risen by many levels hears of what they open, one level after the other. */
const MOST_ROUNDS = 20;

/** Also those that open when others have closed. */
async function closeAll(game: Game): Promise<void> {
  let rounds = 0;
  do {
    for (const mediator of Facade.getMediators().toReversed()) Facade.removeMediator(mediator);
    await game.pass(AFTERMATH_MS);
  } while (Facade.getMediators().length && ++rounds < MOST_ROUNDS);
}

/** Hears those that the game goes on after, and those that nobody has caught. */
function hearExceptions(hear: (text: string) => void): () => void {
  const tell = (fault: unknown) => (fault instanceof Error ? fault.stack!.split('\n', 4).join('\n') : `${fault}`);
  const sink = setFaultSink((fault, place) => hear(`in ${place}, ${tell(fault)}`));
  const listening = new AbortController();
  addEventListener('error', ({ error }) => hear(tell(error)), listening);
  addEventListener('unhandledrejection', ({ reason }) => hear(tell(reason)), listening);
  return () => {
    setFaultSink(sink);
    listening.abort();
  };
}
