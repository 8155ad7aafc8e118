// Serves the page with live reload, for `npm start` and `npm run kit`.
import { type ChildProcess, spawn } from 'node:child_process';
import { setTimeout as wait } from 'node:timers/promises';
import { expoCli, root } from './expo';
import { whenNpmIsGone } from './whenNpmIsGone';

type Page = {
  port: number;
  /** The server the page talks to. */
  api: string;
  /** Metro's configuration, if it isn't the app's own. */
  config?: string;
  /** Printed below the address. */
  hint?: string;
};

export function servePage({ port, api, config, hint = '' }: Page): ChildProcess {
  const { CI: _noHotReloadWithIt, ...own } = process.env;
  const env = { ...own, BROWSER: 'none', EXPO_PUBLIC_API: api, EXPO_OVERRIDE_METRO_CONFIG: config };
  const args = [expoCli, 'start', '--web', '--localhost', '--port', `${port}`];
  void tellWhereToGo(`http://localhost:${port}`, hint);
  return spawn(process.execPath, args, { cwd: root, env, stdio: ['ignore', 'inherit', 'inherit'] });
}

/** Waits until the page responds, so that Expo's output doesn't push this off the screen. */
async function tellWhereToGo(address: string, hint: string) {
  let page: Response | undefined;
  while (!(page = await fetch(address).catch(() => undefined))) await wait(200, undefined, { ref: false });
  console.log(`\n  Open ${address}\n${hint && `  ${hint}\n`}`);
  // Metro only builds a page on request, which takes half a minute at first. So don't wait for somebody to open it.
  const script = /<script src="([^"]+)"/.exec(await page.text())?.[1];
  const built = script && (await fetch(address + script).catch(() => undefined)); // the page itself shows what is wrong
  if (built) await built.body?.cancel();
}

/** If one of them ends, or this process is told to end, all of them do. */
export function endTogether(children: ChildProcess[]): void {
  const stop = () => children.forEach((child) => child.kill());
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, stop);
  for (const child of children)
    child.on('exit', (code) => {
      process.exitCode ||= code ?? 0;
      stop();
    });
  whenNpmIsGone(stop);
}
