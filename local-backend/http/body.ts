/** The whole body of a request; nothing when it is longer than `limit` bytes. */
export const readBody = async (request: Request, limit: number): Promise<Buffer | undefined> => {
  const parts: Uint8Array[] = [];
  let length = 0;
  for await (const part of (request.body ?? []) as AsyncIterable<Uint8Array>) {
    length += part.length;
    if (length > limit) return undefined;
    parts.push(part);
  }
  return Buffer.concat(parts);
};

/** The file that a form carries under a name, if the form is whole and not too long. */
export const fileOf = async (request: Request, name: string, limit: number): Promise<File | undefined> => {
  const body = await readBody(request, limit);
  const type = request.headers.get('content-type') ?? '';
  if (!body || !type.startsWith('multipart/form-data')) return undefined;
  const form = await new Response(new Uint8Array(body), { headers: { 'content-type': type } })
    .formData()
    .catch(() => undefined);
  // React Native's types, which hold for the whole project, know no `get`.
  const file = (form as unknown as Map<string, unknown> | undefined)?.get(name);
  return file instanceof File ? file : undefined;
};
