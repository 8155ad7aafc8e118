import { type ReactNode, useContext, useEffect, useRef } from 'react';
import type { Question } from '../model';
import { SlideInputSwitchControllerContext } from '../slide/inputSwitch';
import { useLayoutScrollContext } from '../slide/layoutScroll';
import { isQuestionAsAdditional } from './Question';

/** In milliseconds. Waits until the slide has scrolled to its end. */
const FOCUS_AFTER = 500;

/** Scrolls to a question that an answer has added to the slide. */
export function ScrollToQuestionManager({
  questions,
  children,
}: {
  questions: readonly Question[];
  children: ReactNode;
}) {
  const { ref } = useLayoutScrollContext();
  const inputs = useContext(SlideInputSwitchControllerContext);
  const shown = useRef(questions);
  useEffect(() => {
    const before = shown.current;
    shown.current = questions;
    // The server sends the complete list with every answer. Only a new question may take the focus, or the customer
    // could never leave it.
    const added = questions.find(isQuestionAsAdditional);
    if (!added || before.some(({ id }) => id === added.id)) return;
    requestAnimationFrame(() => {
      ref.current?.scrollToEnd({ animated: true });
      setTimeout(() => inputs?.focus(added.id), FOCUS_AFTER);
    });
  }, [questions, ref, inputs]);
  return children;
}
