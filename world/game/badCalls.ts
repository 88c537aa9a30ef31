// A call that the world doesn't know, or whose arguments it can't read, is a slip of the client. The player gets a polite
// refusal, and a test would never hear of it: so it fails the test in which it was sent.

interface Watch {
  /** Why each bad call was one, by `object.method`. */
  seen: Map<string, string>;
  expected: Set<string>;
}

let watch: Watch | null = null;

export function reportBadCall(call: string, why: string): void {
  watch?.seen.set(call, why);
}

/** The test that runs sends these on purpose, or knows that nobody has built them: `expectBadCalls('clanRO.donate')`. */
export function expectBadCalls(...calls: string[]): void {
  for (const call of calls) watch?.expected.add(call);
}

/** Begins a test. What it gives ends it, and throws for a bad call that wasn't expected or an expected one that never came. */
export function watchBadCalls(): () => void {
  const { seen, expected } = (watch = { seen: new Map<string, string>(), expected: new Set<string>() });
  return () => {
    watch = null;
    const faults = [
      ...[...seen].filter(([call]) => !expected.has(call)).map(([call, why]) => `bad call ${call}: ${why}`),
      ...[...expected]
        .filter((call) => !seen.has(call))
        .map((call) => `${call} was expected to be a bad call, and was none`),
    ];
    if (faults.length) throw new Error(faults.join('\n'));
  };
}
