/*
 * Starts WebKit or Firefox and lets tests drive either through the same two methods. Opening
 * follows one order for both: find a free port, start the programs, wait until the port answers,
 * then ask for a session. A command then becomes an HTTP request for WebKit's driver, or a message
 * with its length in front on Firefox's socket. If a step after the start fails, the programs are
 * ended before the fault goes on to the caller. Closing ends them too, so whoever opens a browser
 * must close it.
 */
import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { type AddressInfo, createConnection, createServer, type Socket } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import { setTimeout } from 'node:timers/promises';

/**
 * WebKit and Firefox are driven by the same commands, those of the WebDriver standard. WebKit's driver takes them over
 * HTTP, and Firefox itself over a socket, where they have names. No download is needed for either.
 */
const COMMANDS = {
  open: ['POST', '/url', 'Navigate'],
  back: ['POST', '/back', 'Back'],
  run: ['POST', '/execute/async', 'ExecuteAsyncScript'],
  tap: ['POST', '/element/:id/click', 'ElementClick'],
  type: ['POST', '/element/:id/value', 'ElementSendKeys'],
  resize: ['POST', '/window/rect', 'SetWindowRect'],
  photograph: ['GET', '/screenshot', 'TakeScreenshot'],
  tab: ['GET', '/window', 'GetWindowHandle'],
  openTab: ['POST', '/window/new', 'NewWindow'],
  goToTab: ['POST', '/window', 'SwitchToWindow'],
  closeTab: ['DELETE', '/window', 'CloseWindow'],
} as const;

export type Command = keyof typeof COMMANDS;
type Given = Record<string, unknown>;

interface Fault {
  error: string;
  message: string;
}
const failed = ({ error, message }: Fault) => new Error(`${error}: ${message}`);

/**
 * For commands on an element, the given object carries its id beside the parameters of the
 * command. An error from the browser rejects the promise.
 */
export interface Browser {
  send<Answer>(command: Command, given?: Given): Promise<Answer>;
  close(): Promise<void>;
}

/** Long enough for a busy machine. */
const PATIENCE_MS = 60_000;
/**
 * These are part of the request for the session, so they apply to the scripts and page loads in
 * it.
 */
const TIMEOUTS = { script: PATIENCE_MS, pageLoad: PATIENCE_MS };

/** WebKit opens a window, so it needs a screen, which is drawn in memory. */
export async function openWebKit(): Promise<Browser> {
  const screen = spawn('Xvfb', ['-displayfd', '3', '-screen', '0', '800x1000x24', '-nolisten', 'tcp'], {
    stdio: ['ignore', 'ignore', 'ignore', 'pipe'],
  });
  // Xvfb picks a free display itself and writes its number to descriptor 3 once it is ready, so
  // this line also waits for the screen.
  const [display] = await once(createInterface(screen.stdio[3] as Socket), 'line');
  const port = await freePort();
  // Nobody but the game is shown, and as root on a server the sandbox doesn't start.
  const env = { ...process.env, DISPLAY: `:${display}`, WEBKIT_DISABLE_SANDBOX_THIS_IS_DANGEROUS: '1' };
  const driver = spawn('WebKitWebDriver', [`--port=${port}`], { env, stdio: 'ignore' });
  // Without its screen, the browser closes in any case.
  const leave = () => end(driver, screen);
  // This connection only shows that the driver is listening. It is dropped, because each command
  // makes its own request.
  await orLeave(reach(port), leave).then((socket) => socket.destroy());

  async function ask<Answer>(
    method: string,
    path: string,
    given?: Given,
    patience = 2 * PATIENCE_MS,
  ): Promise<Answer> {
    const body = given && JSON.stringify(given);
    // The usual patience is 120 seconds, twice the timeouts of the session, so the driver can
    // report a slow script or page before the request is given up.
    const signal = AbortSignal.timeout(patience);
    const answer = await fetch(`http://127.0.0.1:${port}/session${path}`, { method, body, signal });
    const { value } = (await answer.json()) as { value: Answer & Fault };
    if (!answer.ok) throw failed(value);
    return value;
  }
  const capabilities = { alwaysMatch: { timeouts: TIMEOUTS } };
  const { sessionId } = await orLeave(ask<{ sessionId: string }>('POST', '', { capabilities }), leave);
  return {
    // The id belongs in the path and the rest in the body: a tap with the id "abc" is a POST to
    // /element/abc/click with the body {}. GET and DELETE get no body, as fetch refuses one with
    // GET.
    send(command, { id, ...given }: Given = {}) {
      const [method, path] = COMMANDS[command];
      return ask(
        method,
        `/${sessionId}${path.replace(':id', String(id))}`,
        method === 'POST' ? given : undefined,
      );
    },
    async close() {
      // The session gets five seconds to end. A failure here is ignored, because the programs are
      // killed next in any case.
      await ask('DELETE', `/${sessionId}`, undefined, 5_000).catch(() => {});
      await leave();
    },
  };
}

