import { existsSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import { extname, join, normalize, resolve } from 'node:path';
import { getRequestListener } from '@hono/node-server';
import { createService } from './createService';

const types: Record<string, string> = {
  '.css': 'text/css',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

const isClientPath = (path: string) => !/^\/(api|dao|web-content|site|__)/.test(path);

/** The built client: a file where there is one, else its page, which reads the address itself. */
async function clientFile(folder: string, path: string): Promise<Response> {
  const file = join(folder, normalize(decodeURIComponent(path)));
  const isThere = extname(file) && file.startsWith(folder) && existsSync(file);
  const unchanging = path.startsWith('/_expo/') || path.startsWith('/assets/');
  // Another build may bring it: a browser must not keep the page, or that there is nothing, in its place
  if (unchanging && !isThere) return new Response(null, { status: 404, headers: { 'Cache-Control': 'no-store' } });
  const found = isThere ? file : join(folder, 'index.html');
  return new Response(await readFile(found), {
    headers: {
      'Content-Type': types[extname(found)] ?? 'application/octet-stream',
      'Cache-Control': unchanging ? 'public, max-age=31536000, immutable' : 'no-cache',
    },
  });
}

/** A client that another address serves, as during development, may call the service too. */
function allowOrigin(request: Request, reply: Response): Response {
  const origin = request.headers.get('Origin');
  if (origin) {
    reply.headers.set('Access-Control-Allow-Origin', origin);
    reply.headers.set('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
    reply.headers.set('Access-Control-Allow-Headers', request.headers.get('Access-Control-Request-Headers') ?? '*');
  }
  return reply;
}

/** Starts the service on a port (0: any free one), with the built client beside it. */
export async function serve(port: number, builtClient?: string) {
  const clientFolder = builtClient && resolve(builtClient);
  const service = createService();
  const answer = async (request: Request): Promise<Response> => {
    if (request.method === 'OPTIONS') return allowOrigin(request, new Response(null, { status: 204 }));
    const { pathname } = new URL(request.url);
    if (clientFolder && isClientPath(pathname)) return clientFile(clientFolder, pathname);
    const reply = await service.handle(request);
    return allowOrigin(request, new Response(reply.body, reply));
  };
  const server = createServer(getRequestListener(answer));
  await new Promise<void>((listen, reject) => {
    server.once('error', reject);
    server.listen(port, listen);
  });
  const address = server.address();
  const taken = typeof address === 'object' && address ? address.port : port;
  const close = () => {
    server.closeAllConnections();
    return new Promise((end) => server.close(end));
  };
  return { ...service, address: `http://localhost:${taken}`, close };
}
