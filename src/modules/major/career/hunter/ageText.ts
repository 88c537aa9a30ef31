/** How old a demon is, in as few characters as tell it: "320年", "2萬年". */
export const ageText = (age: number): string => (age < 10_000 ? `${age}年` : `${Math.floor(age / 10_000)}萬年`);
