/** A value that tells its readers when it is replaced. Screens read it with `useLive`. */
export interface Live<T> extends Watched<T> {
  set(next: T): void;
}

export interface Watched<T> {
  readonly value: T;
  subscribe(listener: () => void): () => void;
}

export function live<T>(initial: T): Live<T> {
  let value = initial;
  const listeners = new Set<() => void>();
  return {
    get value() {
      return value;
    },
    set(next) {
      if (Object.is(next, value)) return;
      value = next;
      for (const listener of [...listeners]) listener();
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

/** A live value computed from another one whenever it is read. */
export function derived<From, To>(source: Watched<From>, work: (value: From) => To): Watched<To> {
  return {
    get value() {
      return work(source.value);
    },
    subscribe: source.subscribe,
  };
}
