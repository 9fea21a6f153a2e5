/** A plain page that reads well on a phone, by day and by night. */
export const page = (title: string, content: string) =>
  new Response(
    `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>
  :root { color-scheme: light dark }
  body { font: 17px/1.55 system-ui, sans-serif; max-width: 34em; margin: 0 auto; padding: 2em 1.2em }
  h1 { font-size: 1.6em; line-height: 1.2 }
  a { color: light-dark(#00788f, #4fc3da) }
  input, button { font: inherit; box-sizing: border-box; width: 100%; padding: .6em; margin: .5em 0 }
</style>
<h1>${title}</h1>
${content}
</html>`,
    { headers: { 'content-type': 'text/html; charset=utf-8' } },
  );
