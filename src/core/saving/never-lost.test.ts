import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, project, song } from '../../../testing/careers';
import { freshPages } from '../../../testing/fresh-pages';
import { type MemoryStore, memoryStore } from '../../../testing/memory-store';
import { wholeText } from '../../platform/store/json';
import { seededChance } from '../chance';
import { type ImageStore, isDataImage, pictureUnder } from '../images/picture';
import { pathKey } from '../images/picture-places';
import { imageRecords } from '../images/stored-pictures';
import type { Career } from '../record/career';

/**
 * Lives on phones that are nearly full, refuse, hang and close the game at any moment. Players do in them what players do:
 * covers for whole albums, past weeks, going back, backups, reloads. What must hold after each of them stands in
 * `save-game.ts`, and the names of the faults below say it again.
 *
 * `LIFE=123` plays only that life again, `LIVES=20000` plays more of them.
 */

const { LIFE, LIVES = '300', FIRST = '1' } = process.env;
const SEEDS = LIFE
  ? [Number(LIFE)]
  : Array.from({ length: Number(LIVES) }, (_, place) => Number(FIRST) + place);

/** What a player sees of a career at one moment. Money tells the moments apart. */
interface Moment {
  cash: number;
  /** The texts of the song that is being made, as they were while nothing else changed. */
  drafts: Set<string>;
  pictures: Map<string, string | null>;
}

interface Slot {
  moments: Moment[];
  /** The place of the last moment that the game has called stored. */
  confirmed: number;
  /** Pictures that were stored, with their places. As long as they are shown there, they stay. */
  safe: Set<string>;
  /** All that the career has ever shown, with its place. A past week may show a later picture. */
  shown: Set<string>;
  backup?: { text: string; moment: Moment };
  /** The store has refused the career or pictures since it was last opened. */
  wasRefused?: boolean;
}

class Fault extends Error {}

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('on whatever phone, no life loses what the rules of saving promise', {
  timeout: 36_000_000,
}, async () => {
  const openPage = await freshPages();
  const faults = new Map<string, number[]>();
  for (const seed of SEEDS) {
    for (const level of ['info', 'warn', 'error'] as const) {
      vi.spyOn(console, level).mockImplementation(LIFE ? console.log : () => {});
    }
    const fault = await new Life(seed, openPage).play().catch((thrown) => thrown);
    vi.clearAllTimers();
    vi.restoreAllMocks();
    if (fault) {
      const what = fault instanceof Fault ? fault.message : String(fault.stack);
      faults.set(what, [...(faults.get(what) ?? []), seed]);
    }
  }
  expect([...faults].map(([what, seeds]) => `${seeds.length} x ${what}: LIFE=${seeds.slice(0, 5)}`)).toEqual(
    [],
  );
});

const CAREER = (slot: number) => `gameState_slot_${slot}`;
const WEEK = /^mogul_timeline/;
/** A photo that fills its frame, and the room that past weeks leave for one. */
const LARGE = 250_000;

/** The industry of these lives has no artists. */
const SMALLEST_WORLD = 37;

/** Two pictures of the same length must differ nearly everywhere, as real ones do. */
const NOISE = noise(2 * LARGE);

function noise(length: number): string {
  const next = seededChance(1);
  let text = '';
  while (text.length < length) text += next().toString(36).slice(2);
  return text;
}

class Life {
  next: () => number;
  below = (count: number) => Math.floor(this.next() * count);
  oneIn = (count: number) => this.below(count) === 0;
  isShell: boolean;
  saysRoom: boolean;
  /** There was too little room for something, at some time. */
  isTight = false;
  store = memoryStore();
  device = new Map<string, string>();
  slots = [1, 2].map((): Slot => ({ moments: [], confirmed: -1, safe: new Set(), shown: new Set() }));
  serial = 100;
  page!: ReturnType<Awaited<ReturnType<typeof freshPages>>>;
  slot = 1;
  draft = '';
  /** Pictures of the open career that the store could not read. They are still its own. */
  unread = new Map<string, string>();
  isUnread = false;
  /** Places whose new pictures could not be read, and may or may not be there the next time. */
  unsure = new Set<string>();

