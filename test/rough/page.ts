// What `npm run rough` calls in its browser.
import type { Game } from '../play';
import { findSamples } from '../sample';
import { HARMS, Session } from './Session';
import { type Finding, tellFinding, tellStep } from './steps';

/** Real time for shortening the ways to all findings. */
const SHORTEN_MS = 20_000;
const ACCOUNTS = ['new', 'player'];

/** The browser's own clipboard takes real time, and refuses whom no hand has touched: its button would count as dead. */
Object.assign(navigator.clipboard, { writeText: async () => {} });

export interface Order {
  /** Features or samples. None: the whole game. */
  words: string[];
  seed: number;
  steps: number;
}

export interface Result {
  summary: string[];
  findings: { finding: Finding; text: string; log: string[]; photo: string }[];
}

/** The run, once it plays. */
let session: Session | undefined;

async function rough({ words, seed, steps }: Order): Promise<Result> {
  const samples = words.length ? await findSamples(words) : [];
  if (words.length && !samples.length) throw new Error(`there is no sample of ${words.join(', ')}`);
  session = new Session(seed, samples);
  if (samples.length) await session.playSamples(steps);
  else {
    for (const account of ACCOUNTS) await session.playGame(account, steps / (ACCOUNTS.length + 1));
    await session.playFeatures('player', steps / (ACCOUNTS.length + 1));
  }

  const findings: Result['findings'] = [];
  for (const finding of session.findings.values()) {
    findings.push(await show(session, await session.shorten(finding, SHORTEN_MS / session.findings.size)));
  }
  const calls = [...session.calls].map(([call, { struck, way }]) => {
    const missing = HARMS.filter((harm) => !struck.has(harm));
    return missing.length
      ? `${call} (not yet ${missing.join(', ')}; ${way.sample ?? way.account}, ${tellStep(way.steps.at(-1)!)})`
      : call;
  });
  const summary = [
    `screens: ${[...session.screens].sort().join(' ')}`,
    `calls: ${calls.sort().join(' ')}`,
    `seed ${seed}: ${session.steps} steps in ${session.runs} runs`,
  ];
  return { summary, findings };
}

/** Plays a finding's way to its end, whether the finding still shows or not. */
async function replay(finding: Finding): Promise<Result> {
  const session = new Session(finding.seed, finding.sample ? await findSamples([finding.sample]) : []);
  let run = await session.replay(finding);
  // When it was found, other games had loaded the pictures before, and screens stood there sooner.
  if (!run.findings.length) run = await session.replay(finding);
  const photo = await photograph(run.game);
  const findings = run.findings.map((finding) => ({ finding, text: tellFinding(finding), log: run.log, photo }));
  return { summary: run.log, findings };
}

async function show(session: Session, finding: Finding): Promise<Result['findings'][number]> {
  const { log, game } = await session.replay(finding, finding.title);
  return { finding, text: tellFinding(finding), log, photo: await photograph(game) };
}

async function photograph(game: Game): Promise<string> {
  await game.develop();
  return game.photo().toDataURL();
}

/** How far the run has come. */
const progress = () => session?.progress;

Object.assign(window, { rough, replay, progress });
