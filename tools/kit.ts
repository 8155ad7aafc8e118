// npm run kit: shows every control of the kit in all its states, with live reload.
import { startStand } from '../stand/start';
import { root } from './expo';
import { freePort } from './freePort';
import { endTogether, servePage } from './page';

const port = await freePort(Number(process.env.PORT) || 8200);
const stand = await startStand(); // for pictures and maps
const page = servePage({ port, api: stand.url, config: `${root}tools/kit.metro.cjs` });
page.on('exit', () => void stand.close());
endTogether([page]);