  constructor(
    seed: number,
    readonly openPage: Awaited<ReturnType<typeof freshPages>>,
  ) {
    this.next = seededChance(seed * 7_919 + 20_261_223);
    this.isShell = this.oneIn(4);
    this.saysRoom = !this.isShell && !this.oneIn(3);
    this.fill();
  }

  log(...what: unknown[]) {
    if (LIFE) console.log('·', ...what);
  }

  /** The player takes photos, or deletes some. */
  fill() {
    const left = [10_000, 40_000, 100_000, 200_000, 400_000, 800_000, 4_000_000, 8_000_000][this.below(12)];
    this.store.limit(left ?? Number.POSITIVE_INFINITY);
    this.isTight ||= left !== undefined;
    this.log('room', left);
  }

  goForPhotos() {
    this.fill();
    this.page.tryPicturesAgain();
  }

  get past(): Slot {
    return this.slots[this.slot - 1]!;
  }

  async play() {
    const pages = 3 + this.below(3);
    for (let page = 0; page < pages; page++) {
      await this.open();
      for (let action = 3 + this.below(10); action > 0; action--) {
        await this.act();
        await this.pass(this.oneIn(2) ? this.below(60) : this.below(8_000));
        if (this.seenFault) throw new Fault(this.seenFault);
        if (this.page.isShort() && !this.isTight)
          throw new Fault('past weeks gave way, though there is endless room');
      }
      if (this.oneIn(2)) await this.rest();
      if (this.oneIn(2)) this.flush();
      await this.pass(this.oneIn(2) ? 0 : this.below(300));
      await this.kill();
    }
    this.store.calm();
    await this.open();
    await this.rest();
    await this.kill();
    await this.open();
  }

  pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

  async until<T>(promise: Promise<T>, limit = 400_000): Promise<T> {
    let isDone = false;
    const end = () => {
      isDone = true;
    };
    promise.then(end, end);
    for (let ms = 0; !isDone && ms < limit; ms += 50) await this.pass(50);
    if (!isDone) throw new Fault('the game waits for ever');
    return promise;
  }

  /** A browser often still carries out what it was sent. */
  async kill() {
    const never = () => new Promise<never>(() => {});
    Object.assign(this.store, { save: never, saveSerialized: never, merge: never, remove: never });
    this.device = new Map(this.device);
    if (this.oneIn(2)) await this.pass(30_000);
    const left = this.store.left();
    this.store = this.store.crash();
    this.store.limit(left);
    const now = Date.now() + 1_000;
    vi.useRealTimers();
    vi.useFakeTimers({ now });
    this.log('killed');
  }

  async open() {
    const { store, device, below, isShell } = this;
    store.isNative = () => isShell;
    if (isShell) store.trouble = () => null;
    // Browsers take a moment to make a text smaller.
    else store.pack = (json) => new Promise((resolve) => setTimeout(resolve, below(500), wholeText(json)));
    this.watchWeeks(store);
    vi.stubGlobal('localStorage', {
      getItem: (name: string) => device.get(name) ?? null,
      setItem: (name: string, value: string) => this.store === store && device.set(name, value),
      removeItem: (name: string) => this.store === store && device.delete(name),
    });
    const page = this.openPage();
    this.page = page;
    this.draft = '';
    page.setPage({ showToast: (...told) => this.log(...told) });
    page.setStore(store);
    page.beforeSave.set([['a song in the making', () => this.keepDraft()]]);
    await this.until(page.loadAppStateFromNative());
    this.slot = 1 + below(2);
    this.isUnread = this.oneIn(4);
    // Not the portrait: an older one would stand in for it.
    if (this.isUnread) store.reads([/gameImages/, /gameImages.*c\d$/][below(2)]!).refuse(1 + below(4));
    await this.enter();
    this.past.wasRefused = this.isStuck = false;
    store.calm();
  }