export async function openFirefox(): Promise<Browser> {
  const profile = await mkdtemp(join(tmpdir(), 'corvanta-firefox-'));
  const port = await freePort();
  const settings = { 'marionette.port': port, 'ui.prefersReducedMotion': 1 };
  const lines = Object.entries(settings).map(([name, value]) => `user_pref("${name}", ${value});\n`);
  // Firefox reads this file when it starts, so it must be complete before then. It is how Firefox
  // learns the port.
  await writeFile(join(profile, 'user.js'), lines.join(''));
  const firefox = spawn('firefox-esr', ['--marionette', '--headless', '--no-remote', '--profile', profile], {
    stdio: 'ignore',
  });
  // Firefox has to be gone before its profile is removed, or it could still write there.
  const leave = async () => {
    await end(firefox);
    await rm(profile, { recursive: true, force: true, maxRetries: 5 });
  };
  const socket = await orLeave(reach(port), leave);
  const answers = messages(socket);
  // Firefox speaks first, with a greeting. Unless it is taken out here, the first command would
  // get it as its answer.
  await orLeave(answers.next(), leave);

  let asked = 0;
  async function ask<Answer>(name: string, given: Given = {}): Promise<Answer> {
    // Commands start with 0 and answers with 1, each followed by the command's number. That number
    // isn't compared: answers go to the callers in the order in which they asked.
    const text = JSON.stringify([0, ++asked, `WebDriver:${name}`, given]);
    // The length counts bytes, not characters. For example, going back as the second command is
    // sent as 25:[0,2,"WebDriver:Back",{}].
    socket.write(`${Buffer.byteLength(text)}:${text}`);
    const { value } = await answers.next();
    const [, , fault, answer] = value as [1, number, Fault | null, Answer | { value: Answer }];
    if (fault) throw failed(fault);
    // Some results come wrapped in an object with a value and others, such as a new tab's handle,
    // come bare. Both reach the caller unwrapped.
    return answer instanceof Object && 'value' in answer ? (answer.value as Answer) : (answer as Answer);
  }
  await orLeave(ask('NewSession', { capabilities: { alwaysMatch: { timeouts: TIMEOUTS } } }), leave);
  return {
    send: (command, given) => ask(COMMANDS[command][2], given),
    async close() {
      socket.destroy();
      await leave();
    },
  };
}

/** A browser that refuses to begin would run on after the tests. */
async function orLeave<Answer>(step: Promise<Answer>, leave: () => Promise<void>): Promise<Answer> {
  try {
    return await step;
  } catch (fault) {
    await leave();
    throw fault;
  }
}

/** Firefox writes the length of each message before it. */
async function* messages(socket: Socket): AsyncGenerator<unknown, never> {
  // A piece from the socket can hold half a message or several, so whatever isn't complete yet is
  // kept here for the next piece.
  let unread = Buffer.alloc(0);
  for await (const piece of socket) {
    unread = Buffer.concat([unread, piece]);
    for (;;) {
      const start = unread.indexOf(':') + 1;
      const end = start + Number(unread.toString('latin1', 0, start - 1));
      // With "2:{}3:" unread, start is 2 and end is 4, so {} is handed out. Then "3:" is left,
      // whose end of 5 lies beyond its 2 bytes, and the loop waits for more. Without a colon,
      // start is 0.
      if (start === 0 || unread.length < end) break;
      yield JSON.parse(unread.toString('utf8', start, end));
      unread = unread.subarray(end);
    }
  }
  // A command that is still waiting fails with this instead of waiting forever.
  throw new Error('Firefox has closed');
}

/**
 * Port 0 lets the system choose. The number is read before the server closes, because a closed
 * server has no address, and closing frees the port for the browser.
 */
async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  server.close();
  return port;
}

/** Browsers listen a moment after they were started. */
async function reach(port: number): Promise<Socket> {
  const start = Date.now();
  for (;;) {
    // Each try needs a new socket, since a refused one is finished. After a minute of refusals,
    // the last one is thrown.
    const socket = createConnection(port, '127.0.0.1');
    try {
      await once(socket, 'connect');
      return socket;
    } catch (fault) {
      if (Date.now() - start > PATIENCE_MS) throw fault;
      await setTimeout(100);
    }
  }
}

async function end(...programs: ChildProcess[]): Promise<void> {
  for (const program of programs) {
    // A program that has already ended won't send another exit event, so waiting for it would
    // never finish.
    if (program.exitCode !== null || program.signalCode !== null) continue;
    program.kill('SIGKILL');
    await once(program, 'exit');
  }
}
