import { spawn, type StdioOptions } from 'node:child_process';

/** Runs Expo's command line without any call to the outside. */
export function spawnExpo(args: string[], env: object = {}, stdio: StdioOptions = 'inherit') {
  return spawn(process.execPath, [require.resolve('expo/bin/cli'), ...args], {
    stdio,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', BROWSER: 'none', ...env },
  });
}
