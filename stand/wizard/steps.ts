// The functions for each step of a questionnaire. A step names its slide, so a repeated one has no further effect.
import type { wizardRunInput } from '@contract/inputs.generated';
import type { GeoCity, WizardEvent, WizardRunError, WizardRunReply } from '../answers.generated';
import { cityAt } from '../geo/addresses';
import { findCity } from '../geo/geoAnswers';
import type { Context } from '../world';
import { findErrors, nextSlideOf, unfinishedAfter } from './checks';
import { drawSlide } from './drawSlide';
import { type GivenAnswer, questionsOf, slideWith } from './questionnaire';
import {
  beginSession,
  findSession,
  keepAnswer,
  neighbourOf,
  slideOf,
  unfinishedOf,
  type WizardSession,
} from './sessions';

type Run = { context: Context; session: WizardSession; input: wizardRunInput };
type Step = (run: Run) => Omit<WizardRunReply, 'sessionId'>;

const show = ({ context, session }: Run, slideId: number) => {
  session.slideId = slideId;
  return { result: drawSlide(context, session, slideId) };
};
const accept = (...events: WizardEvent[]) => ({
  events,
  result: { __typename: 'OkResult' as const, type: 'Ok' },
});
const closeWizard = () => accept({ __typename: 'CloseWizardEvent', type: 'CloseWizard' });
const refuse = (errors: WizardRunError[]) => ({
  errors,
  result: { __typename: 'FailResult' as const, type: 'Fail' },
});

function submit(run: Run) {
  const { session, input } = run;
  const slideId = input.nodeId ?? session.slideId;
  const errors = findErrors(session, slideId);
  if (errors.length > 0) return refuse(errors);
  const next = nextSlideOf(session, slideId);
  if (next) return show(run, next);
  if (session.questionnaire.isFilter) return closeWizard();
  return {
    events: [{ __typename: 'ShowSummaryVoverOEvent' as const, type: 'ShowSummaryVoverO' }],
    result: { __typename: 'EndResult' as const, type: 'End' },
  };
}

/** The app opens slides from summaries in these domains. */
const summaryDomains = new Set<unknown>(['VOVERO', 'VOVERO_ORDER_UPDATE']);

/** Opens the requested slide, or the one where the customer stopped. */
function open(run: Run) {
  const { context, session, input } = run;
  const chosen = input.sessionId ? undefined : context.world.toOpen.slideId;
  const asked = chosen ?? input.parameters?.nodeId ?? input.nodeId;
  const slideId = slideWith(session.questionnaire, asked) ? asked! : session.slideId;
  session.isCorrection =
    summaryDomains.has(input.parameters?.domain) && unfinishedAfter(session, slideId).length === 0;
  return show(run, slideId);
}

/** The city of the given address, if it differs from the customer's. */
function findNewCity({ context: { customer }, session }: Run, slideId: number): GeoCity | null {
  const slide = slideOf(session, slideId);
  if (!slide.movesCustomer || !customer) return null;
  const [address] = questionsOf(slide, slideId).flatMap(({ id }) => session.answers.get(id) ?? []);
  const city = address?.coords && cityAt(address.coords);
  return city && city.id !== customer.cityId ? findCity(city.id) : null;
}

function presubmit(run: Run) {
  const slideId = run.input.nodeId ?? run.session.slideId;
  const geoCity = findNewCity(run, slideId);
  const events: WizardEvent[] = geoCity
    ? [{ __typename: 'ChangeGeoCityEvent', type: 'ChangeGeoCity', geoCity }]
    : [];
  return { ...show(run, slideId), events };
}

const steps: Record<string, Step> = {
  Presubmit: presubmit,
  Submit: submit,
  Return: (run) => {
    const slideId = run.input.nodeId ?? run.session.slideId;
    return show(run, neighbourOf(run.session, slideId, 'before') ?? slideId);
  },
  CloseEditSlide: () => accept(),
  HeadlessSubmit: () => accept(),
  CloseWizard: closeWizard,
};

/** The slide's own steps contain all of its answers. Others only contain changed ones. */
function keepAnswers({ context: { world }, session, input: { method, nodeId, answers } }: Run) {
  if (!answers) return;
  const given = new Map(answers.map((each) => [each.questionId, each.answers as GivenAnswer[]]));
  if (nodeId && (method === 'Presubmit' || method === 'Submit'))
    for (const { id } of questionsOf(slideOf(session, nodeId), nodeId)) if (!given.has(id)) given.set(id, []);
  for (const [id, each] of given) keepAnswer(world, session, id, each);
}

/** If no session is requested, the customer's last one continues. */
const sessionFor = (context: Context, { sessionId }: wizardRunInput): WizardSession => {
  if (sessionId) return findSession(context, sessionId);
  const { questionnaire } = context.world.toOpen;
  return (
    unfinishedOf(context).find((session) => session.questionnaire === questionnaire) ??
    beginSession(context, questionnaire)
  );
};

export function takeStep(context: Context, input: wizardRunInput): WizardRunReply {
  const run = { context, session: sessionFor(context, input), input };
  keepAnswers(run);
  return { events: [], errors: [], ...(steps[input.method] ?? open)(run), sessionId: run.session.id };
}
