// How tests and developers control the stand over HTTP. Tests in the same process call the same functions.
import type { ServerEvents } from '@contract/serverEvents';
import { bring, type Letter } from './chat/letter';
import { type Fault, faultKinds } from './faults';
import { registeredPhones } from './notifications/notificationsAnswers';
import { actOnOrder, publishOrder } from './order/actOnOrder';
import { anOrder, type Order } from './order/orders';
import { json, readJson, type Answer, type StandRequest } from './reply';
import type { SessionRules } from './stand';
import { chooseQuestionnaire } from './wizard/sessions';
import type { WorldName } from './world';

type Push = { event: keyof ServerEvents; payload: never };
type Id = string | number;

/**
 * Parses the request. Rejects unknown fields, because a misspelt one would otherwise have no effect without anybody
 * noticing.
 */
function readWish<Wish extends object>(
  request: StandRequest,
  fields: readonly (keyof Wish & string)[],
): Wish {
  const wish = readJson(request) as Wish;
  const unknown = Object.keys(wish).find((name) => !(fields as readonly string[]).includes(name));
  if (unknown) throw new Error(`Unknown field: ${unknown}. There are: ${fields.join(', ')}`);
  return wish;
}

const faultFields = [
  'operation',
  'subscription',
  'path',
  'kind',
  'times',
  'every',
  'ms',
  'status',
  'message',
] as const;
const letterFields = ['orderId', 'profileId', 'text', 'photos', 'byCustomer', 'past', 'deletes'] as const;
const orderFields = Object.keys(anOrder()) as (keyof Order)[];

export const controls: Record<string, Answer> = {
  'POST /stand/reset': (stand, request) =>
    json(stand.reset(readWish<{ world?: WorldName }>(request, ['world']).world)),
  'POST /stand/fault': (stand, request) => {
    const fault = readWish<Fault>(request, faultFields);
    if (!faultKinds.includes(fault.kind)) throw new Error(`A fault's "kind" is ${faultKinds.join(' or ')}`);
    return json(stand.fault(fault));
  },
  'POST /stand/sessions': (stand, request) =>
    json(stand.setSessions(readWish<SessionRules>(request, ['expire', 'life', 'renewable']))),
  'POST /stand/push': (stand, request) => {
    const { event, payload } = readWish<Push>(request, ['event', 'payload']);
    return json(stand.push(event, payload));
  },
  'POST /stand/order': ({ world }, request) => {
    const { id, ...fields } = readWish<Partial<Omit<Order, 'id'>> & { id?: Id }>(request, orderFields);
    return json(id ? actOnOrder(world, { ...fields, id: `${id}` }) : publishOrder(world, fields));
  },
  'POST /stand/message': ({ world }, request) => json(bring(world, readWish<Letter>(request, letterFields))),
  'POST /stand/questionnaire': ({ world }, request) => {
    const { name, slide } = readWish<{ name?: string; slide?: number }>(request, ['name', 'slide']);
    return json(chooseQuestionnaire(world, name, slide));
  },
  'POST /stand/clock': ({ world }, request) => {
    const { pass } = readWish<{ pass: number }>(request, ['pass']);
    if (!Number.isFinite(pass)) throw new Error('"pass" is a number of milliseconds');
    return json({ now: new Date(world.clock.pass(pass)) });
  },
  'POST /stand/cut': (stand) => json(stand.cut()),
  'GET /stand/received': ({ received, world }) => json({ ...received, phones: registeredPhones(world) }),
  'GET /stand/codes': ({ world }) => json(world.codes),
  'GET /stand/session': (stand) => json({ token: stand.session() ?? null }),
};
