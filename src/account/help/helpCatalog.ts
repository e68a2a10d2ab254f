/*
 * Turns the replies of the help service into the types the pages use. The server's field names,
 * odd spellings included, stay within these functions, so a renamed field is a change here only.
 */
import { asRecord, asRecords, asText, type Json } from '../../core/util/read';

export type Question = { id: string; text: string };
export type Category = { name: string; logo: string; questions: Question[] };
export type HelpCatalog = { suggested: Question[]; categories: Category[] };
export type HelpAnswer = { question: string; title: string; content: string };

/**
 * Shared by the suggestions and by each category, whose questions come in the same shape.
 */
function readQuestions(value: unknown): Question[] {
  return asRecords(value).map(({ id, quesName }) => ({ id: asText(id), text: asText(quesName) }));
}

export function readCatalog(reply: Json): HelpCatalog {
  const data = asRecord(reply.data);
  return {
    suggested: readQuestions(data.askInfo),
    categories: asRecords(data.quesInfo).map(({ cateName, cateLogo, askInfo }) => ({
      name: asText(cateName),
      logo: asText(cateLogo),
      questions: readQuestions(askInfo),
    })),
  };
}

/**
 * The answer's heading comes from anwsTitle, but its body from quesContent.
 */
export function readAnswer(reply: Json): HelpAnswer {
  const { quesName, anwsTitle, quesContent } = asRecord(reply.data);
  return { question: asText(quesName), title: asText(anwsTitle), content: asText(quesContent) };
}
