import { useSyncExternalStore } from 'react';

import { QuestionCard } from './QuestionCard';
import { openQuestion, watchQuestions } from './standInBox';

/** Asks what another app would have done. */
export function StandInBox() {
  const question = useSyncExternalStore(watchQuestions, openQuestion);
  return question ? <QuestionCard question={question} /> : null;
}