  /** Opens the career of the slot, or begins one. */
  async enter() {
    const { page, slot, past } = this;
    page.appState.currentSlot = slot;
    this.tell();
    const outcome = await this.until(page.loadSavedGame());
    this.log('opened', slot, outcome, page.state.cash, page.state.songs.map(({ id }) => id).join());
    if (outcome !== 'ready') {
      if (past.confirmed >= 0) throw new Fault('a career is gone');
      page.replaceState(career({ name: `Artist ${slot}`, saveSlot: slot, cash: this.serial++ }));
      Object.assign(page.session, { isReady: true, hasImages: true });
      past.moments = [];
    } else this.compare();
    this.unread.clear();
    this.unsure.clear();
    const at = past.moments.findLastIndex(({ cash }) => cash === page.state.cash);
    const then = past.moments[at]?.pictures;
    for (const [place, now] of then ? seen(page.state) : []) {
      const picture = then?.get(place);
      if (now !== null || picture === null) continue;
      if (picture && this.isSafe(place, picture)) this.unread.set(place, picture);
      else if (this.isUnread || !picture) this.unsure.add(place);
    }
    past.moments = past.moments.slice(0, at + 1);
    past.confirmed = Math.min(past.confirmed, at);
    this.note();
  }

  /** What the store says about the pictures of the slot. */
  tell() {
    if (!LIFE) return;
    const short = (value: unknown): unknown =>
      typeof value === 'string'
        ? value.slice(-16)
        : value && typeof value === 'object'
          ? Object.fromEntries(Object.entries(value).map(([key, each]) => [key.slice(0, 30), short(each)]))
          : value;
    const { pictures } = (this.store.stored(CAREER(this.slot)) ?? {}) as { pictures?: object };
    const keys = Array.from({ length: 12 }, (_, bucket) => `gameImages_slot_${this.slot}_c${bucket}`);
    this.log('new', JSON.stringify(short(pictures)));
    this.log(
      'buckets',
      JSON.stringify(short(Object.assign({}, ...keys.map((key) => this.store.stored(key))))),
    );
    this.log('portrait', short(this.store.stored(`avatar_slot_${this.slot}`)));
  }

  isSafe = (place: string, picture: string) => this.past.safe.has(`${place} ${picture}`);

  compare() {
    const { past, page } = this;
    const at = past.moments.findLastIndex(({ cash }) => cash === page.state.cash);
    if (at < 0) throw new Fault('a career that never was');
    if (at < past.confirmed) throw new Fault('an older career came back');
    const then = past.moments[at]!;
    const draft = String(page.state.bio ?? '');
    if (!then.drafts.has(draft)) throw new Fault('a save without the song that is being made');
    this.comparePictures(then, 'after a reload');
  }

  comparePictures(then: Moment, when: string, isRestored = false) {
    const now = seen(this.page.state);
    const mayLack = this.isTight || this.past.wasRefused;
    // Pictures that can't be read now are there the next time.
    const stored = this.storedPictures();
    const isUnread = (place: string, picture: string | null) =>
      isRestored ? pictureUnder(stored, place) === picture : this.isUnread;
    for (const [place, picture] of then.pictures) {
      const found = now.get(place);
      if (found === picture || (found === null && isUnread(place, picture))) continue;
      this.log(place, 'was', picture?.slice(-9), 'and is', found?.slice(-9));
      if (picture === null) throw new Fault(`a picture of another time ${when}`);
      if (this.isSafe(place, picture)) throw new Fault(`a stored picture is lost ${when}`);
      if (!mayLack) throw new Fault(`a new picture is lost ${when}`);
    }
    if (!isRestored) this.keepSafe(this.past, now);
  }

  keepDraft() {
    this.page.state.bio = this.draft;
  }

  /** The player has changed something, and this is what they see now. */
  note(drafts = [this.draft, String(this.page.state.bio ?? '')]) {
    const { state } = this.page;
    const shown = [...seen(state)].filter(([place, picture]) => picture || !this.unsure.has(place));
    const pictures = new Map(shown.map(([place, now]) => [place, now ?? this.unread.get(place) ?? null]));
    this.log(state.cash, state.songs.map(({ id }) => id).join());
    for (const [place, picture] of pictures) if (picture) this.past.shown.add(`${place} ${picture}`);
    this.past.moments.push({ cash: state.cash, drafts: new Set(drafts), pictures });
  }

  picture() {
    const size = this.oneIn(12) ? LARGE : [400, 3_000, 12_000, 30_000, 60_000][this.below(5)]!;
    const own = `${this.serial}.${this.next().toString(36).slice(2)}`;
    const start = this.below(NOISE.length - size);
    return `data:image/jpeg;base64,${NOISE.slice(start, start + size)}${own}`;
  }

