// npm run kit: every control of the kit in its states, with live reload.
import { spawn } from 'node:child_process';
import { startStand } from '../stand/start';
import { expoCli, root } from './expo';
import { freePort } from './freePort';

const port = await freePort(Number(process.env.PORT) || 8200);
const { url } = await startStand(); // for pictures and maps
const { CI: _noHotReloadWithIt, ...own } = process.env;
const env = {
  ...own,
  BROWSER: 'none',
  EXPO_PUBLIC_API: url,
  EXPO_OVERRIDE_METRO_CONFIG: `${root}tools/kit.metro.cjs`,
} as NodeJS.ProcessEnv;
const args = [expoCli, 'start', '--web', '--localhost', '--port', `${port}`];
const page = spawn(process.execPath, args, { cwd: root, env, stdio: ['ignore', 'inherit', 'inherit'] });

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => page.kill());
page.on('exit', (code) => process.exit(code ?? 0));
// npm that is ended by a signal does not pass it on: notice that it is gone.
const parent = process.ppid;
setInterval(() => process.ppid !== parent && page.kill(), 1000).unref();

console.log(`\n  Open http://localhost:${port}\n`);
