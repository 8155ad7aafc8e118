import { registerEvent } from '@core/analytics';
import type { SlideNode } from '../model';

/** An analytics event: its name and its fields. */
export type SlideEvent = { name: string; [field: string]: unknown };

type Rule = (sent: SlideEvent, next: SlideEvent) => boolean;

/** Events that are only sent once per question while a slide is shown, such as starting to type. */
const rules: Readonly<Record<string, Rule>> = {
  wizard_input_begun: (sent, next) => sent.wizard_question_id === next.wizard_question_id,
};

/** The fields that the server wants in every event of a slide. */
function parseMeta(wizardMeta: string | null): object {
  try {
    const meta: unknown = JSON.parse(wizardMeta ?? 'null');
    return meta !== null && typeof meta === 'object' && !Array.isArray(meta) ? meta : {};
  } catch {
    return {};
  }
}

/** Sends events about a slide until another one is shown. The caller's `extra` fields override all others. */
export function createSlideAnalytics(extra: object | undefined) {
  const sent: SlideEvent[] = [];

  return function track(
    event: SlideEvent,
    slide: { node: SlideNode; wizardMeta: string | null; sessionId: string },
  ): void {
    const { node, wizardMeta, sessionId } = slide;
    const isSame = rules[event.name];
    if (isSame && sent.some((other) => other.name === event.name && isSame(other, event))) return;
    sent.push(event);
    const { name, ...fields } = event;
    registerEvent(name, {
      ...parseMeta(wizardMeta),
      wizard_slide_id: node.id,
      wizard_slide_version: node.version,
      wizard_session_id: sessionId,
      ...fields,
      tags: node.tags,
      ...extra,
    });
  };
}
