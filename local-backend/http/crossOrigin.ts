/** The app's development server has another port, so every answer is open to other origins. */
export const crossOrigin =
  (answer: (request: Request) => Promise<Response>) =>
  async (request: Request): Promise<Response> => {
    const asked = request.headers.get('access-control-request-headers');
    const response =
      request.method === 'OPTIONS' ? new Response(null, { status: 204 }) : await answer(request);
    response.headers.set('access-control-allow-origin', '*');
    response.headers.set('access-control-allow-methods', 'GET, POST, PUT');
    if (asked) response.headers.set('access-control-allow-headers', asked);
    return response;
  };