  change(act: (state: Career) => unknown) {
    const { state } = this.page;
    act(state);
    state.cash = this.serial++;
    this.note([this.draft, String(state.bio ?? '')]);
    if (this.oneIn(5)) this.page.hurrySave({ isFrequent: this.oneIn(2) });
    this.page.saveGame();
  }

  flush() {
    const { past } = this;
    const { length } = past.moments;
    const { moments } = past;
    this.log('flush');
    return this.page.flushSaveNow().then((isSafe) => {
      if (isSafe && moments === past.moments) this.confirm(past, length - 1);
      return isSafe;
    });
  }

  confirm(past: Slot, at: number) {
    past.confirmed = Math.max(past.confirmed, at);
    this.keepSafe(past, past.moments[at]?.pictures ?? new Map());
  }

  keepSafe({ safe }: Slot, pictures: Moment['pictures']) {
    for (const [place, picture] of pictures) if (picture) safe.add(`${place} ${picture}`);
  }

  act() {
    const { page, store, below, oneIn } = this;
    const id = this.serial++;
    const actions: [string, () => unknown][] = [
      ['a song', () => this.change(({ songs }) => songs.push(song({ id, coverArt: this.picture() })))],
      ['an album', () => this.change((state) => this.makeAlbum(state, id))],
      [
        'another cover',
        () =>
          this.change(
            ({ songs }) =>
              songs.length && Object.assign(songs[below(songs.length)]!, { coverArt: this.picture() }),
          ),
      ],
      [
        'a song less',
        () =>
          this.change(
            ({ songs }) => songs.length && page.purgeSongsFromCareer([songs[below(songs.length)]!.id]),
          ),
      ],
      ['an album less', () => this.change(({ projects }) => page.removeProjects(projects.slice(0, 1)))],
      ['a portrait', () => this.change((state) => Object.assign(state, { avatar: this.picture() }))],
      [
        'a post',
        () => this.change(({ avatar, posts }) => posts.unshift({ id, pfp: avatar } as (typeof posts)[0])),
      ],
      [
        'a background',
        () => this.change(({ settings }) => Object.assign(settings, { homeBgImage: this.picture() })),
      ],
      ['no background', () => this.removeBackground()],
      ['a community', () => this.change((state) => this.foundCommunity(state))],
      ['work on a song', () => this.work()],
      ['a week', () => this.playWeek()],
      ['a week', () => this.playWeek()],
      ['a week', () => this.playWeek()],
      ['a week', () => this.playWeek()],
      ['a protected week', () => this.until(page.mogulCaptureNow())],
      ['back', () => this.goBack()],
      ['a backup', () => this.exportBackup()],
      ['a restore', () => this.restore()],
      ['photos', () => oneIn(3) && this.goForPhotos()],
      ['trouble', () => trouble(store, below)],
      ['trouble', () => trouble(store, below)],
      ['no trouble', () => store.calm()],
      ['a look away', () => void this.flush()],
      ['the safety net', () => page.saveNowAndThen()],
    ];
    const [name, run] = actions[below(actions.length)]!;
    this.log(name);
    return run();
  }

  makeAlbum({ songs, projects }: Career, id: number) {
    const coverArt = this.picture();
    projects.push(project({ id, coverArt }));
    for (let track = 0; track < 12; track++) songs.push(song({ id: this.serial++, coverArt, project: id }));
  }

  /** Its picture is a text, also if there is none. */
  foundCommunity(state: Career) {
    const img = this.oneIn(3) ? '' : this.picture();
    state.myCommunity = { name: 'Tide Pool', img, members: 5, posts: [], restricted: false };
  }

  removeBackground() {
    this.unread.delete('homeBackground');
    this.unsure.delete('homeBackground');
    this.change(({ settings }) => Object.assign(settings, { homeBgImage: null }));
    void this.page.keepPicture('homeBackground', null);
  }

  async work() {
    const { page, past } = this;
    for (let tap = this.below(12); tap >= 0; tap--) {
      this.draft = `draft ${this.serial++}`;
      past.moments.at(-1)!.drafts.add(this.draft);
      page.saveOnceSettled();
      if (this.oneIn(2)) page.saveGame();
      await this.pass(100 + this.below(2_000));
    }
  }

