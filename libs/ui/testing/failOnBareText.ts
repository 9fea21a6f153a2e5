/** React Native for Web names its classes after its components. */
const isView = (element: Element | null) => /(^| )css-view-/.test(element?.getAttribute('class') ?? '');

/** The texts in a node that stand directly in a view. */
const bareTextsIn = (node: Node): string[] => {
  if (node.nodeType !== Node.TEXT_NODE) return [...node.childNodes].flatMap(bareTextsIn);
  return node.textContent && isView(node.parentElement) ? [node.textContent] : [];
};

/** A browser draws text outside `Text`, such as the 0 of `{count && …}`. A phone doesn't, so every test fails on it. */
export const failOnBareText = () => {
  const found = new Set<string>();
  const note = (changes: MutationRecord[]) => {
    for (const { addedNodes } of changes)
      for (const text of [...addedNodes].flatMap(bareTextsIn)) found.add(text);
  };
  let observer: MutationObserver;

  beforeEach(() => {
    found.clear();
    observer = new MutationObserver(note);
    observer.observe(document.body, { childList: true, subtree: true });
  });
  afterEach(() => {
    note(observer.takeRecords());
    observer.disconnect();
    if (found.size > 0)
      throw new Error(`Text outside <Text>, which a phone refuses: ${JSON.stringify([...found])}`);
  });
};
