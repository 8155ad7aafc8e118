// Serves the page with live reload, for `npm start` and `npm run kit`.
import { type ChildProcess, spawn } from 'node:child_process';
import type { Readable } from 'node:stream';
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
  const env = {
    ...own,
    BROWSER: 'none',
    EXPO_PUBLIC_API: api,
    EXPO_OVERRIDE_METRO_CONFIG: config,
    EXPO_PUBLIC_FOLDER: config && 'none', // public/index.html is for the app
    EXPO_UNSTABLE_HEADLESS: '1', // otherwise, Expo downloads a debugger, or warns that it can't
    EXPO_NO_WEB_SETUP: '0', // the line above turns it on, which prints a warning
  };
  const args = [expoCli, 'start', '--web', '--localhost', '--port', `${port}`];
  const expo = spawn(process.execPath, args, { cwd: root, env, stdio: ['ignore', 'pipe', 'inherit'] });
  void tellWhereToGo(`http://localhost:${port}`, hint, expo.stdout);
  return expo;
}

/**
 * Shows Expo's output only afterwards. It begins with a QR code and keyboard commands, none of which would work here.
 */
async function tellWhereToGo(address: string, hint: string, expoOutput: Readable) {
  expoOutput.resume();
  console.log('Building the page. The first time, this takes a minute…');
  let page: Response | undefined;
  while (!(page = await fetch(address).catch(() => undefined))) await wait(200, undefined, { ref: false });
  // Metro only builds the script on request.
  const script = /<script src="([^"]+)"/.exec(await page.text())?.[1];
  const built = script && (await fetch(address + script).catch(() => undefined)); // the page itself shows what is wrong
  if (built) await built.body?.cancel();
  console.log(`\n  Open ${address}\n${hint && `  ${hint}\n`}`);
  expoOutput.pipe(process.stdout);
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