  async playWeek() {
    const { page } = this;
    for (let weeks = 1 + this.below(4); weeks > 0; weeks--) {
      await this.until(page.readyForWeek());
      page.mogulCaptureTimelineSnapshot(page.copyCareer());
      this.change((state) => {
        state.week += 1;
      });
      void this.flush();
      await this.pass(this.below(5_000));
    }
  }

  async goBack() {
    const { page, past, slot } = this;
    const points = page.timelineOf(slot);
    const point = points[this.below(points.length)];
    if (!point) return;
    const then = past.moments.findLast(({ cash }) => cash === point.cash);
    const before = page.state;
    this.store.calm();
    // The game may be closed on the way, and then the player finds the one or the other.
    if (then) past.moments.push(then);
    await this.until(page.mogulConfirmRestore(point.key));
    if (page.state === before) {
      if (then) past.moments.pop();
      return;
    }
    this.log('back to', point.week, page.state.cash);
    if (page.state.cash !== point.cash) throw new Fault('another week than the one that was chosen');
    const now = seen(page.state);
    for (const [place, picture] of then?.pictures ?? []) {
      const found = now.get(place);
      if (found === picture || past.shown.has(`${place} ${found}`)) continue;
      // A background that the player has removed is gone from past weeks, too.
      if (place === 'homeBackground' && found === null) continue;
      this.log(place, 'was', picture?.slice(-9), 'and is', found?.slice(-9));
      if (!this.isTight && !this.isShell) throw new Fault('a past week without a picture');
    }
    this.readAnew();
    past.moments = [];
    past.confirmed = 0;
    // The song that is being made comes with the next save.
    this.note([...(then?.drafts ?? []), this.draft]);
    // For the others there was no room, and the player has heard of them.
    const missing = new Set(this.missing().map(([place]) => place));
    this.keepSafe(past, new Map([...now].filter(([place]) => !missing.has(place))));
  }

  async exportBackup() {
    const { past, page, slot } = this;
    let text = '';
    vi.stubGlobal('Android', {
      exportSave: (_name: string, json: string) => {
        text = json;
        return 'Downloads';
      },
    });
    const moment = past.moments.at(-1)!;
    await this.until(page.exportBackup(slot));
    vi.stubGlobal('Android', undefined);
    if (text) past.backup = { text, moment };
  }

  async restore() {
    const { page, slot } = this;
    const { backup } = this.slots[this.below(2)]!;
    if (!backup) return;
    const target = 1 + this.below(2);
    const past = this.slots[target - 1]!;
    // What a backup lacks stays as it was.
    const shown = [...backup.moment.pictures].filter(([, picture]) => picture !== null);
    const moment = { ...backup.moment, pictures: new Map(shown) };
    past.moments.push(moment);
    const { safe } = past;
    past.safe = new Set();
    const before = page.state;
    await this.until(page.restoreBackup(page.checkBackup(backup.text), target));
    this.log('restored into', target, page.state.cash, before.cash);
    const stored = this.store.stored(CAREER(target)) as { state: Career } | null;
    if (stored?.state.cash !== backup.moment.cash) {
      past.moments.pop();
      past.safe = safe;
      return;
    }
    past.moments = [moment];
    past.confirmed = 0;
    if (target !== slot) return;
    // It was refused for lack of room, and the same career was there already.
    if (page.state === before) return;
    this.comparePictures(moment, 'in a restored backup', true);
    this.readAnew();
    this.note();
  }

  /** What the week itself lacks may have another picture, also if that can't be read now. */
  readAnew() {
    this.unread.clear();
    for (const [place, picture] of seen(this.page.state)) if (!picture) this.unsure.add(place);
  }

