// What tests and developers ask of the stand, over HTTP; tests in the same process call the same functions.
import type { ServerEvents } from '@contract/serverEvents';
import { bring, type Letter } from './chat/letter';
import type { Fault } from './faults';
import { registeredPhones } from './notifications/notificationsAnswers';
import { actOnOrder, publishOrder } from './order/actOnOrder';
import { anOrder, type Order } from './order/orders';
import { json, readJson, type Answer } from './reply';
import type { SessionRules } from './stand';
import { chooseQuestionnaire } from './wizard/sessions';
import type { WorldName } from './world';

type Push = { event: keyof ServerEvents; payload: never };
type Id = string | number;

export const controls: Record<string, Answer> = {
  'POST /stand/reset': (stand, request) =>
    json(stand.reset((readJson(request) as { world?: WorldName }).world)),
  'POST /stand/fault': (stand, request) => json(stand.fault(readJson(request) as Fault)),
  'POST /stand/sessions': (stand, request) => json(stand.setSessions(readJson(request) as SessionRules)),
  'POST /stand/push': (stand, request) => {
    const { event, payload } = readJson(request) as Push;
    return json(stand.push(event, payload));
  },
  'POST /stand/order': ({ world }, request) => {
    const { id, ...fields } = readJson(request) as Partial<Omit<Order, 'id'>> & { id?: Id };
    const unknown = Object.keys(fields).find((name) => !(name in anOrder()));
    if (unknown) throw new Error(`An order has no ${unknown}`);
    return json(id ? actOnOrder(world, { ...fields, id: `${id}` }) : publishOrder(world, fields));
  },
  'POST /stand/message': ({ world }, request) => json(bring(world, readJson(request) as Letter)),
  'POST /stand/questionnaire': ({ world }, request) => {
    const { name, slide } = readJson(request) as { name?: string; slide?: number };
    return json(chooseQuestionnaire(world, name, slide));
  },
  'POST /stand/clock': ({ world }, request) =>
    json({ now: new Date(world.clock.pass((readJson(request) as { pass: number }).pass)) }),
  'POST /stand/cut': (stand) => json(stand.cut()),
  'GET /stand/received': ({ received, world }) => json({ ...received, phones: registeredPhones(world) }),
  'GET /stand/codes': ({ world }) => json(world.codes),
  'GET /stand/session': (stand) => json({ token: stand.session() ?? null }),
};
