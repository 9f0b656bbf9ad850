import { execFileSync } from 'node:child_process';
import type { Figure } from './figure';

/** The feed's first figure once more, in a Node that only interprets, as the phone's engine does. */
export function measureFeedInterpreted(): Figure[] {
  const args = ['--max-opt=0', ...process.execArgv, 'bench/run.ts', 'feed'];
  const [line = ''] = execFileSync(process.execPath, args, { encoding: 'utf8' }).split('\n');
  const [name, value, goal] = line.split('\t');
  return [{ name: `${name}, no optimising compiler`, value: Number(value), goal: Number(goal) }];
}
