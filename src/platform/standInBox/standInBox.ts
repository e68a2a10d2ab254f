export type Choice<T> = { text: string; answer: T; main?: boolean };
export type Question = { title: string; message: string; choices: Choice<unknown>[]; answer: (value: unknown) => void };

let questions: readonly Question[] = [];
const watchers = new Set<() => void>();

function change(next: readonly Question[]): void {
  questions = next;
  watchers.forEach((watcher) => watcher());
}

/** A browser has no WeChat and no Alipay: the person in front of it says how it went there. */
export function askPerson<T>(title: string, message: string, choices: Choice<T>[]): Promise<T> {
  return new Promise((resolve) => {
    const question: Question = {
      title,
      message,
      choices,
      answer: (value) => {
        change(questions.filter((open) => open !== question));
        resolve(value as T);
      },
    };
    change([...questions, question]);
  });
}

export const openQuestion = (): Question | undefined => questions[0];

export function watchQuestions(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}
