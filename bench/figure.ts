/** One line of the benchmark's output. The goal is the highest value that is good enough. */
export interface Figure {
  name: string;
  value: number;
  goal: number;
}
