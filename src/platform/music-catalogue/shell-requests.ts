import { CatalogueFault } from './faults';

interface Waiting {
  resolve: (reply: string) => void;
  reject: (fault: unknown) => void;
  timer: ReturnType<typeof setTimeout>;
}

/** Shared by all kinds of requests, because ids must be unique for the shell. */
let sequence = 0;

/** Requests to a native shell, which answers later with the id of the request. */
export function shellRequests(kind: string, patience: number, tooLate: string) {
  const waiting = new Map<string, Waiting>();
  const end = (id: string) => {
    const request = waiting.get(id);
    clearTimeout(request?.timer);
    waiting.delete(id);
    return request;
  };
  return {
    ask(send: (id: string) => void): Promise<string> {
      const id = `${kind}-${++sequence}`;
      return new Promise((resolve, reject) => {
        const timer = setTimeout(() => end(id)?.reject(new CatalogueFault(tooLate)), patience);
        waiting.set(id, { resolve, reject, timer });
        try {
          send(id);
        } catch (fault) {
          end(id)?.reject(fault);
        }
      });
    },
    /** Late and repeated answers are ignored. */
    answer(id: unknown, reply: unknown, error?: unknown): void {
      const request = end(String(id));
      if (error) request?.reject(new CatalogueFault(String(error)));
      else request?.resolve(String(reply ?? ''));
    },
  };
}
