/** The ids that the target of a path names: one or a list, as numbers or as digits. Anything else names none. */
export function idsOf(target: unknown): number[] {
  const fields = [target].flat().filter((field) => typeof field === 'number' || typeof field === 'string');
  return fields.map(Number);
}
