import { type ReactNode, useContext, useEffect, useRef } from 'react';
import type { Question } from '../model';
import { SlideInputSwitchControllerContext } from '../slide/inputSwitch';
import { useLayoutScrollContext } from '../slide/layoutScroll';
import { isQuestionAsAdditional } from './Question';

/** Until the slide has been scrolled to its end. */
const FOCUS_AFTER = 500;

/** Brings a question into view that an answer has added to the slide. */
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
    if (shown.current === questions) return undefined;
    shown.current = questions;
    const added = questions.find(isQuestionAsAdditional);
    if (!added) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const frame = requestAnimationFrame(() => {
      ref.current?.scrollToEnd({ animated: true });
      timer = setTimeout(() => inputs?.focus(added.id), FOCUS_AFTER);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [questions, ref, inputs]);
  return children;
}
