/** Keeps the latest `limit` results of costly work, so that the same question is answered at once. */
export const remembered = <Question extends (string | number)[], Result>(
  limit: number,
  work: (...question: Question) => Result,
) => {
  const results = new Map<string, Result>();
  return (...question: Question): Result => {
    const key = question.join(' ');
    const result = results.get(key) ?? work(...question);
    results.delete(key);
    results.set(key, result);
    if (results.size > limit) results.delete(results.keys().next().value!);
    return result;
  };
};
