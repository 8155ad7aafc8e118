// What tests and developers ask of the stand, over HTTP; tests in the same process call the same functions.
import type { ServerEvents } from '@contract/serverEvents';
import type { Fault } from './faults';
import { registeredPhones } from './notifications/notificationsAnswers';
import { json, readJson, type Answer } from './reply';
import type { SessionRules } from './stand';
import type { WorldName } from './world';

type Push = { event: keyof ServerEvents; payload: never };

export const controls: Record<string, Answer> = {
  'POST /stand/reset': (stand, request) =>
    json(stand.reset((readJson(request) as { world?: WorldName }).world)),
  'POST /stand/fault': (stand, request) => json(stand.fault(readJson(request) as Fault)),
  'POST /stand/sessions': (stand, request) => json(stand.setSessions(readJson(request) as SessionRules)),
  'POST /stand/push': (stand, request) => {
    const { event, payload } = readJson(request) as Push;
    return json(stand.push(event, payload));
  },
  'POST /stand/cut': (stand) => json(stand.cut()),
  'GET /stand/received': ({ received, world }) => json({ ...received, phones: registeredPhones(world) }),
  'GET /stand/codes': ({ world }) => json(world.codes),
  'GET /stand/session': (stand) => json({ token: stand.session() ?? null }),
};