  /** Nothing happens for two minutes. Then everything is stored, or the game says what isn't, and why. */
  async rest() {
    const { page, store, slot } = this;
    store.calm();
    await this.pass(20_000);
    const weeks = () => [1, 2].flatMap((each) => page.timelineOf(each));
    const before = weeks();
    this.isResting = true;
    await this.pass(100_000);
    const isSafe = await this.until(this.flush());
    const isWaiting = !isSafe && this.missing().length > 0;
    await this.pass(3_000);
    // Pictures that were refused just now are tried again after a minute.
    if (isWaiting) await this.pass(100_000);
    this.isResting = false;
    if (this.seenFault) throw new Fault(this.seenFault);
    const told = page.saveTrouble.value;
    const core = this.sizeOfCareer();
    const stored = store.stored(CAREER(slot)) as { state: Career } | null;
    this.log(
      'weeks',
      JSON.stringify(weeks().map(({ key, size }) => [key, size])),
      store.requests.findLast(({ key }) => WEEK.test(key))?.operation,
    );
    this.log('rested', isSafe, told, store.left(), core);
    this.log(
      'missing',
      this.missing().map(([place, picture]) => `${place} ${picture.slice(-9)}`),
    );

    const missing = this.missing();
    const lost = before.filter(({ key }) => !weeks().some((point) => point.key === key));
    if (lost.some(({ bookmarked }) => bookmarked) && weeks().some(({ bookmarked }) => !bookmarked))
      throw new Fault('a marked week went before others');

    if (stored?.state.cash !== page.state.cash) {
      // Marked weeks only give way to a new one.
      const weeksLeft = stored?.state.week === page.state.week ? this.unmarked() : WEEK;
      if (this.weeksHelp(CAREER(slot), this.sizeOfCareer(false), weeksLeft))
        throw new Fault('a week is not stored, though past weeks could make room');
      if (told?.missing !== 'career') throw new Fault('a week is not stored, and nobody says so');
      return;
    }
    const others = this.unmarked();
    const hasRoomFor = (length: number) =>
      store.wouldFit('', 4 * (core + length), this.isShell ? /^$/ : others);
    if (missing.length === 0) {
      const shown = [...seen(page.state).values()].filter((picture) => picture !== null);
      const isStuck =
        (told?.missing === 'career' && !this.weeksHelp(CAREER(slot), core)) ||
        (told?.missing === 'charts' && !store.wouldFit('', SMALLEST_WORLD, others)) ||
        // What the store keeps without saying so is sent again, and the portrait is stored twice.
        (told?.missing === 'pictures' && !hasRoomFor(Math.max(...shown.map(({ length }) => length))));
      if (told && !isStuck) throw new Fault(`says that ${told.missing} are missing, and nothing is`);
      if (!isSafe && !isWaiting && !isStuck && store.left() > 100_000)
        throw new Fault('everything is stored, and a save says no');
      return;
    }
    if (!told) throw new Fault('a picture is not stored, and nobody says so');
    if (missing.some(([place, picture]) => this.isSafe(place, picture)))
      throw new Fault('a stored picture gave way');
    if (hasRoomFor(Math.min(...missing.map(([, { length }]) => length))))
      throw new Fault('a picture is not stored, though there is room');
  }

  /** The pictures that the player would not find after a reload, by their places. */
  missing(): [string, string][] {
    const found = this.storedPictures();
    const shown = [...seen(this.page.state)].filter((each): each is [string, string] => each[1] !== null);
    return shown.filter(([place, picture]) => pictureUnder(found, place) !== picture);
  }

  storedPictures(): ImageStore {
    const { store, slot } = this;
    const { pictures } = (store.stored(CAREER(slot)) ?? {}) as { pictures?: ImageStore };
    const found: ImageStore = Object.assign({}, ...imageRecords(slot).map(store.stored));
    found.avatar = (store.stored(`avatar_slot_${slot}`) as string | null) ?? found.avatar!;
    return Object.assign(found, pictures);
  }

  sizeOfCareer(countsPictures = true): number {
    const last = this.store.requests.findLast(({ key, json }) => key === CAREER(this.slot) && json);
    if (!last) return 0;
    const pictures = Object.values((JSON.parse(last.json!).pictures ?? {}) as ImageStore).filter(isDataImage);
    return last.json!.length - (countsPictures ? 0 : pictures.join('').length);
  }

