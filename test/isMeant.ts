/**
 * Whether words of the command line mean a file: one of them is a folder on its path ("inn", "src/engine/ui"), or its name up
 * to the first dot. No words mean all files.
 */
export function isMeant(file: string, words: readonly string[]): boolean {
  const path = `/${file}/`;
  const names = (word: string) => path.includes(`/${word}/`) || path.includes(`/${word}.`);
  return !words.length || words.some((word) => names(word.replace(/^\.?\/|\/$/g, '')));
}
