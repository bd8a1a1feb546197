/** `rehearse.mjs` lets Node read this before everything else. The clock is then ahead by so many milliseconds. */
const ahead = Number(process.env.CORVANTA_CLOCK_AHEAD);
const realNow = Date.now;
const now = () => realNow() + ahead;

// Tests may still put a clock of their own in its place.
Date.now = now;
globalThis.Date = new Proxy(Date, {
  construct: (target, given, made) => Reflect.construct(target, given.length > 0 ? given : [now()], made),
  apply: (target) => new target(now()).toString(),
});