  /** Past weeks use only room that nobody needs. */
  watchWeeks(store: MemoryStore) {
    const save = store.saveSerialized;
    const { room } = store;
    // The player may take photos after the game has asked.
    let said = 0;
    let hasReplaced = false;
    store.room = async () => {
      said = (await room()) ?? 0;
      return this.saysRoom ? said : null;
    };
    const { merge } = store;
    if (LIFE) {
      store.merge = async (key, patch) => {
        const answer = await merge(key, patch);
        this.log('   merged', key, Object.keys(patch).join(), answer);
        return answer;
      };
    }
    const { remove, loadRecovery } = store;
    store.loadRecovery = async (key) => {
      const older = await loadRecovery(key);
      if (!older) this.isStuck = true;
      return older;
    };
    store.remove = async (key) => {
      const isStored = store.stored(key) !== null;
      const isGone = await remove(key);
      if (!isGone) this.isStuck = true;
      const isWeekGone = isStored && WEEK.test(key);
      this.hasGivenWay ||= isWeekGone && this.isResting;
      hasReplaced ||= isWeekGone;
      return isGone;
    };
    store.saveSerialized = async (key, json) => {
      const left = said - wholeText(json ?? '').length;
      const isStored = await save(key, json);
      const refused = /^(?:gameState|gameImages)_slot_(\d)/.exec(isStored === true ? '' : key);
      if (refused) this.slots[Number(refused[1]) - 1]!.wasRefused = true;
      if (/gameState/.test(key)) {
        if (isStored === false) this.mayGo(key, wholeText(json ?? ''));
        if (isStored === false && this.hasGivenWay) this.seenFault ??= 'past weeks went for nothing';
        this.hasGivenWay = false;
      }
      if (!/global|meta/.test(key))
        this.log(
          '   saved',
          key,
          Number(json?.length) > 1 ? '' : String(json).length,
          isStored,
          store.left(),
        );
      if (!WEEK.test(key) || isStored !== true) return isStored;
      if (this.saysRoom && !hasReplaced && left < LARGE + this.sizeOfCareer())
        this.seenFault ??= 'a past week took room that the career needs';
      hasReplaced = false;
      return isStored;
    };
  }

  /**
   * Whether a career would find room if past weeks gave way. The shells never say why they refuse, so none does there. If a
   * browser doesn't say how much is left, they have to be enough alone.
   */
  weeksHelp(key: string, length: number, weeks = this.unmarked()): boolean {
    const { store } = this;
    if (store.wouldFit(key, length)) return true;
    return !this.isShell && store.wouldFit(key, length + (this.saysRoom ? 0 : store.left()), weeks);
  }

  unmarked(): RegExp {
    const weeks = [1, 2]
      .flatMap((slot) => this.page.timelineOf(slot))
      .filter(({ bookmarked }) => !bookmarked);
    return new RegExp(`^(${weeks.map(({ key }) => key).join('|') || 'none'}) `);
  }

  /** The week counts more than the pictures beside it that no bucket has, if both together find no room. */
  mayGo(key: string, json: string) {
    if (this.weeksHelp(key, json.length) && !this.isStuck) return;
    const pictures = Object.values((JSON.parse(json).pictures ?? {}) as ImageStore);
    const { safe } = this.slots[Number(key.at(-1)) - 1]!;
    for (const each of safe) if (pictures.includes(each.slice(each.indexOf(' ') + 1))) safe.delete(each);
  }

  /** Since the career was opened, a past week could not be removed, or nobody could say how much room is needed. */
  isStuck = false;
  /** Nothing disturbs the store, so whatever past weeks give way to must find room. */
  isResting = false;
  hasGivenWay = false;
  /** The game would catch it in the store, so it is thrown later. */
  seenFault?: string;
}

/** The pictures that a player sees, by the keys under which they are stored. */
function seen({ avatar, songs, projects, posts, settings, myCommunity }: Career): Map<string, string | null> {
  return new Map<string, string | null>([
    ['avatar', avatar ?? null],
    ['homeBackground', settings.homeBgImage ?? null],
    [pathKey(['myCommunity', 'img']), myCommunity?.img || null],
    ...songs.map(({ id, coverArt }) => [`song:${id}`, coverArt ?? null] as const),
    ...projects.map(({ id, coverArt }) => [`project:${id}`, coverArt ?? null] as const),
    ...posts.map(({ id, pfp }) => [pathKey(['posts', { id }, 'pfp']), pfp ?? null] as const),
  ]);
}

function trouble(store: MemoryStore, below: (count: number) => number): void {
  const keys = [/gameState/, /gameImages/, /avatar/, /slots_meta/, /mogul/, /./][below(6)]!;
  const writes = store.writes(keys);
  const times = 1 + below(4);
  [
    () => writes.refuse(times),
    () => writes.delay(below(25_000), 1),
    () => writes.delay(below(3_000), times),
    () => writes.timeOut(times),
    () => store.reads(keys).refuse(times),
  ][below(5)]!();
}
