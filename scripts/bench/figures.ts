/**
 * Holds the results of the benchmarks and the small tools that make them. A measurement is
 * repeated, reduced to a median and compared with its limit, which yields a record of ready texts
 * and a verdict that is then printed as a table row.
 */
export type Figure = { name: string; measured: string; goal: string; isMet: boolean };

export const FRAME_LIMIT_MS = 50;

/**
 * Takes the upper of two middle values: 1, 2, 3, 4 gives 3. An empty list gives NaN, which meets
 * no limit.
 */
export const median = (values: number[]): number => values.toSorted((a, b) => a - b)[values.length >> 1] ?? NaN;

/**
 * Three significant digits: 1234 shows as 1230. The verdict uses the unrounded value, so 50.04
 * shows as 50 and still misses a limit of 50.
 */
const shown = (value: number, unit: string) => `${Number(value.toPrecision(3))} ${unit}`.trim();

export const atMost = (name: string, value: number, limit: number, unit = ''): Figure => ({
  name,
  measured: shown(value, unit),
  goal: limit === 0 ? '0' : `≤ ${shown(limit, unit)}`,
  isMet: value <= limit,
});

export const holds = (name: string, isMet: boolean): Figure => ({
  name,
  measured: isMet ? 'yes' : 'no',
  goal: 'yes',
  isMet,
});

/** Runs `measure` so many times, one after another. */
export async function repeat<Result>(times: number, measure: (round: number) => Promise<Result>): Promise<Result[]> {
  const results: Result[] = [];
  for (let round = 0; round < times; round++) results.push(await measure(round));
  return results;
}

export function printFigures(figures: Figure[]): void {
  const width = Math.max(...figures.map(({ name }) => name.length));
  const line = (name: string, measured: string, goal: string, verdict = '') =>
    console.log(`${name.padEnd(width)}  ${measured.padStart(10)}  ${goal.padStart(10)}  ${verdict}`);

  line('', 'measured', 'goal');
  for (const { name, measured, goal, isMet } of figures) line(name, measured, goal, isMet ? 'ok' : 'MISSED');
}
