// Handles single requests. It doesn't depend on an HTTP server, so that component tests can use it instead of
// `fetch`.
import { setTimeout as wait } from 'node:timers/promises';
import { GraphQLError } from 'graphql';
import { answer, gateway, nameOf, pushSender, type Operation, type Service } from './answer';
import { readToken, renewToken, spendLogin } from './auth/sessions';
import { controls } from './control';
import { type Fault, takeFault } from './faults';
import { suggestAddresses } from './geo/findAddresses';
import { pictureAt } from './pictures/pictures';
import { json, readJson, type Answer, type Reply, type StandRequest } from './reply';
import type { Stand } from './stand';

const gate = '/brel/v2';
const tokenOf = ({ headers }: StandRequest) => /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1];

/** A form contains the operation in the parts `query` and `variables`, and each file in a separate part. */
function readOperation(request: StandRequest): Operation & { files: Record<string, File> } {
  if (typeof request.body === 'string') return { ...(readJson(request) as Operation), files: {} };
  const files: Record<string, File> = {};
  const texts: Record<string, string> = {};
  // React Native's types, which also apply here, provide no way to read a form.
  for (const [name, part] of request.body as unknown as Iterable<[string, string | File]>)
    if (typeof part === 'string') texts[name] = part;
    else files[name] = part;
  return { query: texts.query ?? '', variables: JSON.parse(texts.variables || '{}'), files };
}

const operations =
  (service: Service): Answer =>
  async ({ world }, request) => {
    const token = tokenOf(request);
    const { customer, isValid } = token ? readToken(world, token) : { isValid: true };
    if (!isValid) return json({ message: 'The session has expired' }, 401);
    const { files, ...operation } = readOperation(request);
    const context = { world, customer, origin: request.url.origin, files };
    const result = await answer(operation, context, service).catch((error: Error) => ({
      errors: [new GraphQLError(String(error), { originalError: error })],
    }));
    if ('errors' in result)
      for (const { message, originalError } of result.errors ?? []) {
        const [place = ''] = /\n +at .+/.exec(originalError?.stack ?? '') ?? [];
        console.error(`${nameOf(operation)}: ${message}${place}`);
      }
    return json(result);
  };

const session = (token: string | undefined) => (token ? json({ token }) : json({}, 401));

/** Requests from the app. They are recorded, and can be made to fail. */
const services: Record<string, Answer> = {
  [`POST ${gate}/graphql`]: operations(gateway),
  'POST /api/pushsender/graphql': operations(pushSender),
  [`POST ${gate}/auth/renew`]: ({ world }, request) => session(renewToken(world, tokenOf(request) ?? '')),
  [`POST ${gate}/auth/login`]: ({ world }, { url }) =>
    session(spendLogin(world, url.searchParams.get('key') ?? '')),
  [`POST ${gate}/analytics`]: ({ received }, request) => {
    const { events } = readJson(request) as { events: Record<string, unknown>[] };
    received.events.push(...events);
    return json();
  },
  [`POST ${gate}/clientLogger`]: ({ received }, request) => {
    received.logs.push(...(readJson(request) as Record<string, unknown>[]));
    return json();
  },
  'GET /suggest': (_stand, { url }) => {
    const [lat = 0, lon = 0] = (url.searchParams.get('near') ?? '').split(',').map(Number);
    const within = url.searchParams.get('within')?.split(',').map(Number);
    return json(suggestAddresses(url.searchParams.get('text') ?? '', { lat, lon }, within));
  },
};

/** The website and the map website aren't part of the stand, but links to their pages have to lead somewhere. */
const sitePage: Reply = {
  type: 'text/html; charset=utf-8',
  body: '<h1>Страница сайта</h1>Её показывает сайт, а не стенд.',
};

/** Records the request, and returns the operation's name. */
function record({ received }: Stand, request: StandRequest, path: string): string | undefined {
  const { method, headers } = request;
  if (!path.endsWith('/graphql')) {
    received.requests.push({ method, path, headers });
    return undefined;
  }
  const { files, ...asked } = readOperation(request);
  const operation = nameOf(asked);
  const { variables } = asked;
  received.requests.push({ method, path, headers, operation, variables, files: Object.keys(files) });
  for (const [part, { name, type, size }] of Object.entries(files))
    received.uploads.push({ part, name, type, size });
  return operation;
}

/** A slow request that the client aborts never takes effect, because it must not undo later ones. */
const arrives = ({ ms }: Fault, { signal }: StandRequest) => wait(ms, true, { signal }).catch(() => false);

/** Returns undefined for an unknown address, and "broken" if the connection should break. */
export async function answerRequest(
  stand: Stand,
  request: StandRequest,
): Promise<Reply | 'broken' | undefined> {
  const path = request.url.pathname.replace(/(?<=.)\/$/, '');
  const route = `${request.method} ${path}`;
  const control = controls[route];
  if (control) return control(stand, request);
  const service = services[route];
  if (path.startsWith('/documents/') || path === '/maps') return sitePage;
  if (!service) return pictureAt(request.url, stand.world);

  const operation = record(stand, request, path);
  const fault = takeFault(stand.faults, { path, operation });
  if (fault?.kind === 'hang') return new Promise<never>(() => {});
  if (fault?.kind === 'slow' && !(await arrives(fault, request))) return 'broken';
  if (fault?.kind === 'status') return json({ message: fault.message }, fault.status ?? 500);
  if (fault?.kind === 'graphqlError') return json({ errors: [{ message: fault.message ?? 'Failed' }] });
  const reply = await service(stand, request);
  if (fault?.kind === 'late' && !(await arrives(fault, request))) return 'broken';
  return fault?.kind === 'lostReply' ? 'broken' : reply;
}
